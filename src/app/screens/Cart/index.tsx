import { AnimatedPriceButton } from '@components/AnimatedPriceButton';
import { BaseForm } from '@components/BaseForm';
import { useEmptyCartExit } from '@components/useEmptyCartExit';
import { beginCheckoutEvent, logEvent } from '@state/analytics/actions';
import { EVENTS } from '@state/analytics/events';
import { authActions } from '@state/auth/actions';
import { isLoggedUserSelector } from '@state/auth/selectors';
import { isCartPriced } from '@state/cart/pricedFor';
import { priceAnew } from '@state/cart/pricing';
import { totalPriceSelector } from '@state/cart/totals';
import { deliveryActions } from '@state/delivery/actions';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import type { ScreenProps } from '@state/nav/handle';
import { paymentActions } from '@state/payment/actions';
import { settingsActions } from '@state/settings/actions';
import { colors } from '@theme/colors';
import { strings } from '@translations/cart';
import { strings as home } from '@translations/home';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { CouponCard } from './components/CouponCard';
import { DispatchDetailsCard } from './components/DispatchDetailsCard';
import { ElectronicBillCard } from './components/ElectronicBillCard';
import { MinDeliveryWarning } from './components/MinDeliveryWarning';
import { PaymentMethodCard } from './components/PaymentMethodCard';
import { PrivacyPoliciesAcceptance } from './components/PrivacyPoliciesAcceptance';
import { SummaryCard } from './components/SummaryCard';
import { YourProductsCard } from './components/YourProductsCard';
import { useCart } from './useCart';
import { useDynamicPrices } from './useDynamicPrices';

/** The checkout, with everything that an order needs besides its products. */
export const Cart = ({ navigation }: ScreenProps<'Cart'>) => {
  const dispatch = useAppDispatch();
  const { prices, pricesLoading, loadingOrder } = useAppSelector(({ cart }) => cart);
  const isBusy = pricesLoading || loadingOrder;
  const total = useAppSelector(totalPriceSelector);
  const isPriced = useAppSelector(isCartPriced);
  const isLogged = useAppSelector(isLoggedUserSelector);
  const hasAddress = useAppSelector(({ auth }) => Boolean(auth.activeAddress.textAddress));
  const editDelivery = () => navigation.navigate('EditAddress', { goToCart: true });
  const { offersBill, policies, isBelowMinimum, scroll, warning, isOrderable, confirm } = useCart();
  useEmptyCartExit(navigation);
  useDynamicPrices({ navigation });

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each visit
  useEffect(() => {
    dispatch(logEvent(EVENTS.IN_CART));
    dispatch(beginCheckoutEvent());
    dispatch(settingsActions.getOrderSettings());
    dispatch(deliveryActions.refreshStore());
    // A card may have been deleted on another device.
    if (isLogged) dispatch(authActions.getCards());
    // Saving the card must be chosen again on each visit.
    dispatch(paymentActions.tokenizeCard(false));
    if (!isPriced) dispatch(priceAnew());
    if (!hasAddress) navigation.navigate('EditAddress', { showCloseButton: true, goToCart: true });
  }, []);

  return (
    <BaseForm
      ref={scroll}
      scrollable
      keyboardShouldPersistTaps="handled"
      style={styles.ground}
      bottomFixedComponent={
        <AnimatedPriceButton
          title={isPriced || isBusy ? strings.CONFIRM_ORDER() : home.TRY_AGAIN()}
          total={isPriced ? total : undefined}
          loading={isBusy}
          disabled={prices.items.length === 0 || (isPriced && !isOrderable)}
          onPress={confirm}
          style={styles.confirm}
        />
      }
    >
      <View style={styles.cards}>
        <DispatchDetailsCard onEdit={editDelivery} />
        <PaymentMethodCard onChoose={() => navigation.navigate('ModalPaymentMethods')} />
        {offersBill && <ElectronicBillCard />}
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
              {...policies}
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
