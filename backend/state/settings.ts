import { settingsOf } from '../data/settings';
import type { Country } from '../schemas/sets';
import type { Settings } from '../schemas/settings';

export const createSettings = (country: Country): Settings => settingsOf(country);
