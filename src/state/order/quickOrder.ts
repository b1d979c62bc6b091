import { BUNDLE_ID } from '@constants/device';
import { donateVoiceShortcut } from '@platform/voiceShortcut';
import { strings } from '@translations/home';
import { QUICK_ORDER_NAME } from '@translations/quickOrderName';
import type { Thunk } from '../core/actions';
import { tellFailure } from '../dialog/failures';
import { isPayingSelector } from '../payment/selectors';
import { getQuickOrder } from './pastOrders';
import { repeatOrder } from './repeatOrder';

/** The id under which Siri knows the quick order. */
export const MY_TOP_ORDER_ACTIVITY = `${BUNDLE_ID}.MyTopOrder`;

/** Lets Siri suggest the quick order. The suggestion opens the app. */
export const donateMyTopOrderShortcut = () =>
  donateVoiceShortcut({
    activityType: MY_TOP_ORDER_ACTIVITY,
    title: QUICK_ORDER_NAME,
    keywords: ['my', 'top', 'order'],
    suggestedInvocationPhrase: strings.MY_TOP_ORDER_INVOCATION_PHRASE(),
  });

/** Puts the quick order into the cart, and then shows the menu or the cart. */
export const quickOrderToCart =
  (toMenu = false): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const answer = await dispatch(getQuickOrder());
    // Whoever has confirmed the cart meanwhile must still be able to undo that order, or to pay it.
    if (isPayingSelector(getState())) return;
    dispatch(tellFailure(answer));
    const { auth, order } = getState();
    const { quickOrder } = order;
    // The customer may have chosen another one on another device. If that can't be read, the former one remains.
    if (quickOrder && quickOrder.id === auth.currentUser?.quickOrderId)
      await dispatch(repeatOrder(quickOrder.items, toMenu, donateMyTopOrderShortcut));
  };
