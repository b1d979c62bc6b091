/*
 * Picks the gift card picture by country, with its own for `pt`.
 */
import { pictures } from '@assets';
import { byCountry } from '@constants/countries';

export const GIFTCARD_IMAGE = byCountry({ pt: pictures.giftcard_pt }, pictures.giftcard_es);
