import { useCountingPrice } from '@components/AnimatedPriceButton/useCountingPrice';
import { CustomText } from '@components/CustomText';
import { Touchable } from '@components/Touchable';
import type { TipOption as Option } from '@constants/tips';
import { cartActions } from '@state/cart/actions';
import { calculateTip, isFixedTip } from '@state/cart/tips';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { formatPercentage } from '@utils/money';
import { inLines, optionStyles as styles } from './optionStyles';
import { strings } from './strings';

interface Props {
  option: Option;
  isSelected: boolean;
}

/** An option with a percentage of the cart, or with an amount in its place. */
export const TipOption = ({ option, isSelected }: Props) => {
  const dispatch = useAppDispatch();
  const subtotal = useAppSelector(({ cart }) => cart.prices.subtotal ?? 0);
  const { percentage = 0 } = option;
  const { price } = useCountingPrice(calculateTip(subtotal, option));
  const look = isSelected && styles.selectedText;
  return (
    <Touchable
      role="radio"
      aria-checked={isSelected}
      onPress={() => dispatch(cartActions.setTipValue(percentage))}
      style={[styles.option, isSelected && styles.selected]}
    >
      {percentage === 0 ? (
        <CustomText style={[styles.words, look]}>{inLines(strings.NOT_NOW())}</CustomText>
      ) : (
        <>
          {!isFixedTip(option, subtotal) && (
            <CustomText bold style={look}>
              {formatPercentage(percentage)}
            </CustomText>
          )}
          <CustomText textProps={{ numberOfLines: 1 }} style={[styles.amount, look]}>
            {price.replace(/\s/g, '')}
          </CustomText>
        </>
      )}
    </Touchable>
  );
};
