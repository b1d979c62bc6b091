import { build } from '@platform/build';
import { BUILD_COUNTRY, byCountry } from './countries';

const currencies = { cl: 'CLP', es: 'EUR', cr: 'CRC', pa: 'PAB', gt: 'GTQ', pt: 'EUR' } as const;

/** The currency's ISO 4217 code. */
export const MONEY_CODE = currencies[BUILD_COUNTRY];

export const MONEY_SYMBOL = byCountry({ es: '€', cr: '₡', gt: 'Q', pt: '€' }, '$');

export const COUNTRY_LANGUAGE = byCountry<'es' | 'pt'>({ pt: 'pt' }, 'es');

/** The amount that customers read if the backend's refusal doesn't contain it. */
export const MIN_PRICE_FOR_INVITATION_CODE = byCountry<number | undefined>({ cl: 8000 }, undefined);

export const { ENABLE_BILL_CARD, ENABLE_GF_TIP } = build;
