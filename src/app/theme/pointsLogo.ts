import { pictures } from '@assets';
import { byCountry } from '@constants/countries';

/** The mark of the points programme. */
export const pointsLogo = byCountry({ pt: pictures.points_logo_pt }, pictures.points_logo);
