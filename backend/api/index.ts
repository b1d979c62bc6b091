import type { Area } from '../core/area';
import { accountAreas } from './account';
import { catalogueArea } from './catalogue';
import { directoryArea } from './directory';
import { jobsArea } from './jobs';
import { settingsArea } from './settings';
import { storesArea } from './stores';

/** Everything that the backend answers. */
export const areas: readonly Area[] = [jobsArea, settingsArea, ...accountAreas, directoryArea, storesArea, catalogueArea];
