import { CustomText } from '@components/CustomText';
import { NutritionalTagIcons } from '@components/NutritionalTagIcons';
import { IS_SMALL_DEVICE } from '@constants/device';
import { alcoholSelector } from '@state/cart/selectors';
import { useAppSelector } from '@state/hooks';
import { colors } from '@theme/colors';
import { fonts } from '@theme/fonts';
import { strings } from '@translations/menu';
import { formatCount, formatMoney } from '@utils/money';
import { StyleSheet, View } from 'react-native';

interface Props {
  name: string;
  description: string;
  /** Tags such as vegetarian or spicy. */
  foodType?: readonly string[];
  isAlcohol?: boolean;
  alcoholSettings?: { canSellAlcohol: boolean; openingAlcoholTime: string; closingAlcoholTime: string };
  price?: number;
  /** The price of the cheapest variant. */
  minPrice?: number;
  /** The price in points. */
  pointsSpent?: number;
  itemQuantityInCart?: number;
  /** Whether the customer can buy the product. */
  isEnabled?: boolean;
}

/** The text of a suggested product. The row around it handles presses. */
export const UpsellingItemDescription = (props: Props) => {
  const { foodType = [], isAlcohol = false, alcoholSettings, price, minPrice, isEnabled = true } = props;
  const { most, isReached } = useAppSelector(alcoholSelector);
  return (
    <View style={styles.texts}>
      <View style={styles.row}>
        <CustomText bold textProps={{ numberOfLines: 2 }} style={styles.name}>
          {props.name}
        </CustomText>
        <NutritionalTagIcons tags={foodType} />
      </View>
      <CustomText
        secondary
        textProps={{ numberOfLines: price || minPrice ? 3 : 4 }}
        style={styles.description}
      >
        {props.description}
      </CustomText>
      {isAlcohol && alcoholSettings?.canSellAlcohol === false && (
        <CustomText error>
          {strings.ALCOHOL_MESSAGE(alcoholSettings.openingAlcoholTime, alcoholSettings.closingAlcoholTime)}
        </CustomText>
      )}
      {isAlcohol && isReached && <CustomText error>{strings.ALCOHOL_LIMIT_EXCEEDED(most)}</CustomText>}
      {Boolean(price) && <CustomText style={fonts.menuItemPrice}>{formatMoney(price).trim()}</CustomText>}
      {Boolean(minPrice) && (
        <CustomText
          style={fonts.menuItemPrice}
        >{`${strings.FROM()} ${formatMoney(minPrice).trim()}`}</CustomText>
      )}
      <View style={styles.row}>
        <CustomText bold center style={[styles.add, !isEnabled && styles.off]}>
          {strings.ADD()}
        </CustomText>
        {props.pointsSpent !== undefined && (
          <CustomText greenNoLink>{`★ ${formatCount(props.pointsSpent)}`}</CustomText>
        )}
        {Boolean(props.itemQuantityInCart) && (
          <CustomText bold center style={styles.bubble}>
            {props.itemQuantityInCart}
          </CustomText>
        )}
      </View>
    </View>
  );
};

const BUBBLE = 24;

const styles = StyleSheet.create({
  texts: { flex: 1, gap: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  name: { flexShrink: 1, fontSize: IS_SMALL_DEVICE ? 12 : 15, lineHeight: IS_SMALL_DEVICE ? 16 : 20 },
  description: { fontSize: 12, lineHeight: 16 },
  add: {
    marginTop: 2,
    paddingHorizontal: 16,
    paddingVertical: 4,
    borderWidth: 1,
    borderColor: colors.oceanGreen,
    borderRadius: 20,
    fontSize: 13,
    lineHeight: 18,
    color: colors.seaGreen,
  },
  off: { borderColor: colors.silver, color: colors.boulder },
  bubble: {
    minWidth: BUBBLE,
    borderRadius: BUBBLE / 2,
    fontSize: 13,
    lineHeight: BUBBLE,
    color: colors.white,
    backgroundColor: colors.oceanGreen,
  },
});
