import { compareTwoObjects } from '@utils/records';
import type { Address, AddressDetails } from '../models/address';

/** Returns what the courier is told about the door. A missing text is empty. */
export const detailsOf = ({ dispatchNote, apartmentDetails }: Partial<AddressDetails>): AddressDetails => ({
  dispatchNote: dispatchNote ?? '',
  apartmentDetails: apartmentDetails ?? '',
});

export const isSameAddress = (one: Partial<Address>, other: Partial<Address>) =>
  one.latitude === other.latitude &&
  one.longitude === other.longitude &&
  one.textAddress === other.textAddress;

/** Whether both lead to the same door: two addresses can be in one building. */
export const isSameDoor = (one: Partial<Address>, other: Partial<Address>) =>
  isSameAddress(one, other) && compareTwoObjects(detailsOf(one), detailsOf(other));
