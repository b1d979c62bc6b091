import { dateForRequest } from '@utils/dates';
import { keysToCamelCase, keysToSnakeCase } from '@utils/keyCase';
import type * as wire from '@wire/users';
import type { Address, AddressDetails, AddressKind, SavedAddress } from '../models/address';

/** The customer's e-mail address and password. */
export interface Credentials {
  email: string;
  password: string;
}

export interface SignUpValues extends Credentials {
  name?: string;
  phone?: string;
  /** The date as "DD/MM/YYYY". */
  birthdate?: string;
  newsletterSubscription?: boolean;
  privacyPolicies?: boolean;
}

export interface GuestValues {
  name?: string;
  email?: string;
  phone?: string;
  newsletterSubscription?: boolean;
  acceptPoll?: boolean;
  privacyPolicies?: boolean;
}

/** The values of a customer's profile that can change. */
export interface ProfileValues {
  name?: string;
  email?: string;
  phone?: string;
  password?: string;
  /** The date as "DD/MM/YYYY". */
  birthdate?: string;
  newsletterSubscription?: boolean;
  acceptPoll?: boolean;
  quickOrderId?: number;
}

export interface AddressValues extends Partial<AddressDetails> {
  /** The id of a saved address; absent for a new one. */
  id?: number;
  /** The address as the customer has confirmed it. */
  address: string;
  kind: AddressKind;
  latitude: number;
  longitude: number;
  /** The full address as the map service writes it. */
  fullAddress?: string;
}

export const normalizeUserAddress = (address: wire.SavedAddress): SavedAddress => {
  const { latitude, longitude, fullAddress, ...rest } = keysToCamelCase(address);
  return {
    latitude: Number.parseFloat(String(latitude)),
    longitude: Number.parseFloat(String(longitude)),
    formattedAddress: fullAddress,
    ...rest,
  };
};

export const normalizeUserAddresses = (addresses: readonly wire.SavedAddress[]) =>
  addresses.map(normalizeUserAddress);

export const denormalizeCreateUser = ({
  email,
  name,
  password,
  phone,
  birthdate,
  newsletterSubscription,
}: SignUpValues) => ({
  email: email.toLowerCase(),
  name,
  password,
  phone,
  birthdate,
  accepted: newsletterSubscription,
});

export const denormalizeGuestUser = (
  guest: GuestValues,
  { isPickUpPlace: _, ...address }: Partial<Address>,
) => ({
  user: keysToSnakeCase({ ...guest, email: guest.email?.toLowerCase() }),
  address: keysToSnakeCase(address),
});

export const denormalizeAddress = ({ address, ...rest }: AddressValues) =>
  keysToSnakeCase({ textAddress: address, ...rest });

export const denormalizeUpdateUser = ({ birthdate, newsletterSubscription, ...rest }: ProfileValues) =>
  keysToSnakeCase({
    user: {
      birthdate: dateForRequest(birthdate),
      subscriptionAttributes: { accepted: newsletterSubscription },
      ...rest,
    },
  });
