import { pictures } from '@assets';
import { byCountry } from '@constants/countries';

/** The mark of the points programme. */
export const CRUSTO_POINTS_LOGO = byCountry({ pt: pictures.points_logo_pt }, pictures.points_logo);
