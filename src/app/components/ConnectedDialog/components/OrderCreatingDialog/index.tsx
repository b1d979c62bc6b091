import { pictures } from '@assets';
import { CustomDialog } from '@components/CustomDialog';
import { CustomText } from '@components/CustomText';
import { PictureView } from '@components/PictureView';
import { VectorAnimation } from '@components/VectorAnimation';
import { IS_SMALL_DEVICE, WINDOW_HEIGHT } from '@constants/device';
import { timers } from '@constants/orders';
import { isGiftCardLine } from '@services/models/cart';
import { colors } from '@theme/colors';
import { formatMoneyInText } from '@utils/money';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { DialogProps } from '../../types';
import { OrderItems } from '../OrderItems';
import { Dispatch } from './components/Dispatch';
import { strings } from './strings';

/** Shows an order that can be undone for some seconds. It stays open until another dialog shows the result. */
export const OrderCreatingDialog = ({
  visible,
  dialogContent,
  onCloseDialog,
}: DialogProps<'creatingOrder'>) => {
  const { timer, order, onTrackCancelOrder } = dialogContent;
  const { items, total } = order;
  const [disableButton, setDisableButton] = useState(false);

  useEffect(() => {
    const disable = () => setDisableButton(true);
    const disabling = setTimeout(disable, timer.timeToUndo());
    // The order is sent earlier if the customer leaves the app.
    timer.end.then(disable);
    return () => clearTimeout(disabling);
  }, [timer]);

  const undo = () => {
    if (!timer.undo()) return;
    onTrackCancelOrder();
    onCloseDialog();
  };

  return (
    <CustomDialog
      visible={visible}
      aria-label={strings.GENERATING_ORDER()}
      singleAction
      acceptTitle={strings.CANCEL_ORDER()}
      onAcceptDialog={undo}
      disableButton={disableButton}
      loading={disableButton}
      scrollable={false}
      style={styles.card}
      childrenStyle={styles.content}
      buttonContainer={styles.footer}
      acceptButtonStyles={styles.undo}
    >
      <VectorAnimation
        name="order_progress"
        loop={false}
        speed={timers.spinnerSpeed}
        style={styles.progress}
      />
      <PictureView source={pictures.img_success_pizzaInBox} style={styles.picture} />
      <CustomText title center textProps={{ role: 'heading' }}>
        {strings.GENERATING_ORDER()}
      </CustomText>
      <Dispatch isDigital={items.every(isGiftCardLine)} {...order} />
      <View style={styles.items}>
        <OrderItems items={items} maxHeight={IS_SMALL_DEVICE ? 100 : 150} />
      </View>
      <View style={styles.total}>
        <CustomText bold center>
          {strings.TOTAL(formatMoneyInText(total))}
        </CustomText>
      </View>
    </CustomDialog>
  );
};

const styles = StyleSheet.create({
  card: { maxHeight: WINDOW_HEIGHT * 0.7 },
  content: { paddingHorizontal: 0, paddingBottom: 0 },
  progress: { position: 'absolute', top: IS_SMALL_DEVICE ? 30 : 20, right: 5, width: 40, height: 40 },
  picture: {
    alignSelf: 'center',
    flexShrink: 1,
    width: 150,
    height: IS_SMALL_DEVICE ? 70 : 120,
    minHeight: 45,
  },
  items: { flexShrink: 1, minHeight: 45, paddingHorizontal: 20 },
  total: {
    paddingVertical: 10,
    borderTopWidth: 1,
    borderTopColor: colors.spunPearl,
    backgroundColor: colors.alto,
  },
  footer: { backgroundColor: colors.alto },
  undo: { backgroundColor: colors.error500, borderColor: colors.error500 },
});
