import { findMenuEntryForLine } from '@services/cart/availability';
import { isProductLine, type NewLine } from '@services/models/cart';
import type { MenuVariant } from '@services/models/menu';
import { strings } from '@translations/cart';
import { ownTexts } from '@translations/tables';
import { now } from '@utils/clock';
import { isToday } from '@utils/dates';
import { formatMoneyInText } from '@utils/money';
import { isLoggedUserSelector } from '../auth/selectors';
import { getUserInfo } from '../auth/session/userInfo';
import type { Thunk } from '../core/actions';
import { deliveryActions } from '../delivery/actions';
import { dialogActions } from '../dialog/actions';
import { simple } from '../dialog/entries/simple';
import { loyaltyActions } from '../loyalties/actions';
import { leavingOfScreen } from '../nav/closing';
import { calculateOfferPrice } from '../offer/build';
import { builderOnShow } from '../offer/onShow';
import type { RootState } from '../rootState';
import { settingsActions } from '../settings/actions';
import { shouldShowLoyalty } from '../settings/switches';
import { refreshCatalogue } from './catalogue';
import { menuSlice } from './slice';

const texts = ownTexts({ costsNow: '{{0}} cuesta ahora {{1}}' }, { costsNow: '{{0}} custa agora {{1}}' });

const costsNow = (name: string, price: number, onAcceptDialog: () => unknown) =>
  simple({
    message: texts.COSTS_NOW(name, formatMoneyInText(price)),
    acceptText: strings.ADD(),
    denyText: strings.NO_THANK_YOU(),
    secondAction: true,
    onAcceptDialog,
  });

/** The time after which the store's data are outdated, in milliseconds. They are also outdated on the next day. */
const MAX_AGE = 3_600_000;

/**
 * Reloads the menu, and everything else that changes from time to time, if the app has been open for long. Returns
 * whether that was necessary.
 */
export const renewMenu = (): Thunk<Promise<boolean>> => async (dispatch, getState) => {
  const { serving } = getState().menu;
  if (!serving || (isToday(serving.readAt) && now().getTime() - serving.readAt < MAX_AGE)) return false;
  // What is being bought doesn't wait for these.
  dispatch(settingsActions.getSettings());
  dispatch(settingsActions.getOrderSettings());
  if (isLoggedUserSelector(getState())) dispatch(getUserInfo());
  dispatch(menuSlice.actions.COUNT_RENEWAL());
  if (builderOnShow(getState()).length > 0) dispatch(calculateOfferPrice());
  await Promise.all([
    dispatch(refreshCatalogue()),
    dispatch(deliveryActions.refreshStore()),
    shouldShowLoyalty(getState()) && dispatch(loyaltyActions.getLoyaltyLevels()),
  ]);
  return true;
};

const menuPriceOf = ({ menu }: RootState, line: NewLine) => {
  const entry = isProductLine(line) && findMenuEntryForLine(menu.menuList, line);
  if (!entry) return undefined;
  const isOfLine = ({ menuableId, menuableType }: MenuVariant) =>
    menuableId === line.menuableId && menuableType === line.menuableType;
  return (entry.variants?.find(isOfLine) ?? entry).price;
};

/**
 * Adds a product to the cart for the price that the customer has seen. If it has risen meanwhile, the customer is asked
 * first.
 */
export const atSeenPrice =
  (line: NewLine, buy: Thunk<Promise<void>>): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const hasLeft = dispatch(leavingOfScreen());
    const seen = line.price ?? menuPriceOf(getState(), line);
    await dispatch(renewMenu());
    if (hasLeft()) return;
    const present = menuPriceOf(getState(), line);
    if (seen === undefined || present === undefined || present <= seen) await dispatch(buy);
    else dispatch(dialogActions.showDialog(costsNow(line.name, present, () => dispatch(buy))));
  };
