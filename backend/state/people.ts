import type { Country } from '../schemas/sets';
import type { Company, SavedAddress, SavedCard } from '../schemas/users';

/** A registered customer or a guest. What can be worked out from other records isn't kept here. */
export interface User {
  id: number;
  external_id: string;
  guest: boolean;
  email: string;
  name: string;
  phone: string | null;
  birthdate: string | null;
  subscription: boolean;
  subscription_at?: string;
  accept_poll: boolean;
  accept_privacy_policies: boolean;
  /** The address last created or changed. */
  address_id: number | null;
  total_points: number;
  total_exp_points: number;
  /** When points came on, latest first. */
  points: { created_at: string }[];
  invitation_code: string;
  /** How often others used the invitation code. */
  used_code: number;
  quick_order_id: number | null;
}

interface Owned {
  user_id: number;
}

export interface UsedCoupon extends Owned {
  id: number;
  code: string;
  discount: number;
  value: number;
  category: string | false;
  kind: 'percentage' | 'amount';
}

export interface People {
  users: User[];
  guestTokens: (Owned & { token: string })[];
  devices: (Owned & { device_token: string; device_type: string })[];
  addresses: (Owned & SavedAddress)[];
  cards: (Owned & SavedCard)[];
  companies: (Owned & Company)[];
  /** Latest first. */
  usedCoupons: UsedCoupon[];
}

export function createPeople(_country: Country, _now: Date): People {
  return {
    users: [],
    guestTokens: [],
    devices: [],
    addresses: [],
    cards: [],
    companies: [],
    usedCoupons: [],
  };
}

/** A customer's own records, without the owner's id. */
export const ownedBy = <T extends Owned>(records: readonly T[], user: { id: number }) =>
  records.filter(record => record.user_id === user.id).map(({ user_id, ...record }) => record);
