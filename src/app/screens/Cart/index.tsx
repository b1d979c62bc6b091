import { AnimatedPriceButton } from '@components/AnimatedPriceButton';
import { BaseForm } from '@components/BaseForm';
import { useEmptyCartExit } from '@components/useEmptyCartExit';
import { ENABLE_BILL_CARD } from '@constants/countryConstants';
import { PAYMENT_METHODS } from '@constants/payments';
import { PRIVACY_POLICIES_INITIAL_VALUE } from '@constants/users';
import { openCompanies } from '@screens/Home/screens/Profile/screens/MyCompanies';
import { beginCheckoutEvent, logEvent } from '@state/analytics/actions';
import { EVENTS } from '@state/analytics/events';
import { hasAcceptPrivacyPoliciesSelector, isLoggedUserSelector } from '@state/auth/selectors';
import { isCartPriced } from '@state/cart/pricedFor';
import { priceAnew } from '@state/cart/pricing';
import { buysOnlyGiftCards, shouldShowMinDeliveryWarning, totalPriceSelector } from '@state/cart/totals';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import type { ScreenProps } from '@state/nav/handle';
import { validateOrder } from '@state/order/validateOrder';
import { paymentActions } from '@state/payment/actions';
import { askForCardSecrets } from '@state/payment/askForCardSecrets';
import { isPaymentMethodValid, paymentMethodSelector } from '@state/payment/selectors';
import { settingsActions } from '@state/settings/actions';
import { colors } from '@theme/colors';
import { strings } from '@translations/cart';
import { strings as home } from '@translations/home';
import { useToggle } from '@utils/useToggle';
import { useEffect, useRef, useState } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { CouponCard } from './components/CouponCard';
import { DispatchDetailsCard } from './components/DispatchDetailsCard';
import { ElectronicBillCard } from './components/ElectronicBillCard';
import { MinDeliveryWarning, type Shaker } from './components/MinDeliveryWarning';
import { PaymentMethodCard } from './components/PaymentMethodCard';
import { PrivacyPoliciesAcceptance } from './components/PrivacyPoliciesAcceptance';
import { SummaryCard } from './components/SummaryCard';
import { YourProductsCard } from './components/YourProductsCard';
import { useDynamicPrices } from './useDynamicPrices';
import { usePaymentMethodCheck } from './usePaymentMethodCheck';

/** The checkout: all that an order needs besides its products. */
export const Cart = ({ navigation }: ScreenProps<'Cart'>) => {
  const dispatch = useAppDispatch();
  const { prices, pricesLoading, loadingOrder } = useAppSelector(({ cart }) => cart);
  const total = useAppSelector(totalPriceSelector);
  const isPriced = useAppSelector(isCartPriced);
  const user = useAppSelector(({ auth }) => auth.currentUser);
  const hasAddress = useAppSelector(({ auth }) => Boolean(auth.activeAddress.textAddress));
  const method = useAppSelector(paymentMethodSelector);
  const isPayable = useAppSelector(isPaymentMethodValid);
  const isBelowMinimum = useAppSelector(shouldShowMinDeliveryWarning);
  const hasSettledPolicies = useAppSelector(hasAcceptPrivacyPoliciesSelector);
  const canBill = !useAppSelector(buysOnlyGiftCards) && ENABLE_BILL_CARD && user !== null;
  const isLogged = useAppSelector(isLoggedUserSelector);

  const [hasAccepted, setHasAccepted] = useState(PRIVACY_POLICIES_INITIAL_VALUE);
  const [wantsBill, toggleBill] = useToggle();
  const scroll = useRef<ScrollView>(null);
  const warning = useRef<Shaker>(null);
  const isEmpty = prices.items.length === 0;
  const needsBill = canBill && wantsBill;
  const isOrderable = isPayable && !(needsBill && !user?.company);
  const accepted = hasSettledPolicies || hasAccepted;
  usePaymentMethodCheck();
  useEmptyCartExit(navigation);
  useDynamicPrices({ navigation });

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each visit
  useEffect(() => {
    dispatch(logEvent(EVENTS.IN_CART));
    dispatch(beginCheckoutEvent());
    dispatch(settingsActions.getOrderSettings());
    // A card is saved only if the customer wants it on this visit.
    dispatch(paymentActions.tokenizeCard(false));
    if (!isPriced) dispatch(priceAnew());
    if (!hasAddress) navigation.navigate('EditAddress', { showCloseButton: true, goToCart: true });
  }, []);

  const confirm = async () => {
    if (!isPriced) {
      await dispatch(priceAnew());
      return;
    }
    if (!accepted || isBelowMinimum) {
      scroll.current?.scrollToEnd();
      warning.current?.shake();
      return;
    }
    const order = { privacyPolicies: accepted, companyId: needsBill ? user?.company?.id : undefined };
    const submit = () => dispatch(validateOrder(order));
    if (method?.key.includes(PAYMENT_METHODS.POWERTRANZ) && total > 0) {
      dispatch(askForCardSecrets(isLogged && method.card !== undefined, submit));
    } else await submit();
  };

  const editDelivery = () => navigation.navigate('EditAddress', { goToCart: true });

  return (
    <BaseForm
      ref={scroll}
      scrollable
      keyboardShouldPersistTaps="handled"
      style={styles.ground}
      bottomFixedComponent={
        <AnimatedPriceButton
          title={isPriced ? strings.CONFIRM_ORDER() : home.TRY_AGAIN()}
          total={isPriced ? total : undefined}
          loading={pricesLoading || loadingOrder}
          disabled={isEmpty || pricesLoading || loadingOrder || (isPriced && !isOrderable)}
          onPress={confirm}
          style={styles.confirm}
        />
      }
    >
      <View style={styles.cards}>
        <DispatchDetailsCard onEdit={editDelivery} />
        <PaymentMethodCard onChoose={() => navigation.navigate('ModalPaymentMethods')} />
        {canBill && (
          <ElectronicBillCard
            isRequired={wantsBill}
            onToggle={toggleBill}
            onChooseCompany={() => dispatch(openCompanies())}
          />
        )}
        <CouponCard navigation={navigation} />
        <YourProductsCard onPress={() => navigation.navigate('CheckOrder', { withAddItems: true })} />
        <SummaryCard
          warning={
            isBelowMinimum && (
              <MinDeliveryWarning
                ref={warning}
                onAddMore={() => navigation.navigate('Menu')}
                onChangeToPickUp={editDelivery}
              />
            )
          }
          acceptance={
            <PrivacyPoliciesAcceptance
              isSettled={hasSettledPolicies}
              accepted={hasAccepted}
              onChange={setHasAccepted}
              onShowTerms={() => navigation.navigate('TermsAndConditions')}
            />
          }
        />
      </View>
    </BaseForm>
  );
};

const styles = StyleSheet.create({
  ground: { backgroundColor: colors.wildSand },
  cards: { gap: 16, padding: 16 },
  confirm: { margin: 16 },
});
