/*
 * Joins the menu, prices and places of each country into one record, from which the other data
 * modules take their words and amounts by country.
 */
import type { Country } from '../../wire/sets';
import * as clMenu from './cl/menu';
import * as clPlaces from './cl/places';
import * as clPrices from './cl/prices';
import * as crMenu from './cr/menu';
import * as crPlaces from './cr/places';
import * as crPrices from './cr/prices';
import * as esMenu from './es/menu';
import * as esPlaces from './es/places';
import * as esPrices from './es/prices';
import * as gtMenu from './gt/menu';
import * as gtPlaces from './gt/places';
import * as gtPrices from './gt/prices';
import type { MenuTexts, Places, Prices } from './local';
import * as paMenu from './pa/menu';
import * as paPlaces from './pa/places';
import * as paPrices from './pa/prices';
import * as ptMenu from './pt/menu';
import * as ptPlaces from './pt/places';
import * as ptPrices from './pt/prices';

interface Local {
  menu: MenuTexts;
  prices: Prices;
  places: Places;
}

/**
 * Spreading a module turns its exports into properties, so each module must name its export
 * exactly menu, prices or places. Because of the Record type, a new country doesn't compile until
 * it has an entry here.
 */
export const locals: Record<Country, Local> = {
  cl: { ...clMenu, ...clPrices, ...clPlaces },
  cr: { ...crMenu, ...crPrices, ...crPlaces },
  pa: { ...paMenu, ...paPrices, ...paPlaces },
  gt: { ...gtMenu, ...gtPrices, ...gtPlaces },
  es: { ...esMenu, ...esPrices, ...esPlaces },
  pt: { ...ptMenu, ...ptPrices, ...ptPlaces },
};
