/*
 * Lists the cart lines that would be dropped and lets the customer cancel or go on. The reason in
 * `type` picks the warning, the question and the label for going on. The button roles are swapped:
 * the accept slot shows the cancel label and merely closes, while the reject slot runs `onAccept`
 * and then closes.
 */
import { CustomDialog } from '@components/CustomDialog';
import { CustomText } from '@components/CustomText';
import { colors } from '@theme/colors';
import { StyleSheet, View } from 'react-native';
import type { DialogProps } from '../../../types';
import { strings } from './strings';

/**
 * Needs an entry for each `type` the dialog can be opened with, because the component destructures
 * the result of the lookup. The strings are read once, when the module loads.
 */
const texts = {
  repeatOrder: {
    warning: strings.REPEAT_ORDER_WARNING_MSG(),
    confirmation: strings.REPEAT_ORDER_CONFIRMATION_MSG(),
    accept: strings.REPEAT_ORDER_ACCEPT(),
  },
  changeDelivery: {
    warning: strings.CHANGE_DELIVERY_WARNING_MSG(),
    confirmation: strings.CHANGE_DELIVERY_CONFIRMATION_MSG(),
    accept: strings.CHANGE_DELIVERY_ACCEPT(),
  },
  itemsUnavailable: {
    warning: strings.ITEMS_UNAVAILABLE_WARNING_MSG(),
    confirmation: strings.ITEMS_UNAVAILABLE_CONFIRMATION_MSG(),
    accept: strings.ITEMS_UNAVAILABLE_ACCEPT(),
  },
};

/** Asks whether to go on without the lines that can't be ordered. */
export const MissingItemsDialog = ({
  visible,
  dialogContent,
  onCloseDialog,
}: DialogProps<'missingItems'>) => {
  const { type, missingItems, onAccept } = dialogContent;
  const { warning, confirmation, accept } = texts[type];

  // The callback is optional; without it, going on just closes the dialog.
  const goOn = () => {
    onAccept?.();
    onCloseDialog();
  };

  // The emphasised button is the safe choice.
  return (
    <CustomDialog
      visible={visible}
      title={strings.TITLE()}
      acceptTitle={strings.DENY()}
      onAcceptDialog={onCloseDialog}
      denyTitle={accept}
      onRejectDialog={goOn}
    >
      <CustomText primary center>
        {warning}
      </CustomText>
      <View style={styles.list}>
        {missingItems.map(({ name }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: lines can be alike in all but their ingredients
          <CustomText key={index} bold style={styles.item}>
            {`• ${name}`}
          </CustomText>
        ))}
      </View>
      <CustomText primary center>
        {confirmation}
      </CustomText>
    </CustomDialog>
  );
};

const styles = StyleSheet.create({
  list: { marginVertical: 30, gap: 4 },
  item: { fontSize: 13, lineHeight: 18, color: colors.thunderbird },
});
