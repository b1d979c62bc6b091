import type { GroupProduct } from '@services/models/cart';
import { isOfferComplete, isPassed, type Offer, type Picks } from '@services/offer/steps';
import { logEvent } from '@state/analytics/actions';
import { EVENTS } from '@state/analytics/events';
import { dialogActions } from '@state/dialog/actions';
import { messageDialogs } from '@state/dialog/entries/messages';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import type { ScreenProps } from '@state/nav/handle';
import type { OfferOfCart } from '@state/nav/params';
import { addCurrentStepItem, cleanCurrentStep } from '@state/offer/build';
import { addOfferToCart, replaceOfferFromCart } from '@state/offer/toCart';
import { useLatestCallback } from '@utils/useLatestCallback';
import { useEffect, useRef, useState } from 'react';
import { OfferMonitor } from './components/OfferMonitor';

/** Returns the functions that lead from step to step, to the summary, and into the cart. */
export const useFlow = (offer: Offer | null, { navigation }: ScreenProps<'OrderBuilder'>) => {
  const dispatch = useAppDispatch();
  const picks = useAppSelector(state => state.offer.selectedOfferItems);
  const [current, setCurrent] = useState(0);
  const [checkedOffer, setCheckedOffer] = useState(offer);
  /** Whether a product was removed in the summary, which then opens again once the offer is complete. */
  const [isMending, setIsMending] = useState(false);
  const hasBought = useRef(false);

  const steps = offer?.groups ?? [];
  const stepCount = steps.length;
  // An offer that was loaded anew may lack a step, or the product that was chosen in one.
  if (offer !== checkedOffer) {
    setCheckedOffer(offer);
    const missing = steps.findIndex(step => !isPassed(step, picks));
    if (stepCount > 0) setCurrent(Math.min(current, missing < 0 ? stepCount - 1 : missing));
  }
  const isLast = current === stepCount - 1;
  const isComplete = (chosen: Picks) => offer !== null && isOfferComplete(offer, chosen);

  const progress = {
    step: 'orderbuilder',
    name: navigation.getParam('title', ''),
    stepMin: String(current + 1),
    stepMax: String(stepCount),
    totalSteps: `${current + 1}/${stepCount}`,
  };
  const tellClosing = useLatestCallback(() => {
    if (!hasBought.current) dispatch(logEvent(EVENTS.CLOSE_OFFER(progress)));
  });
  useEffect(() => tellClosing, [tellClosing]);

  const buy = useLatestCallback(async (goesToCart: boolean) => {
    hasBought.current = await dispatch(addOfferToCart(goesToCart));
    if (!hasBought.current) return;
    dispatch(logEvent(EVENTS.ADD_TO_CART_OFFER(progress, goesToCart)));
    if (goesToCart) dispatch(logEvent(EVENTS.GO_TO_CART_OFFER(progress)));
  });

  const modify = async (ofCart: OfferOfCart) => {
    hasBought.current = await dispatch(replaceOfferFromCart(ofCart));
  };

  const openSummary = () => {
    if (!offer) return;
    const ofCart = navigation.getParam('ofCart');
    setIsMending(false);
    navigation.navigate('Modal', {
      content: (
        <OfferMonitor
          offer={offer}
          onRemove={remove}
          onAdd={() => buy(false)}
          onBuyNow={() => buy(true)}
          onModify={ofCart && (() => modify(ofCart))}
        />
      ),
      wrapperModalProps: { title: offer.name, shouldShowClose: true },
    });
  };

  /** Opens a step, and closes any sheet above it. */
  const goTo = (position: number, isAutomatic = false) => {
    dispatch(logEvent(EVENTS.FINISH_OFFER(progress, isAutomatic)));
    setCurrent(position);
    navigation.navigate('OrderBuilder');
  };

  const goToNext = (isAutomatic = false) => goTo(isLast ? current : current + 1, isAutomatic);

  const choose = useLatestCallback((item: GroupProduct, isFromSheet: boolean) => {
    const isDone = isMending
      ? isComplete({ ...picks, [item.offerGroupId]: item })
      : isComplete(picks) && (isFromSheet || isLast);
    dispatch(addCurrentStepItem(item));
    goToNext(isFromSheet);
    if (isDone) openSummary();
  });

  /** Removes a product, and opens its step to choose another. */
  const takeOut = (position: number, { offerGroupId }: GroupProduct) => {
    dispatch(cleanCurrentStep(offerGroupId));
    goTo(position);
  };

  const remove = useLatestCallback((position: number, item: GroupProduct) => {
    const confirm = () => {
      if (offer?.groups[position]?.optionalStep) dispatch(cleanCurrentStep(item.offerGroupId));
      else {
        setIsMending(true);
        takeOut(position, item);
      }
    };
    dispatch(dialogActions.showDialog(messageDialogs.obRemoveItem(confirm, item)));
  });

  const goOn = () => {
    goToNext();
    if (isLast) openSummary();
  };

  return { current, isLast, isMending, goTo, goOn, choose, takeOut };
};
