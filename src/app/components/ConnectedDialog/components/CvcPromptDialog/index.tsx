import { CustomDialog } from '@components/CustomDialog';
import { CustomText } from '@components/CustomText';
import { CustomTextInput } from '@components/CustomTextInput';
import { DesignSystemText } from '@components/DesignSystemText';
import { CODE_MAX_LENGTH } from '@constants/validation';
import { useState } from 'react';
import type { DialogProps } from '../../types';
import { strings } from './strings';

/** Asks for the security code of the saved card that pays. Who asked checks it. */
export const CvcPromptDialog = ({ visible, dialogContent, onCloseDialog }: DialogProps<'requestCVC'>) => {
  const [code, setCode] = useState('');

  const accept = () => {
    dialogContent.handleAccept(code);
    onCloseDialog();
  };

  return (
    <CustomDialog
      visible={visible}
      aria-label={strings.REQUEST_CVC_TITLE()}
      acceptTitle={strings.REQUEST_CVC_ACCEPT()}
      denyTitle={strings.REQUEST_CVC_CANCEL()}
      onAcceptDialog={accept}
      onRejectDialog={onCloseDialog}
    >
      <DesignSystemText mHeading center textProps={{ role: 'heading' }}>
        {strings.REQUEST_CVC_TITLE()}
      </DesignSystemText>
      <CustomText center>{strings.REQUEST_CVC_MESSAGE()}</CustomText>
      <CustomTextInput
        aria-label={strings.REQUEST_CVC_MESSAGE()}
        value={code}
        onChange={setCode}
        placeholder={strings.CARD_CODE_PLACEHOLDER()}
        autoComplete="cc-csc"
        keyboardType="numeric"
        returnKeyType="done"
        maxLength={CODE_MAX_LENGTH}
        underline
        onTextSubmitEditing={accept}
      />
    </CustomDialog>
  );
};
