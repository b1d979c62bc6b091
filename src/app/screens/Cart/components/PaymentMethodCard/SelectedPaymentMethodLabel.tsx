import { CustomText } from '@components/CustomText';
import { PaymentMethodIcon } from '@components/PaymentMethodIcon';
import { useAppSelector } from '@state/hooks';
import { paymentMethodSelector } from '@state/payment/selectors';
import { colors } from '@theme/colors';
import { strings } from '@translations/cart';
import { StyleSheet } from 'react-native';

/** The selected payment method, or a request to choose one. */
export const SelectedPaymentMethodLabel = () => {
  const method = useAppSelector(paymentMethodSelector);
  if (!method) {
    return <CustomText style={[styles.name, styles.missing]}>{strings.SELECT_PAYMENT_METHOD()}</CustomText>;
  }
  return (
    <>
      <PaymentMethodIcon icon={method.icon} />
      <CustomText textProps={{ numberOfLines: 1 }} style={styles.name}>
        {method.name}
      </CustomText>
    </>
  );
};

const styles = StyleSheet.create({
  name: { flexShrink: 1 },
  missing: { color: colors.error600 },
});
