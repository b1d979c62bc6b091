import { pictures } from '@assets';
import { Card } from '@components/Card';
import { CustomText } from '@components/CustomText';
import { DesignSystemButton } from '@components/DesignSystemButton';
import { PictureView } from '@components/PictureView';
import { useIsOnShow } from '@components/useIsOnShow';
import type { Order } from '@services/models/order';
import { useAppDispatch } from '@state/hooks';
import { navigate } from '@state/nav/actions';
import { endCanceledNotice } from '@state/order/activeOrders';
import { colors } from '@theme/colors';
import { strings } from '@translations/orders';
import { mapCanceledDate } from '@utils/dates';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

const SHOWN_FOR = 30_000;

/** Tells the customer for a while that the store has cancelled an order. */
export const CanceledOrderCard = ({ order }: { order: Order }) => {
  const dispatch = useAppDispatch();
  const isOnShow = useIsOnShow();

  useEffect(() => {
    if (!isOnShow) return;
    const timer = setTimeout(() => dispatch(endCanceledNotice(order.id)), SHOWN_FOR);
    return () => clearTimeout(timer);
  }, [dispatch, order.id, isOnShow]);

  return (
    <Card style={styles.card}>
      <PictureView source={pictures.canceled_notice} style={styles.picture} />
      <CustomText title center style={styles.title}>
        {strings.ORDER_CANCELED()}
      </CustomText>
      <CustomText center>
        {strings.ORDER_NUMBER(String(order.id), order.createdAt ? mapCanceledDate(order.createdAt) : '')}
      </CustomText>
      <DesignSystemButton
        large
        primary
        title={strings.GO_TO_MENU()}
        onPress={() => dispatch(navigate({ routeName: 'Menu' }))}
        style={styles.button}
      />
    </Card>
  );
};

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 12, marginBottom: 12, padding: 20 },
  picture: { width: 120, height: 120 },
  title: { color: colors.error600 },
  button: { width: '100%' },
});
