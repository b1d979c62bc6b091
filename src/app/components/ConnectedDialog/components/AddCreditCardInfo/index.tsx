/*
 * Collects a new card in a form and hands the cleaned values to the dialog's onAcceptDialog
 * callback, closing once that callback has finished. The form lives in useSchemaForm and reaches
 * the fields through FormProvider, so each field needs only its name. Leaving a formatted field
 * rewrites and validates its value, while the keyboard's submit key moves on to the next field or
 * sends the form. Whether the user is logged in decides both the validation schema and which field
 * comes last.
 */
import { CustomDialog } from '@components/CustomDialog';
import { TextField } from '@components/CustomTextInput';
import { DesignSystemText } from '@components/DesignSystemText';
import { CREDIT_CARD_FORM_FIELDS } from '@constants/formFields';
import { isLoggedUserSelector } from '@state/auth/selectors';
import { useAppSelector } from '@state/hooks';
import { colors } from '@theme/colors';
import { onlyNumbers } from '@utils/texts';
import { useSchemaForm } from '@utils/useSchemaForm';
import { useRef } from 'react';
import { FormProvider } from 'react-hook-form';
import { StyleSheet, type TextInput, View } from 'react-native';
import type { DialogProps } from '../../types';
import { CardCodeField } from '../CvcPromptDialog/CardCodeField';
import {
  cardSchema,
  fieldFormatter,
  initialValues,
  rearrangeExpiryNumbers,
  SHOW_CARD_NOT_ALLOWED,
  VALIDATION_SETTINGS,
} from './cardFields';
import { strings } from './strings';

/**
 * These names key the form values, the formatters and the length limits alike, so a field and the
 * code that reads its value must use the same constant.
 */
const { CARD_NUMBER, EXPIRATION_DATE, CODE } = CREDIT_CARD_FORM_FIELDS;

/** Asks for a card's number and expiry date, and guests for its security code as well. */
export const AddCreditCardInfo = ({
  visible,
  dialogContent,
  onCloseDialog,
}: DialogProps<'addCreditCardInfo'>) => {
  // Guests get a schema built with true and a third field; for logged users the code field isn't
  // rendered, and its value stays as initialValues set it.
  const isLogged = useAppSelector(isLoggedUserSelector);
  const form = useSchemaForm(cardSchema(!isLogged), initialValues);
  // Both refs exist to move the focus from one field to the next. The code ref stays null for
  // logged users, whose expiry field submits directly.
  const expiryDate = useRef<TextInput>(null);
  const code = useRef<TextInput>(null);

  // Builds a blur handler for one field. Formatting waits for the blur, so the text doesn't change
  // under the cursor, and shouldValidate checks the formatted value at once.
  const format = (name: keyof typeof fieldFormatter) => () =>
    form.setValue(name, fieldFormatter[name](form.getValues(name)), { shouldValidate: true });

  // handleSubmit runs this callback only when the schema accepts the values. Awaiting
  // onAcceptDialog keeps isSubmitting true, and with it the dialog's loading state, until the card
  // is handled.
  const submit = form.handleSubmit(async values => {
    await dialogContent.onAcceptDialog({
      cardNumber: onlyNumbers(values[CARD_NUMBER]),
      expiryDate: rearrangeExpiryNumbers(values[EXPIRATION_DATE]),
      creditCardCode: onlyNumbers(values[CODE]),
    });
    // Reached only if onAcceptDialog resolves; a rejection leaves the dialog open with what was
    // typed.
    onCloseDialog();
  });

  return (
    <CustomDialog
      visible={visible}
      aria-label={strings.TITLE()}
      acceptTitle={strings.ACCEPT()}
      denyTitle={strings.DENY()}
      loading={form.formState.isSubmitting}
      onAcceptDialog={submit}
      onRejectDialog={onCloseDialog}
      closeOnOverlayPress
      onRequestClose={onCloseDialog}
    >
      <DesignSystemText mHeading center textProps={{ role: 'heading' }}>
        {strings.TITLE()}
      </DesignSystemText>
      <FormProvider {...form}>
        <TextField
          name={CARD_NUMBER}
          title={strings.CARD_NUMBER_TITLE()}
          placeholder={strings.CARD_NUMBER()}
          autoComplete="cc-number"
          keyboardType="numeric"
          returnKeyType="next"
          maxLength={VALIDATION_SETTINGS[CARD_NUMBER].max}
          underline
          onBlur={format(CARD_NUMBER)}
          onTextSubmitEditing={() => expiryDate.current?.focus()}
        />
        <TextField
          name={EXPIRATION_DATE}
          title={strings.EXPIRATION_DATE_TITLE()}
          placeholder={strings.EXPIRATION_DATE()}
          autoComplete="cc-exp"
          keyboardType="numeric"
          returnKeyType="next"
          maxLength={VALIDATION_SETTINGS[EXPIRATION_DATE].max}
          underline
          textRef={expiryDate}
          onBlur={format(EXPIRATION_DATE)}
          onTextSubmitEditing={isLogged ? submit : () => code.current?.focus()}
        />
        {!isLogged && (
          <CardCodeField
            name={CODE}
            title={strings.CODE_TITLE()}
            textRef={code}
            onTextSubmitEditing={submit}
          />
        )}
      </FormProvider>
      {SHOW_CARD_NOT_ALLOWED && (
        <View style={styles.note}>
          <DesignSystemText xxsBody>{strings.CARD_NOT_ALLOWED()}</DesignSystemText>
        </View>
      )}
    </CustomDialog>
  );
};

const styles = StyleSheet.create({
  note: { padding: 10, borderWidth: 1, borderColor: colors.alto, backgroundColor: colors.wildSand },
});
