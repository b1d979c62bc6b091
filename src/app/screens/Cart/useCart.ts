import { ENABLE_BILL_CARD } from '@constants/countryConstants';
import { PAYMENT_METHODS } from '@constants/payments';
import { PRIVACY_POLICIES_INITIAL_VALUE } from '@constants/users';
import { hasAcceptPrivacyPoliciesSelector, isLoggedUserSelector } from '@state/auth/selectors';
import { billCompanySelector } from '@state/cart/bill';
import { isCartPriced } from '@state/cart/pricedFor';
import { onlyGiftCardsInCart, shouldShowMinDeliveryWarning } from '@state/cart/totals';
import { shownOrder } from '@state/cart/verifyPrices';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { verifyTime } from '@state/order/orderTime';
import { validateOrder } from '@state/order/validateOrder';
import { retryPrices } from '@state/order/verifyCart';
import { askForCardSecrets } from '@state/payment/askForCardSecrets';
import { paymentMethodSelector } from '@state/payment/selectors';
import { useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import type { Shaker } from './useShaking';

/** Returns the customer's choices at the checkout, and the function that confirms the order. */
export const useCart = () => {
  const dispatch = useAppDispatch();
  const isPriced = useAppSelector(isCartPriced);
  const user = useAppSelector(({ auth }) => auth.currentUser);
  const isLogged = useAppSelector(isLoggedUserSelector);
  const method = useAppSelector(paymentMethodSelector);
  const isBelowMinimum = useAppSelector(shouldShowMinDeliveryWarning);
  const hasSettledPolicies = useAppSelector(hasAcceptPrivacyPoliciesSelector);
  const isDigital = useAppSelector(onlyGiftCardsInCart);
  const offersBill = !isDigital && ENABLE_BILL_CARD && user !== null;
  const needsBill = useAppSelector(({ cart }) => cart.wantsBill) && offersBill;
  const company = useAppSelector(billCompanySelector);

  const [hasAccepted, setHasAccepted] = useState(PRIVACY_POLICIES_INITIAL_VALUE);
  const scroll = useRef<ScrollView>(null);
  const warning = useRef<Shaker>(null);
  const acceptance = useRef<Shaker>(null);
  const accepted = hasSettledPolicies || hasAccepted;

  const confirm = async () => {
    if (!isPriced) {
      await dispatch(retryPrices());
      return;
    }
    if (!accepted || isBelowMinimum) {
      scroll.current?.scrollToEnd();
      if (!accepted) acceptance.current?.shake();
      // The warning is above the checkbox. It is shaken last, so that screen readers continue there.
      warning.current?.shake();
      return;
    }
    const seen = dispatch((_, getState) => shownOrder(getState()));
    const order = { seen, privacyPolicies: accepted, companyId: needsBill ? company?.id : undefined };
    const submit = () => dispatch(validateOrder(order));
    if (method?.key.includes(PAYMENT_METHODS.POWERTRANZ) && seen.cost.total > 0) {
      // A card's secrets aren't asked for if the store can't take the order.
      if (await dispatch(verifyTime()))
        dispatch(askForCardSecrets(isLogged && method.card !== undefined, submit));
    } else await submit();
  };

  return {
    offersBill,
    policies: {
      ref: acceptance,
      isSettled: hasSettledPolicies,
      accepted: hasAccepted,
      onChange: setHasAccepted,
    },
    isBelowMinimum,
    scroll,
    warning,
    isOrderable: method !== null && !(needsBill && !company),
    confirm,
  };
};
