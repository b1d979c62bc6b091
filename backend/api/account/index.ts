/*
 * Joins the endpoint areas of a customer's account into one read-only list, in which signing up
 * comes first.
 */
import type { Area } from '../../core/area';
import { addressesArea } from './addresses';
import { cardsArea } from './cards';
import { companiesArea } from './companies';
import { devicesArea } from './devices';
import { signUpArea } from './signUp';
import { usersArea } from './users';

export const accountAreas: readonly Area[] = [
  signUpArea,
  usersArea,
  addressesArea,
  cardsArea,
  companiesArea,
  devicesArea,
];
