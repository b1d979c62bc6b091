/*
 * Shows the step at the position given in the navigation parameters and decides what its button
 * does. The offer, and the picks that the steps make, are kept in the store, so a screen needs to
 * pass on only the offer's id and title, the next position and `ofCart`. The type of the step's
 * first product decides between the pizza and the plain variant, and both get the same `frame`.
 */
import { Loader } from '@components/Loader';
import { NoConnectionView } from '@components/NoConnectionView';
import { useOfferPrice } from '@components/useOfferPrice';
import { isPizza } from '@constants/products';
import { getStepName } from '@services/offer/steps';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import type { ScreenProps } from '@state/nav/handle';
import { getOffer } from '@state/offer/build';
import { addOfferToCart, replaceOfferFromCart } from '@state/offer/toCart';
import { strings as app } from '@translations/app';
import { isLastItem } from '@utils/lists';
import { getStepBackgroundImage } from './getStepBackgroundImage';
import { OtherStep } from './OtherStep';
import { PizzaStep } from './PizzaStep';

/**
 * The screen for one step of an offer. It opens another one above it for the next step; the last one adds the offer to
 * the cart.
 */
export const MakeYourOfferStep = ({ navigation }: ScreenProps<'MakeYourOfferStep'>) => {
  const dispatch = useAppDispatch();
  const { currentOffer: offer, currentOfferLoading } = useAppSelector(state => state.offer);
  const price = useOfferPrice();
  const position = navigation.getParam('currentStep', 0);
  const ofCart = navigation.getParam('ofCart');

  // `ofCart` is handed over again, so that a retry loads the offer for the same purpose as before.
  const retry = () => dispatch(getOffer({ offerId: navigation.getParam('offerId', 0), ofCart }));

  if (currentOfferLoading) return <Loader pizzaBox />;
  const step = offer?.groups[position];
  // A position beyond the last step is treated like an offer that failed to load.
  if (!offer || !step) return <NoConnectionView handleConnectivity={retry} />;
  const isLast = isLastItem(offer.groups, position);
  const [product] = step.productOfferGroups;

  // With three steps, positions 0 and 1 push positions 1 and 2, and position 2 finishes. There
  // `ofCart` decides whether the offer replaces the one in the cart or is added, which is why each
  // push has to carry it along.
  const goOn = () => {
    if (isLast) return dispatch(ofCart ? replaceOfferFromCart(ofCart) : addOfferToCart());
    const params = { offerId: offer.id, title: offer.name, currentStep: position + 1, ofCart };
    return navigation.push('MakeYourOfferStep', params);
  };

  const frame = {
    steps: { labels: offer.groups.map(getStepName), position },
    pictures: step.pictures,
    backgroundImage: getStepBackgroundImage(product?.menuable.category),
    buttonLabel: isLast ? (ofCart ? app.EDIT() : app.FINISH()) : app.NEXT(),
    price,
    onPress: goOn,
  };
  return isPizza(product?.menuableType) ? (
    <PizzaStep offer={offer} step={step} frame={frame} />
  ) : (
    <OtherStep step={step} frame={frame} />
  );
};
