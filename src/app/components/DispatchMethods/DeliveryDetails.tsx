import { pictures } from '@assets';
import { CustomTextInput } from '@components/CustomTextInput';
import { DesignSystemText } from '@components/DesignSystemText';
import { DispatchNoteField } from '@components/DispatchNoteField';
import { isDispatchNotesRequired } from '@constants/delivery';
import { APARTMENT_LENGTH } from '@constants/validation';
import type { AddressDetails } from '@services/models/address';
import { strings } from '@translations/stores';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props {
  details: AddressDetails;
  onChange: (details: AddressDetails) => void;
}

export const DeliveryDetails = ({ details, onChange }: Props) => {
  const [hasTyped, setHasTyped] = useState(false);
  const lacksNote = isDispatchNotesRequired && hasTyped && details.dispatchNote.trim() === '';
  return (
    <View style={styles.form}>
      <DesignSystemText xsBodyBold>{strings.DELIVERY_DATA()}</DesignSystemText>
      <CustomTextInput
        value={details.apartmentDetails}
        onChange={apartmentDetails => onChange({ ...details, apartmentDetails })}
        placeholder={strings.APARTMENT_DETAIL_PLACEHOLDER()}
        labelIcon={pictures.ic_apt}
        deactivateIconColor
        underline
        maxLength={APARTMENT_LENGTH}
        avalaibleCharacters
        style={styles.field}
      />
      <DispatchNoteField
        value={details.dispatchNote}
        onChange={dispatchNote => {
          setHasTyped(true);
          onChange({ ...details, dispatchNote });
        }}
        placeholder={strings.DISPATCH_NOTE_PLACEHOLDER()}
        invalid={lacksNote}
        error={strings.REQUIRED_VALUE()}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  form: { marginTop: 8 },
  field: { marginBottom: 8 },
});
