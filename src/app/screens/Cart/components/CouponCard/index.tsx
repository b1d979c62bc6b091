import { Card } from '@components/Card';
import { DesignSystemText } from '@components/DesignSystemText';
import { isLoggedUserSelector } from '@state/auth/selectors';
import { appliedCodeSelector } from '@state/cart/selectors';
import { useAppSelector } from '@state/hooks';
import type { ScreenProps } from '@state/nav/handle';
import { hasGiftCardsInCart } from '@state/payment/selectors';
import { strings } from '@translations/cart';
import { StyleSheet } from 'react-native';
import { CartCard } from '../CartCard';
import { CouponField } from './CouponField';
import { SuggestLogInRow } from './SuggestLogInRow';

/**
 * The section for coupons and gift cards. Guests are asked to sign in. If their cart still has the code of a customer
 * whose session has ended, they see it, and can remove it.
 */
export const CouponCard = ({ navigation }: Pick<ScreenProps<'Cart'>, 'navigation'>) => {
  const isLogged = useAppSelector(isLoggedUserSelector);
  const hasCode = useAppSelector(appliedCodeSelector) !== undefined;
  const hasGiftCards = useAppSelector(hasGiftCardsInCart);
  if (isLogged && hasGiftCards) {
    return (
      <Card style={styles.disabled}>
        <DesignSystemText>{strings.COUPON_DISABLED()}</DesignSystemText>
      </Card>
    );
  }
  return (
    <CartCard title={strings.DISCOUNT_COUPON()}>
      {isLogged || hasCode ? <CouponField navigation={navigation} /> : <SuggestLogInRow />}
    </CartCard>
  );
};

const styles = StyleSheet.create({
  disabled: { padding: 16 },
});
