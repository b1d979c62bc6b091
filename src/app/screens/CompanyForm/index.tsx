import { CustomDropdown } from '@components/CustomDropdown';
import { SwitchField } from '@components/CustomSwitch';
import { TextField } from '@components/CustomTextInput';
import { DesignSystemButton } from '@components/DesignSystemButton';
import { KeyboardAwareScrollView } from '@components/KeyboardAwareScrollView';
import { useSingleRun } from '@components/useSingleRun';
import { ELECTRONIC_BILL_FIELDS } from '@constants/formFields';
import type { Company } from '@services/models/account';
import type { CompanyValues } from '@state/auth/account/companies';
import { authActions } from '@state/auth/actions';
import { useAppDispatch } from '@state/hooks';
import type { ScreenProps } from '@state/nav/handle';
import { colors } from '@theme/colors';
import { margins } from '@theme/margins';
import { useSchemaForm } from '@utils/useSchemaForm';
import { type ComponentProps, useState } from 'react';
import { Controller, FormProvider } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { CountryFieldFilter } from './CountryFieldFilter';
import {
  FIELDS_BY_COUNTRY,
  ID_NUMBER_KEYBOARD,
  ID_TYPES_LIST,
  initialValues,
  OFFSET_KEYBOARD,
  validationSchema,
} from './rules';
import { strings } from './strings';

const {
  NAME,
  IDENTIFICATION_TYPE,
  IDENTIFICATION_NUMBER,
  PHONE,
  FAX_NUMBER,
  TRADE_NAME,
  EMAIL,
  TEXT_ADDRESS,
  CITY,
  POSTCODE,
  ACTIVE,
} = ELECTRONIC_BILL_FIELDS;

const BillField = (props: ComponentProps<typeof TextField>) => (
  <TextField underline autoCapitalize="none" returnKeyType="next" {...props} />
);

const labelOf = (type: CompanyValues['identificationType']) => (typeof type === 'string' ? type : type.title);

interface Props {
  /** The company to change; absent for a new one. */
  company?: Company;
  /** Whether this order's bill is made out to a new company. */
  isForBill?: boolean;
}

/** The form for a company's bill data. When they are saved, it returns to the screen or sheet before. */
export const CompanyForm = ({ company, isForBill }: Props) => {
  const dispatch = useAppDispatch();
  const form = useSchemaForm<CompanyValues>(validationSchema, company ?? initialValues);
  const [showTypes, setShowTypes] = useState(false);
  const { isRunning: isSaving, run: save } = useSingleRun();
  const { isRunning: isDeleting, run: remove } = useSingleRun();

  const submit = form.handleSubmit(values =>
    save(async () => {
      if (company) await dispatch(authActions.editCompany({ ...values, id: company.id }));
      else await dispatch(authActions.createCompany(values, { isForBill }));
    }),
  );

  return (
    <FormProvider {...form}>
      <KeyboardAwareScrollView
        bounces={false}
        keyboardShouldPersistTaps="handled"
        keyboardOffset={OFFSET_KEYBOARD}
        style={styles.screen}
        contentContainerStyle={styles.content}
      >
        <CountryFieldFilter fields={FIELDS_BY_COUNTRY}>
          <BillField name={NAME} title={strings.NAME()} />
          <Controller
            name={IDENTIFICATION_TYPE}
            render={({ field, fieldState }) => (
              <CustomDropdown
                title={strings.IDENTIFICATION_TYPE()}
                placeholder={strings.IDENTIFICATION_TYPE()}
                selected={labelOf(field.value)}
                items={ID_TYPES_LIST}
                showList={showTypes}
                invalid={fieldState.invalid}
                error={fieldState.error?.message}
                onPress={() => setShowTypes(!showTypes)}
                onChange={field.onChange}
                onOptionPress={() => setShowTypes(false)}
              />
            )}
          />
          <BillField
            name={IDENTIFICATION_NUMBER}
            title={strings.IDENTIFICATION_NUMBER()}
            keyboardType={ID_NUMBER_KEYBOARD}
          />
          <BillField name={PHONE} title={strings.PHONE()} keyboardType="phone-pad" />
          <BillField name={FAX_NUMBER} title={strings.FAX_NUMBER()} keyboardType="phone-pad" />
          <BillField name={TRADE_NAME} title={strings.TRADE_NAME()} />
          <BillField name={EMAIL} title={strings.EMAIL()} />
          <BillField name={TEXT_ADDRESS} title={strings.TEXT_ADDRESS()} />
          <BillField name={CITY} title={strings.CITY()} />
          <BillField
            name={POSTCODE}
            title={strings.POSTCODE()}
            keyboardType="phone-pad"
            returnKeyType="done"
          />
          <SwitchField name={ACTIVE} title={strings.ACTIVE()} disabled={company?.active === true} />
        </CountryFieldFilter>
        <DesignSystemButton
          large
          primary
          title={strings.SAVE()}
          loading={isSaving}
          disabled={isDeleting}
          onPress={submit}
        />
        {company && (
          <DesignSystemButton
            large
            secondary
            title={strings.DELETE_COMPANY()}
            loading={isDeleting}
            disabled={isSaving}
            onPress={() => remove(() => dispatch(authActions.deleteCompany(company.id)))}
          />
        )}
      </KeyboardAwareScrollView>
    </FormProvider>
  );
};

export const CompanyFormScreen = ({ navigation }: ScreenProps<'CompanyForm'>) => (
  <CompanyForm company={navigation.getParam('company')} />
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { gap: 12, padding: margins.form },
});
