import { CustomText } from '@components/CustomText';
import { PaymentMethodIcon } from '@components/PaymentMethodIcon';
import { Touchable } from '@components/Touchable';
import { byCountry } from '@constants/countries';
import { INGENICO_PAYMENTS, PAYMENT_METHODS } from '@constants/payments';
import { isDelivery } from '@services/delivery/dispatchTypes';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { paymentActions } from '@state/payment/actions';
import { isPaymentMethodValid, paymentMethodSelector } from '@state/payment/selectors';
import { colors } from '@theme/colors';
import { strings } from '@translations/cart';
import { StyleSheet } from 'react-native';
import { CartCard } from './CartCard';
import { ChoiceRow } from './ChoiceRow';
import { SquareCheckbox } from './SquareCheckbox';

const savesCardsByPaying = byCountry({ es: true, pt: true }, false);

const cardPayments: readonly string[] = [PAYMENT_METHODS.INGENICO, ...INGENICO_PAYMENTS];

/** What the order is paid with. */
export const PaymentMethodCard = ({ onChoose }: { onChoose: () => void }) => {
  const dispatch = useAppDispatch();
  const method = useAppSelector(paymentMethodSelector);
  const isValid = useAppSelector(isPaymentMethodValid);
  const savesCard = useAppSelector(({ payment }) => payment.tokenizeCard);
  const isDelivered = useAppSelector(({ delivery }) => isDelivery(delivery.deliveryType));
  const toggle = () => dispatch(paymentActions.tokenizeCard(!savesCard));

  return (
    <CartCard title={strings.PAYMENT_METHOD()}>
      <ChoiceRow onPress={onChoose} invalid={!isValid}>
        {isValid && method ? (
          <>
            <PaymentMethodIcon icon={method.icon} isNamed />
            <CustomText textProps={{ numberOfLines: 1 }} style={styles.name}>
              {method.name}
            </CustomText>
          </>
        ) : (
          <CustomText style={[styles.name, styles.missing]}>{strings.SELECT_PAYMENT_METHOD()}</CustomText>
        )}
      </ChoiceRow>
      {isDelivered && method?.key === PAYMENT_METHODS.CREDIT && (
        <CustomText secondary style={styles.note}>
          {strings.CREDIT_PAYMENT_INFORMATION()}
        </CustomText>
      )}
      {savesCardsByPaying && method && cardPayments.includes(method.key) && (
        <Touchable
          role="checkbox"
          aria-checked={savesCard}
          onPress={toggle}
          style={[styles.note, styles.saving]}
        >
          <SquareCheckbox isSelected={savesCard} />
          <CustomText secondary style={styles.name}>
            {strings.SAVE_CARDS_FUTURE_PURCHASES()}
          </CustomText>
        </Touchable>
      )}
    </CartCard>
  );
};

const styles = StyleSheet.create({
  name: { flexShrink: 1 },
  missing: { color: colors.error600 },
  note: {
    marginTop: 12,
    padding: 10,
    borderWidth: 1,
    borderColor: colors.goldenrod,
    borderRadius: 4,
  },
  saving: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44 },
});
