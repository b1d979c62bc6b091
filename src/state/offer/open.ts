import type { OfferLine } from '@services/models/cart';
import type { Promotion } from '@services/models/menu';
import { navigate } from '../nav/actions';
import { shouldShowOrderBuilder } from '../settings/switches';

/** Lets the customer put an offer together; of a group, the one that its card shows. */
export const openOffer = ({ id, name, variants, selectedPromotionVariantId }: Promotion) =>
  navigate({
    routeName: shouldShowOrderBuilder() ? 'OrderBuilder' : 'MakeYourOfferStep',
    params: { offerId: (variants?.length && selectedPromotionVariantId) || id, title: name },
  });

/** Lets the customer change an offer of the cart. */
export const openOfferLine = (line: OfferLine, cartIndex: number) =>
  navigate({
    routeName: 'OrderBuilder',
    params: { offerId: line.offerId, title: line.name, line, cartIndex },
  });
