/*
 * Shows the address form and saves its result. The state lives in useAddressForm, which turns the
 * picked place, the details and the kind into values once they are complete; the fields here
 * report their changes to it. The same values decide whether the button works and what is
 * dispatched, so an incomplete form can't be submitted. A saved address in the navigation's
 * parameter makes the form change that address instead of creating one.
 */
import { pictures } from '@assets';
import { AddressAutocomplete } from '@components/AddressAutocomplete';
import { BaseForm } from '@components/BaseForm';
import { CustomCheckboxList } from '@components/CustomCheckboxList';
import { CustomText } from '@components/CustomText';
import { CustomTextInput } from '@components/CustomTextInput';
import { DispatchNoteField } from '@components/DispatchNoteField';
import { APARTMENT_LENGTH } from '@constants/validation';
import { authActions } from '@state/auth/actions';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import type { ScreenProps } from '@state/nav/handle';
import { margins } from '@theme/margins';
import { StyleSheet } from 'react-native';
import { addressKinds, getAddressKindByOption } from './addressKinds';
import { strings } from './strings';
import { useAddressForm } from './useAddressForm';

/** The form for saving a new address or changing one. */
export const HandleAddress = ({ navigation }: ScreenProps<'HandleAddress'>) => {
  const dispatch = useAppDispatch();
  const saved = navigation.getParam('address');
  // Kinds that can still be given to an address. The kind of the address being changed is added to
  // them below, or its own choice wouldn't be among the enabled ones.
  const freeKinds = useAppSelector(({ auth }) => auth.enabledAddressKinds);
  const isSaving = useAppSelector(({ auth }) => auth.currentUserLoading);
  // The saved address only sets the form's first state; the form doesn't follow later changes to
  // it.
  const form = useAddressForm(saved);
  const { values, details, setDetails } = form;

  const save = () => {
    // Nothing is sent while something is missing, or when a saved address is unchanged.
    if (!values) return undefined;
    // The values carry no id, so an update takes it from the saved address.
    return dispatch(
      saved ? authActions.updateAddress({ ...values, id: saved.id }) : authActions.createAddress(values),
    );
  };

  // setDetails replaces the whole object, so each field passes a copy of all the details with its
  // own one changed. If no kind is chosen, the form gets undefined as its kind, which disables the
  // button.
  return (
    <BaseForm
      scrollable
      keyboardShouldPersistTaps="handled"
      showButton
      primaryBtn
      buttonTitle={strings.SAVE()}
      buttonDisabled={!values}
      loading={isSaving}
      onSubmit={save}
      style={styles.form}
      customStyle={styles.content}
    >
      <AddressAutocomplete
        value={form.input}
        picked={form.picked}
        error={form.lacksNumber ? strings.MISSING_STREET_NUMBER_MSG() : undefined}
        onChangeText={form.type}
        onPick={form.pick}
        placeholder={strings.ADDRESS()}
        deactivateColor
      >
        <CustomTextInput
          value={details.apartmentDetails}
          onChange={apartmentDetails => setDetails({ ...details, apartmentDetails })}
          placeholder={strings.APARTMENT_DETAILS()}
          labelIcon={pictures.ic_dpt}
          deactivateIconColor
          underline
          autoCapitalize="none"
          returnKeyType="next"
          maxLength={APARTMENT_LENGTH}
          avalaibleCharacters
        />
        <DispatchNoteField
          value={details.dispatchNote}
          onChange={dispatchNote => setDetails({ ...details, dispatchNote })}
          placeholder={strings.DISPATCH_NOTES()}
          autoCapitalize="none"
        />
        <CustomText primary center style={styles.caption}>
          {strings.ADDRESS_KIND()}
        </CustomText>
        <CustomCheckboxList
          items={addressKinds}
          enabledItems={saved ? [...freeKinds, saved.kind] : freeKinds}
          defaultValue={getAddressKindByOption(saved?.kind)}
          onChange={(_, [chosen]) => form.setKind(chosen?.option)}
          itemListStyle={styles.kinds}
          checkboxContainerStyle={styles.kind}
          checkboxTextProps={{ secondary: true }}
        />
      </AddressAutocomplete>
    </BaseForm>
  );
};

const styles = StyleSheet.create({
  form: { padding: margins.form },
  content: { flexGrow: 1 },
  caption: { marginVertical: 16 },
  kinds: { justifyContent: 'space-between' },
  kind: { width: '45%' },
});
