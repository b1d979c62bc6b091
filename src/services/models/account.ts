import type * as wire from '@backend/schemas/users';
import type { CamelCased } from '@utils/keyCase';

export type SavedCard = CamelCased<wire.SavedCard>;

/** A company that bills can be made out to; the active one is the customer's principal one. */
export type Company = CamelCased<wire.Company>;

export type UsedCouponsPage = CamelCased<wire.UsedCouponsPage>;

export type CardInscription = CamelCased<wire.CardInscription>;
