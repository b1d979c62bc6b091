import type { Area } from '../core/area';
import { accountAreas } from './account';
import { jobsArea } from './jobs';
import { settingsArea } from './settings';

/** Everything that the backend answers. */
export const areas: readonly Area[] = [jobsArea, settingsArea, ...accountAreas];
