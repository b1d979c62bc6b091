import type { CamelCased } from '@utils/keyCase';
import type * as wire from '@wire/users';

export type SavedCard = CamelCased<wire.SavedCard>;

/** A card that the customer types; the expiry is year and month, "2712". */
export interface CardDetails {
  cardNumber: string;
  expiryDate: string;
  /** The code on the card's back; empty where it isn't asked for. */
  creditCardCode: string;
}

/** A company that bills can be made out to; the active one is the customer's principal one. */
export type Company = CamelCased<wire.Company>;

export type UsedCouponsPage = CamelCased<wire.UsedCouponsPage>;

export type CardInscription = CamelCased<wire.CardInscription>;

/** An account of the former system, or one whose sign-up isn't finished; as the backend writes it. */
export type LegacyAccount = wire.KnownAccount;
