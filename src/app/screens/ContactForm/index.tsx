import { pictures } from '@assets';
import { Card } from '@components/Card';
import { ContactFields } from '@components/ContactFields';
import { CustomText } from '@components/CustomText';
import { TextField } from '@components/CustomTextInput';
import { DesignSystemButton } from '@components/DesignSystemButton';
import { phoneValidation, requiredText } from '@components/formRules';
import { KeyboardAwareScrollView } from '@components/KeyboardAwareScrollView';
import { ModalDropdown } from '@components/ModalDropdown';
import { COUNTRY_CODE } from '@constants/formFields';
import { emailRegex } from '@constants/validation';
import { pickImage } from '@platform/imagePicker';
import { getErrorMessage } from '@services/apiErrors';
import { showFailure } from '@state/dialog/failures';
import { helpActions } from '@state/help/actions';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import type { ScreenProps } from '@state/nav/handle';
import { colors } from '@theme/colors';
import { margins } from '@theme/margins';
import { strings as app } from '@translations/app';
import { useSchemaForm } from '@utils/useSchemaForm';
import { useEffect, useRef, useState } from 'react';
import { FormProvider } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { type ObjectSchema, object, string } from 'yup';
import { AttachmentsList } from './AttachmentsList';
import { strings } from './strings';
import { TouchableField } from './TouchableField';

const MIN_LENGTH = 15;
const MAX_LENGTH = 100;

interface Values {
  name: string;
  email: string;
  phone: string;
  receiptNumber: string;
  description: string;
}

const schema = object({
  name: string().trim(),
  email: requiredText().matches(emailRegex, () => strings.INVALID_EMAIL_MSG()),
  phone: phoneValidation,
  description: requiredText()
    .min(MIN_LENGTH, () => app.INVALID_DESCRIPTION_MIN(MIN_LENGTH))
    .max(MAX_LENGTH, () => app.INVALID_DESCRIPTION_MAX(MAX_LENGTH)),
}) as unknown as ObjectSchema<Values>;

/** The reasons for writing, with the help desk's own labels. */
const CONTACT_REASONS = [
  { id: 1, name: strings.COMPLAIN(), zendeskLabel: 'tengo_un_reclamo' },
  { id: 2, name: strings.QUESTION(), zendeskLabel: 'tengo_una_pregunta/_solicitud' },
  { id: 3, name: strings.DELETE_ACCOUNT(), zendeskLabel: 'quiero_eliminar_mi_cuenta' },
];

/** The form for writing to the help desk. */
export const ContactForm = ({ navigation }: ScreenProps<'ContactForm'>) => {
  const dispatch = useAppDispatch();
  const { contactFormStore: store, attachments, contactFormLoading } = useAppSelector(({ help }) => help);
  const [motive, setMotive] = useState<(typeof CONTACT_REASONS)[number]>();
  const [uploads, setUploads] = useState(0);
  const form = useSchemaForm<Values>(schema, {
    name: '',
    email: '',
    phone: COUNTRY_CODE,
    receiptNumber: '',
    description: '',
  });

  const isClosed = useRef(false);

  useEffect(() => {
    isClosed.current = false;
    dispatch(helpActions.cleanAttachments());
    return () => {
      isClosed.current = true;
      dispatch(helpActions.setContactFormStore(null));
    };
  }, [dispatch]);

  const addImage = async () => {
    const image = await pickImage().catch(() => undefined);
    if (image === undefined) dispatch(showFailure(getErrorMessage({})));
    if (!image) return;
    setUploads(count => count + 1);
    await dispatch(helpActions.sendAttachment(image, () => isClosed.current));
    setUploads(count => count - 1);
  };

  const submit = form.handleSubmit(({ name, receiptNumber, ...values }) =>
    dispatch(
      helpActions.submitContactForm({
        ...values,
        name: name || undefined,
        receiptNumber: receiptNumber || undefined,
        store: store?.zendeskId ?? undefined,
        contactMotive: motive?.zendeskLabel ?? null,
        attachments,
      }),
    ),
  );

  return (
    <KeyboardAwareScrollView
      bounces={false}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.screen}
      contentContainerStyle={styles.content}
    >
      <Card style={styles.card}>
        <CustomText title textProps={{ role: 'heading' }}>
          {strings.CONTACT_FORM_TITLE()}
        </CustomText>
        <CustomText secondary style={styles.introduction}>
          {strings.CONTACT_FORM_DESCRIPTION()}
        </CustomText>
        <FormProvider {...form}>
          <ContactFields />
          <ModalDropdown
            items={CONTACT_REASONS}
            closeOnOverlayPress
            onSelectItem={setMotive}
            renderField={open => (
              <TouchableField
                placeholder={strings.MOTIVE()}
                value={motive?.name}
                labelIcon={pictures.ic_order_in_progress}
                onPress={open}
              />
            )}
          />
          <TextField
            name="receiptNumber"
            placeholder={strings.RECEIPT()}
            labelIcon={pictures.ic_note}
            underline
            keyboardType="numeric"
          />
          <TouchableField
            placeholder={strings.STORE()}
            value={store?.name}
            labelIcon={pictures.ic_local}
            onPress={() => navigation.navigate('FindStores')}
          />
          <TextField
            name="description"
            placeholder={strings.DESCRIPTION()}
            labelIcon={pictures.ic_note}
            underline
            multiline
            multilineContainerStyle={styles.description}
            textStyles={styles.descriptionText}
          />
        </FormProvider>
        <AttachmentsList uploads={uploads} onAdd={addImage} />
        <View style={styles.send}>
          <DesignSystemButton
            large
            primary
            title={strings.SEND()}
            loading={contactFormLoading}
            disabled={uploads > 0}
            onPress={submit}
          />
        </View>
      </Card>
    </KeyboardAwareScrollView>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.wildSand },
  content: { padding: margins.card.around },
  card: { padding: margins.card.within },
  introduction: { marginVertical: 12 },
  description: { flexDirection: 'row', alignItems: 'flex-start', minHeight: 80, marginBottom: 30 },
  send: { marginTop: 16 },
  descriptionText: { minHeight: 80, textAlignVertical: 'top' },
});
