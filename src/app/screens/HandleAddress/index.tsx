import { pictures } from '@assets';
import { AddressAutocomplete } from '@components/AddressAutocomplete';
import { addressTypeIcon } from '@components/Addresses/kinds';
import { BaseForm } from '@components/BaseForm';
import { CustomCheckboxList } from '@components/CustomCheckboxList';
import { CustomText } from '@components/CustomText';
import { CustomTextInput } from '@components/CustomTextInput';
import { DispatchNoteField } from '@components/DispatchNoteField';
import { sides } from '@constants/products';
import type { AddressKind } from '@services/models/address';
import { authActions } from '@state/auth/actions';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import type { ScreenProps } from '@state/nav/handle';
import { StyleSheet } from 'react-native';
import { strings } from './strings';
import { useAddressForm } from './useAddressForm';

interface KindOption {
  id: number;
  option: AddressKind;
  name: string;
  icon: number;
}

const kinds: readonly KindOption[] = [
  { id: 1, option: 'home', name: strings.HOME(), icon: addressTypeIcon('home') },
  { id: 2, option: 'work', name: strings.WORK(), icon: addressTypeIcon('work') },
  { id: 3, option: 'couple', name: strings.COUPLE(), icon: addressTypeIcon('couple') },
  { id: 4, option: 'other', name: strings.OTHER(), icon: addressTypeIcon('other') },
];

const APARTMENT_LENGTH = 100;

/** Where a customer saves a new address, or changes one. */
export const HandleAddress = ({ navigation }: ScreenProps<'HandleAddress'>) => {
  const dispatch = useAppDispatch();
  const saved = navigation.getParam('address');
  const freeKinds = useAppSelector(({ auth }) => auth.enabledAddressKinds);
  const isSaving = useAppSelector(({ auth }) => auth.currentUserLoading);
  const form = useAddressForm(saved);
  const { values } = form;

  const save = () => {
    if (!values) return undefined;
    return dispatch(
      saved ? authActions.updateAddress({ ...values, id: saved.id }) : authActions.createAddress(values),
    );
  };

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
      customStyle={styles.content}
    >
      <AddressAutocomplete
        value={form.input}
        onChangeText={form.setInput}
        onPick={form.pick}
        placeholder={strings.ADDRESS()}
        deactivateColor
      >
        <CustomText error textProps={{ 'aria-live': 'polite' }}>
          {form.lacksNumber ? strings.MISSING_STREET_NUMBER_MSG() : ''}
        </CustomText>
        <CustomTextInput
          value={form.apartmentDetails}
          onChange={form.setApartmentDetails}
          placeholder={strings.APARTMENT_DETAILS()}
          labelIcon={pictures.ic_dpt}
          deactivateIconColor
          underline
          autoCapitalize="none"
          returnKeyType="next"
          maxLength={APARTMENT_LENGTH}
        />
        <DispatchNoteField
          value={form.dispatchNote}
          onChange={form.setDispatchNote}
          placeholder={strings.DISPATCH_NOTES()}
          autoCapitalize="none"
        />
        <CustomText primary center style={styles.caption}>
          {strings.ADDRESS_KIND()}
        </CustomText>
        <CustomCheckboxList
          items={kinds}
          enabledItems={saved ? [...freeKinds, saved.kind] : freeKinds}
          selected={kinds
            .filter(({ option }) => option === form.kind)
            .map(kind => ({ ...kind, side: sides.ALL, quantity: 1 }))}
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
  content: { flexGrow: 1 },
  caption: { marginVertical: 16 },
  kinds: { justifyContent: 'space-between' },
  kind: { width: '47%' },
});
