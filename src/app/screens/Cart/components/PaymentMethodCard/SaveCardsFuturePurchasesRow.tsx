import { CustomText } from '@components/CustomText';
import { Touchable } from '@components/Touchable';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { paymentActions } from '@state/payment/actions';
import { strings } from '@translations/cart';
import { StyleSheet } from 'react-native';
import { SquareCheckbox } from '../SquareCheckbox';
import { noteFrame } from './noteFrame';

/** Lets the customer save the card that will pay for this order. */
export const SaveCardsFuturePurchasesRow = () => {
  const dispatch = useAppDispatch();
  const savesCard = useAppSelector(({ payment }) => payment.tokenizeCard);
  return (
    <Touchable
      role="checkbox"
      aria-checked={savesCard}
      onPress={() => dispatch(paymentActions.tokenizeCard(!savesCard))}
      style={[noteFrame, styles.row]}
    >
      <SquareCheckbox isSelected={savesCard} />
      <CustomText secondary style={styles.text}>
        {strings.SAVE_CARDS_FUTURE_PURCHASES()}
      </CustomText>
    </Touchable>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44 },
  text: { flexShrink: 1 },
});
