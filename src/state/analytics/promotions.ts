import { offerTypes } from '@constants/products';
import { routes } from '@constants/routes';
import type { Thunk } from '../core/actions';
import { getCurrentRouteName } from '../nav/selectors';
import type { RootState } from '../rootState';
import { logEvent } from './actions';
import { EVENTS } from './events';

interface Shown {
  name: string;
  position: number;
  offerType: string;
}

interface Pressed extends Shown {
  variant: string;
}

const currentRouteOf = ({ nav }: RootState) => {
  const name = getCurrentRouteName(nav) ?? '';
  return name === routes.Menu ? routes.Home : name;
};

const factsOf = (state: RootState, pressed: Pressed) => {
  const currentRoute = currentRouteOf(state);
  const type = currentRoute === routes.Promotions ? offerTypes.PROMOTION : pressed.offerType;
  return { ...pressed, currentRoute, type };
};

/** Reports which promotions customers see, choose and press, and on which screen. */
export const promotionsAnalytics = {
  activeItemEvent:
    (shown: Shown): Thunk =>
    (dispatch, getState) => {
      const currentRoute = currentRouteOf(getState());
      dispatch(logEvent(EVENTS.ACTIVE_ITEM({ ...shown, currentRoute, itemType: offerTypes.PROMOTION })));
    },

  offerPressEvent:
    (pressed: Pressed): Thunk =>
    (dispatch, getState) => {
      dispatch(logEvent(EVENTS.PRESS_OFFER(factsOf(getState(), pressed))));
    },

  offerVariantChangeEvent:
    (pressed: Pressed): Thunk =>
    (dispatch, getState) => {
      dispatch(logEvent(EVENTS.CHANGE_OFFER_VARIANT(factsOf(getState(), pressed))));
    },
};
