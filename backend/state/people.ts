import type * as wire from '../../wire/users';

/** A registered customer or a guest. Values that follow from other records aren't stored here. */
export interface User
  extends Omit<wire.UserRecord, 'address' | 'company' | 'loyalty_level' | 'points' | 'used_code'> {
  /** The address last created or changed. */
  address_id: number | null;
  /** When points came on, latest first. */
  points: { created_at: string }[];
  /** How often others used the invitation code. */
  used_code: number;
}

interface Owned {
  user_id: number;
}

export type UsedCoupon = Owned & wire.UsedCoupon;

export interface People {
  users: User[];
  guestTokens: (Owned & { token: string })[];
  devices: (Owned & { device_token: string; device_type: string })[];
  addresses: (Owned & wire.SavedAddress)[];
  cards: (Owned & wire.SavedCard)[];
  /** The customers who are about to enter a card on the bank's page. */
  inscriptions: (Owned & { token: string })[];
  companies: (Owned & wire.Company)[];
  /** Latest first. */
  usedCoupons: UsedCoupon[];
}

/** A record as its owner sees it. */
export function withoutOwner<T extends Owned>({ user_id, ...record }: T) {
  return record;
}

export const ownedBy = <T extends Owned>(records: readonly T[], user: { id: number }) =>
  records.filter(record => record.user_id === user.id).map(withoutOwner);

type NewUser = Pick<User, 'id' | 'external_id' | 'guest' | 'email' | 'name'> & Partial<User>;

/** The record of somebody new: nothing earned, nothing saved. */
export const createUser = (fields: NewUser): User => ({
  phone: null,
  birthdate: null,
  subscription: false,
  accept_poll: true,
  accept_privacy_policies: true,
  address_id: null,
  total_points: 0,
  total_exp_points: 0,
  points: [],
  invitation_code: invitationCode(fields),
  used_code: 0,
  quick_order_id: null,
  ...fields,
});

const invitationCode = ({ email, id }: Pick<User, 'email' | 'id'>) =>
  `${email.replace(/[@+].*|[^a-z]/gi, '').slice(0, 8)}${id % 1000}`.toUpperCase();
