import { dateForRequest } from '@utils/dates';
import { keysToCamelCase, keysToSnakeCase } from '@utils/keyCase';
import type * as wire from '@wire/users';
import type { Address, AddressKind, SavedAddress } from '../models/address';

/** What a customer signs in with. */
export interface Credentials {
  email: string;
  password: string;
}

export interface SignUpValues extends Credentials {
  name?: string;
  phone?: string;
  /** "DD/MM/YYYY". */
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

/** Whatever changes about a customer. */
export interface ProfileValues {
  name?: string;
  email?: string;
  phone?: string;
  password?: string;
  /** "DD/MM/YYYY". */
  birthdate?: string;
  newsletterSubscription?: boolean;
  acceptPoll?: boolean;
  quickOrderId?: number;
}

export interface AddressValues {
  /** Only of an address that is saved already. */
  id?: number;
  /** What the customer confirmed. */
  address: string;
  kind: AddressKind;
  latitude: number;
  longitude: number;
  apartmentDetails?: string;
  dispatchNote?: string;
  /** The whole address, as maps write it. */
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

export const denormalizeGuestUser = (guest: GuestValues, address: Partial<Address>) => ({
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
