import { CustomText } from '@components/CustomText';
import { useAppSelector } from '@state/hooks';
import { getDiscountProductPizzaSelector } from '@state/loyalties/levels';
import { getPizzaDiscount } from '@state/loyalties/pizzaDiscount';
import { shouldShowLoyalty } from '@state/settings/switches';
import { strings } from '@translations/menu';
import { getSize } from '@translations/names';
import { StyleSheet } from 'react-native';

/** Shows the discount that the customer's level has on a pizza of a certain size. */
export const LevelDiscount = ({ productId }: { productId: number }) => {
  const hasLevels = useAppSelector(shouldShowLoyalty);
  const discounts = useAppSelector(getDiscountProductPizzaSelector);
  const { discountProduct } = getPizzaDiscount(discounts, productId);
  const size = getSize(discountProduct?.pizzaSize);
  if (!hasLevels || !discountProduct || !size) return null;
  return (
    <CustomText disclaimer center style={styles.note}>
      {strings.DISCOUNT_PIZZA(discountProduct.discount, size)}
    </CustomText>
  );
};

const styles = StyleSheet.create({ note: { marginBottom: 12 } });
