import { pictures } from '@assets';
import { Card } from '@components/Card';
import { ContactFields } from '@components/ContactFields';
import { CustomText } from '@components/CustomText';
import { FormField } from '@components/CustomTextInput';
import { DesignSystemButton } from '@components/DesignSystemButton';
import { phoneValidation } from '@components/formRules';
import { KeyboardAwareScrollView } from '@components/KeyboardAwareScrollView';
import { ModalDropdown } from '@components/ModalDropdown';
import { Touchable } from '@components/Touchable';
import { COUNTRY_CODE } from '@constants/formFields';
import { descriptionRegex } from '@constants/validation';
import { pickImage } from '@platform/imagePicker';
import { getErrorMessage } from '@services/apiErrors';
import { showFailure } from '@state/dialog/failures';
import { helpActions } from '@state/help/actions';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import type { ScreenProps } from '@state/nav/handle';
import { colors } from '@theme/colors';
import { strings as app } from '@translations/app';
import { useSchemaForm } from '@utils/useSchemaForm';
import { useEffect, useState } from 'react';
import { FormProvider } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { type ObjectSchema, object, string } from 'yup';
import { Attachments } from './Attachments';
import { strings } from './strings';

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
  email: string()
    .email(() => strings.INVALID_EMAIL_MSG())
    .required(() => app.REQUIRED_VALIDATION()),
  phone: phoneValidation,
  description: string()
    .required(() => app.REQUIRED_VALIDATION())
    .matches(descriptionRegex, () => app.INVALID_SPECIAL_CHARACTERS())
    .min(MIN_LENGTH, () => app.INVALID_DESCRIPTION_MIN(MIN_LENGTH))
    .max(MAX_LENGTH, () => app.INVALID_DESCRIPTION_MAX(MAX_LENGTH)),
}) as unknown as ObjectSchema<Values>;

/** By the help desk's own labels. */
const reasons = [
  { id: 1, name: strings.COMPLAIN(), zendeskLabel: 'tengo_un_reclamo' },
  { id: 2, name: strings.QUESTION(), zendeskLabel: 'tengo_una_pregunta/_solicitud' },
  { id: 3, name: strings.DELETE_ACCOUNT(), zendeskLabel: 'quiero_eliminar_mi_cuenta' },
];

/** A request to the help desk. */
export const ContactForm = ({ navigation }: ScreenProps<'ContactForm'>) => {
  const dispatch = useAppDispatch();
  const { contactFormStore: store, attachments, contactFormLoading } = useAppSelector(({ help }) => help);
  const [motive, setMotive] = useState<(typeof reasons)[number]>();
  const [uploads, setUploads] = useState(0);
  const form = useSchemaForm<Values>(schema, {
    name: '',
    email: '',
    phone: COUNTRY_CODE,
    receiptNumber: '',
    description: '',
  });

  useEffect(() => {
    dispatch(helpActions.cleanAttachments());
    return () => {
      dispatch(helpActions.setContactFormStore(null));
    };
  }, [dispatch]);

  const addImage = async () => {
    const image = await pickImage().catch(() => undefined);
    if (image === undefined) dispatch(showFailure(getErrorMessage({})));
    if (!image) return;
    setUploads(count => count + 1);
    await dispatch(helpActions.sendAttachment(image));
    setUploads(count => count - 1);
  };

  const submit = form.handleSubmit(({ name, receiptNumber, ...values }) =>
    dispatch(
      helpActions.submitContactForm({
        ...values,
        name,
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
        <CustomText secondary>{strings.CONTACT_FORM_DESCRIPTION()}</CustomText>
        <FormProvider {...form}>
          <ContactFields />
          <ModalDropdown
            items={reasons}
            selectedOption={motive?.name ?? strings.MOTIVE()}
            leftIcon={pictures.ic_order_in_progress}
            closeOnOverlayPress
            onSelectItem={setMotive}
          />
          <FormField
            name="receiptNumber"
            placeholder={strings.RECEIPT()}
            labelIcon={pictures.ic_note}
            underline
            keyboardType="numeric"
          />
          <Touchable
            accessibilityLabel={strings.STORE()}
            onPress={() => navigation.navigate('FindStores')}
            style={styles.store}
          >
            <CustomText style={styles.storeName}>{store?.name ?? strings.STORE()}</CustomText>
          </Touchable>
          <FormField
            name="description"
            title={strings.DESCRIPTION()}
            multiline
            multilineContainerStyle={styles.description}
            textStyles={styles.descriptionText}
          />
        </FormProvider>
        <Attachments uploads={uploads} onAdd={addImage} />
        <View>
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
  content: { padding: 8 },
  card: { gap: 12, padding: 16 },
  store: { minHeight: 44, justifyContent: 'center', borderBottomWidth: 1, borderColor: colors.alto },
  storeName: { paddingHorizontal: 4 },
  description: { height: 110, marginBottom: 16, borderWidth: 1, borderRadius: 4, borderColor: colors.alto },
  descriptionText: { height: '100%', padding: 8, textAlignVertical: 'top' },
});
