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
  /** Whether the customer has signed in through a social provider on this device. */
  socialLogin?: boolean;
  /** "KZ" for e-mail and password, else the social provider's id. */
  method?: string;
}
