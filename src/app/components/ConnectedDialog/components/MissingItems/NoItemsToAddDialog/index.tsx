/*
 * Tells the customer that nothing from the list can be ordered, with the message and accept label
 * chosen by `type`. Here the accept button runs the callback and the deny button merely closes,
 * the reverse of the dialog that lists missing items.
 */
import { CustomDialog } from '@components/CustomDialog';
import { CustomText } from '@components/CustomText';
import type { DialogProps } from '../../../types';
import { strings } from './strings';

/**
 * A repeated order has nothing to decide, so its button acknowledges the message and the dialog is
 * shown as a single action.
 */
const texts = {
  repeatOrder: { message: strings.REPEAT_ORDER_NO_ITEMS_MSG(), accept: strings.UNDERSTOOD() },
  changeDelivery: { message: strings.CHANGE_DELIVERY_NO_ITEMS_MSG(), accept: strings.ACCEPT() },
  itemsUnavailable: { message: strings.ITEMS_UNAVAILABLE_NO_ITEMS_MSG(), accept: strings.ACCEPT() },
};

/** Tells the customer that none of the lines is available, and asks whether to continue if that is possible. */
export const NoItemsToAddDialog = ({ visible, dialogContent, onCloseDialog }: DialogProps<'noItemsLeft'>) => {
  const { type, onAccept } = dialogContent;

  const accept = () => {
    onAccept?.();
    onCloseDialog();
  };

  return (
    <CustomDialog
      visible={visible}
      title={strings.TITLE()}
      acceptTitle={texts[type].accept}
      onAcceptDialog={accept}
      singleAction={type === 'repeatOrder'}
      denyTitle={strings.DENY()}
      onRejectDialog={onCloseDialog}
    >
      <CustomText primary center>
        {texts[type].message}
      </CustomText>
    </CustomDialog>
  );
};
