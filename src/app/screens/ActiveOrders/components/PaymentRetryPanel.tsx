import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { DesignSystemButton } from '@components/DesignSystemButton';
import { Loader } from '@components/Loader';
import { PictureView } from '@components/PictureView';
import { orderStatus } from '@constants/orders';
import type { Order } from '@services/models/order';
import { orderText } from '@services/orders/status';
import { paymentMethodData, plainNameOf } from '@services/payments/methods';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { repeatOrder } from '@state/order/repeatOrder';
import { strings } from '@translations/orders';
import { StyleSheet, View } from 'react-native';

/** The card's content for an order that hasn't been paid. */
export const PaymentRetryPanel = ({ order }: { order: Order }) => {
  const dispatch = useAppDispatch();
  const isProcessing = useAppSelector(({ payment }) => payment.paymentProcessingIds.includes(order.id));
  if (isProcessing) {
    return (
      <View style={styles.panel}>
        <CustomText subtitle center>
          {strings.PAYMENT_IN_PROCESS()}
        </CustomText>
        <View style={styles.spinner}>
          <Loader />
        </View>
      </View>
    );
  }
  // The payment may still arrive. Only an order whose payment has failed says so, and can be ordered again.
  if (order.status !== orderStatus.PAYMENT_FAILED) {
    return (
      <View style={styles.panel}>
        <PictureView source={pictures.ic_time} style={styles.picture} />
        <CustomText subtitle center>
          {orderText(order.status)}
        </CustomText>
      </View>
    );
  }
  const method = paymentMethodData(order.paymentMethod, { isPickUp: false, isLoggedUser: false });
  return (
    <View style={styles.panel}>
      <PictureView source={pictures.ic_error_warning} style={styles.picture} />
      <CustomText subtitle center>
        {method ? strings.RETRY_PAYMENT_TITLE(plainNameOf(method)) : strings.RETRY_PAYMENT_TITLE_NO_METHOD()}
      </CustomText>
      <CustomText center>{strings.RETRY_PAYMENT_MESSAGE()}</CustomText>
      <DesignSystemButton
        large
        primary
        title={strings.RETRY_PAYMENT_BUTTON()}
        onPress={() => dispatch(repeatOrder(order.items))}
        style={styles.button}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  panel: { width: '100%', alignItems: 'center', gap: 10 },
  spinner: { width: 50, height: 50 },
  picture: { width: 80, height: 80 },
  button: { width: '100%' },
});
