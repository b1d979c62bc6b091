import type * as wire from '@wire/users';

export type AddressKind = wire.SavedAddress['kind'];

/** What the courier is told about the door. */
export interface AddressDetails {
  apartmentDetails: string;
  dispatchNote: string;
}

/** An address to which orders are delivered. */
export interface Address extends Partial<AddressDetails> {
  id?: number;
  /** The address as the customer has typed or chosen it. */
  textAddress: string;
  /** The full address as the map service writes it. */
  formattedAddress?: string;
  latitude: number;
  longitude: number;
  kind?: AddressKind;
  streetNumber?: string;
  /** Whether this is a store or a public place where orders are collected, and nobody's door. */
  isPickUpPlace?: true;
}

/** An address that is saved in the customer's account. */
export interface SavedAddress extends Address {
  id: number;
  kind: AddressKind;
}
