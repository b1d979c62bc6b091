import type { Address } from '@services/models/address';
import type { User } from '@services/models/user';
import { comesLater } from '../core/comesLater';

/** Checks after the start whether the stored choice still serves the address. */
export const validateStoredAddress = comesLater<[address: Address, user: User]>();
