import type { CamelCased } from '@utils/keyCase';
import type * as wire from '@wire/users';

export type SavedCard = CamelCased<wire.SavedCard>;

/** A card's data as the customer types them. The expiry date is year and month, such as "2712". */
export interface CardDetails {
  cardNumber: string;
  expiryDate: string;
  /** The security code on the card's back; empty if it isn't required. */
  creditCardCode: string;
}

/** A company to which bills can be made out. The active one is the customer's main company. */
export type Company = CamelCased<wire.Company>;

export type UsedCouponsPage = CamelCased<wire.UsedCouponsPage>;

export type CardInscription = CamelCased<wire.CardInscription>;

/** An account of the former system or an unfinished sign-up, unconverted. */
export type LegacyAccount = wire.KnownAccount;
