/*
 * Asks for a security code in a form with one field and passes it to handleAccept once it is
 * valid. The code lives only in the form's state here, and cancelling closes the dialog without
 * calling handleAccept.
 */
import { CustomDialog } from '@components/CustomDialog';
import { CustomText } from '@components/CustomText';
import { DesignSystemText } from '@components/DesignSystemText';
import { cardCodeValidation } from '@components/formRules';
import { useSchemaForm } from '@utils/useSchemaForm';
import { FormProvider } from 'react-hook-form';
import { object } from 'yup';
import type { DialogProps } from '../../types';
import { CardCodeField } from './CardCodeField';
import { strings } from './strings';

/**
 * The key must match the name given to CardCodeField below, or the rule would check a value that
 * the field never fills.
 */
const schema = object({ code: cardCodeValidation });

/** Asks for the security code of the saved card that pays. */
export const CvcPromptDialog = ({ visible, dialogContent, onCloseDialog }: DialogProps<'requestCVC'>) => {
  const form = useSchemaForm(schema, { code: '' });

  // Runs for the button and the keyboard's submit key alike. An invalid code skips it, so the
  // dialog stays open; handleAccept isn't awaited.
  const accept = form.handleSubmit(({ code }) => {
    dialogContent.handleAccept(code);
    onCloseDialog();
  });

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
      <FormProvider {...form}>
        <CardCodeField name="code" onTextSubmitEditing={accept} />
      </FormProvider>
    </CustomDialog>
  );
};
