import { pictures } from '@assets';
import { CustomTextInput } from '@components/CustomTextInput';
import { DesignSystemText } from '@components/DesignSystemText';
import { apartmentDetailsMaxLength, isDispatchNotesRequired } from '@constants/delivery';
import { DISPATCH_NOTES_MAX_LENGTH } from '@constants/validation';
import { strings } from '@translations/stores';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** How the courier finds the door. */
export interface Details {
  apartmentDetails: string;
  dispatchNote: string;
}

interface Props {
  details: Details;
  onChange: (details: Details) => void;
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
        maxLength={apartmentDetailsMaxLength}
        style={styles.field}
      />
      <CustomTextInput
        value={details.dispatchNote}
        onChange={dispatchNote => {
          setHasTyped(true);
          onChange({ ...details, dispatchNote });
        }}
        placeholder={strings.DISPATCH_NOTE_PLACEHOLDER()}
        labelIcon={pictures.ic_note}
        deactivateIconColor
        underline
        invalid={lacksNote}
        error={strings.REQUIRED_VALUE()}
        maxLength={DISPATCH_NOTES_MAX_LENGTH}
        avalaibleCharacters
        multiline
        multilineContainerStyle={styles.note}
        labelIconStyles={styles.noteIcon}
        textStyles={styles.noteText}
      />
    </View>
  );
};

/** Two lines. */
const NOTE_HEIGHT = 48;

const styles = StyleSheet.create({
  form: { marginTop: 8 },
  field: { marginBottom: 8 },
  note: { flexDirection: 'row', alignItems: 'flex-start', marginBottom: 8, paddingTop: 8 },
  noteIcon: { marginTop: 2 },
  noteText: { minHeight: NOTE_HEIGHT, textAlignVertical: 'top' },
});
