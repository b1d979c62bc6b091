import { CustomText } from '@components/CustomText';
import { INGENICO_PAYMENTS, PAYMENT_METHODS, SAVES_CARDS_BY_PAYING } from '@constants/payments';
import { isDelivery } from '@services/delivery/dispatchTypes';
import { useAppSelector } from '@state/hooks';
import { paymentMethodSelector } from '@state/payment/selectors';
import { strings } from '@translations/cart';
import { CartCard } from '../CartCard';
import { ChoiceRow } from '../ChoiceRow';
import { noteFrame } from './noteFrame';
import { SaveCardsFuturePurchasesRow } from './SaveCardsFuturePurchasesRow';
import { SelectedPaymentMethodLabel } from './SelectedPaymentMethodLabel';

const cardPayments: readonly string[] = [PAYMENT_METHODS.INGENICO, ...INGENICO_PAYMENTS];

const isIngenicoPayment = (key = '') => cardPayments.includes(key);

/** The section for the payment method. */
export const PaymentMethodCard = ({ onChoose }: { onChoose: () => void }) => {
  const method = useAppSelector(paymentMethodSelector);
  const isDelivered = useAppSelector(({ delivery }) => isDelivery(delivery.deliveryType));

  return (
    <CartCard title={strings.PAYMENT_METHOD()}>
      <ChoiceRow onPress={onChoose} invalid={!method}>
        <SelectedPaymentMethodLabel />
      </ChoiceRow>
      {isDelivered && method?.key === PAYMENT_METHODS.CREDIT && (
        <CustomText secondary style={noteFrame}>
          {strings.CREDIT_PAYMENT_INFORMATION()}
        </CustomText>
      )}
      {SAVES_CARDS_BY_PAYING && isIngenicoPayment(method?.key) && <SaveCardsFuturePurchasesRow />}
    </CartCard>
  );
};
