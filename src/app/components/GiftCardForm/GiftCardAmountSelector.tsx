import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { LiveRegion } from '@components/LiveRegion';
import { PictureView } from '@components/PictureView';
import { Touchable } from '@components/Touchable';
import { giftCardOptions } from '@services/cart/giftCards';
import { useAppSelector } from '@state/hooks';
import { colors } from '@theme/colors';
import { strings } from '@translations/giftCards';
import { formatMoneyNoSpace } from '@utils/money';
import { type Ref, useImperativeHandle, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props {
  /** A ref with which a form without an amount moves the focus here. */
  ref?: Ref<{ focus: () => void }>;
  onFocus?: () => void;
  amount?: number;
  onChoose: (balance: number) => void;
  error?: string;
}

/** Lets the customer choose a gift card's value. Some cards cost less than they are worth. */
export const GiftCardAmountSelector = ({ ref, onFocus, amount, onChoose, error }: Props) => {
  useImperativeHandle(ref, () => ({ focus: () => onFocus?.() }), [onFocus]);
  const settings = useAppSelector(state => state.settings.settings);
  const options = useMemo(() => giftCardOptions(settings), [settings]);
  const hasDiscount = options.some(({ balance, price }) => balance !== price);
  return (
    <View style={styles.selector}>
      <View>
        <View style={styles.options}>
          {options.map(({ balance, price }) => (
            <Touchable
              key={price}
              role="radio"
              aria-checked={balance === amount}
              onPress={() => onChoose(balance)}
              style={[
                styles.option,
                hasDiscount && styles.wideOption,
                balance === amount && styles.chosenOption,
              ]}
            >
              <CustomText bold>{formatMoneyNoSpace(balance)}</CustomText>
              {balance !== price && (
                <CustomText style={styles.discount}>
                  {strings.AMOUNT_DISCOUNT(formatMoneyNoSpace(price))}
                </CustomText>
              )}
            </Touchable>
          ))}
        </View>
        <LiveRegion>{Boolean(error) && <CustomText error>{error}</CustomText>}</LiveRegion>
      </View>
      {hasDiscount && Boolean(settings.giftCardsDiscountTitle) && (
        <View style={styles.note}>
          <PictureView source={pictures.gift_discount} style={styles.icon} />
          <View style={styles.noteTexts}>
            <CustomText bold>{settings.giftCardsDiscountTitle}</CustomText>
            <CustomText>{strings.DISCOUNT_DESCRIPTION()}</CustomText>
          </View>
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  selector: { gap: 12 },
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: '2%', rowGap: 8 },
  option: {
    width: '23.4%',
    height: 45,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.alto,
  },
  wideOption: { width: '48.9%', height: 60 },
  chosenOption: { borderWidth: 2, borderColor: colors.success500 },
  discount: {
    paddingHorizontal: 6,
    borderRadius: 8,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 18,
    backgroundColor: colors.lightBgGreen,
    color: colors.darkGreen,
  },
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 4,
    backgroundColor: colors.lightBgGreen,
  },
  icon: { width: 32, height: 32 },
  noteTexts: { flex: 1 },
});
