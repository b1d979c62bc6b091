import type { Area } from '../core/area';
import { mapArea } from '../map/area';
import { picturesArea } from '../pictures/area';
import { accountAreas } from './account';
import { cartsArea } from './carts';
import { catalogueArea } from './catalogue';
import { contactArea } from './contact';
import { directoryArea } from './directory';
import { helpArea } from './help';
import { hostedArea } from './hosted';
import { jobsArea } from './jobs';
import { loyaltyArea } from './loyalty';
import { mapsArea } from './maps';
import { ordersArea } from './orders';
import { paymentsArea } from './payments';
import { remoteConfigArea } from './remoteConfig';
import { settingsArea } from './settings';
import { storesArea } from './stores';
import { surveysArea } from './surveys';

/** Everything that the backend answers. */
export const areas: readonly Area[] = [
  jobsArea,
  settingsArea,
  remoteConfigArea,
  ...accountAreas,
  directoryArea,
  hostedArea,
  storesArea,
  catalogueArea,
  cartsArea,
  ordersArea,
  paymentsArea,
  loyaltyArea,
  mapsArea,
  helpArea,
  contactArea,
  surveysArea,
  mapArea,
  picturesArea,
];
