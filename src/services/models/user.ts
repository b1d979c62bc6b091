import type { CamelCased } from '@utils/keyCase';
import type * as wire from '@wire/users';
import type { Company } from './account';
import type { Address } from './address';

/** The signed-in customer, or the guest of a guest order, whose `externalId` contains "guest". */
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
  /** The one last saved; as the backend writes it until the app has saved another. */
  address?: CamelCased<wire.UserRecord['address']> | Address;
  /** The principal one. */
  company?: Company | null;
  subscriptionAt?: string;
  /** When points came on, latest first. */
  points?: { createdAt: string }[];
  /** Whether the customer has signed in through a social provider on this device. */
  socialLogin?: boolean;
  /** "KZ" for e-mail and password, else the social provider's id. */
  method?: string;
}
