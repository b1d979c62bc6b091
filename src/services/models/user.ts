import type { CamelCased } from '@utils/keyCase';
import type * as wire from '@wire/users';
import type { Company } from './account';
import type { Address } from './address';

/** The signed-in customer or, in a guest's order, the guest. A guest's `externalId` contains "guest". */
export interface User {
  id: number;
  externalId: string;
  guest: boolean;
  email: string;
  name: string;
  phone: string | null;
  birthdate?: string | null;
  subscription?: boolean;
  acceptPoll?: boolean;
  acceptPrivacyPolicies?: boolean;
  totalPoints: number;
  totalExpPoints?: number;
  loyaltyLevel: number;
  invitationCode?: string;
  usedCode?: number | string | null;
  quickOrderId: number | null;
  /** The address saved last. It has the backend's format until the app has saved another one. */
  address?: CamelCased<wire.UserRecord['address']> | Address;
  /** The customer's main company. */
  company?: Company | null;
  subscriptionAt?: string;
  /** The dates at which points were added, latest first. */
  points?: { createdAt: string }[];
  /** Whether the customer has signed in through a social provider on this device. */
  socialLogin?: boolean;
  /**
   * How the customer signs in: "KZ" stands for e-mail address and password, any other value is a social provider's id.
   */
  method?: string;
}
