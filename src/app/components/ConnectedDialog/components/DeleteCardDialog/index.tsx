/*
 * Shows a confirmation whose texts and callbacks all come from the dialog content, and closes
 * after either answer.
 */
import { CustomDialog } from '@components/CustomDialog';
import { CustomText } from '@components/CustomText';
import type { DialogProps } from '../../types';

/** Asks before a saved card is deleted. */
export const DeleteCardDialog = ({
  visible,
  dialogContent,
  onCloseDialog,
}: DialogProps<'deleteCardDialog'>) => {
  const { title, message, acceptText, denyText, onAcceptDialog, onRejectDialog } = dialogContent;

  // The callback is optional; without one, accepting just closes the dialog.
  const accept = () => {
    onAcceptDialog?.();
    onCloseDialog();
  };
  const deny = () => {
    onRejectDialog?.();
    onCloseDialog();
  };

  // The message comes in three parts so that the middle can be bold. The spaces between them are
  // added here, so the parts shouldn't bring their own.
  return (
    <CustomDialog
      visible={visible}
      aria-label={title}
      acceptTitle={acceptText}
      denyTitle={denyText}
      onAcceptDialog={accept}
      onRejectDialog={deny}
    >
      <CustomText title center textProps={{ role: 'heading' }}>
        {title}
      </CustomText>
      <CustomText center>
        {`${message.left} `}
        <CustomText bold>{message.middle}</CustomText>
        {` ${message.right}`}
      </CustomText>
    </CustomDialog>
  );
};
