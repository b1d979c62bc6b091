import { pictures } from '@assets';
import { CustomTextInput } from '@components/CustomTextInput';
import { DISPATCH_NOTES_MAX_LENGTH } from '@constants/validation';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

/** What the courier should know, over as many lines as it takes. */
export const DispatchNoteField = (props: ComponentProps<typeof CustomTextInput>) => (
  <CustomTextInput
    labelIcon={pictures.ic_note}
    deactivateIconColor
    underline
    maxLength={DISPATCH_NOTES_MAX_LENGTH}
    avalaibleCharacters
    multiline
    multilineContainerStyle={styles.row}
    labelIconStyles={styles.icon}
    textStyles={[styles.text, growing]}
    {...props}
  />
);

/** Phones let a field grow with its text by themselves, browsers when told to. */
const growing: object = { fieldSizing: 'content' };

/** Two lines. */
const NOTE_HEIGHT = 48;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', marginBottom: 8, paddingTop: 8 },
  icon: { marginTop: 2 },
  text: { minHeight: NOTE_HEIGHT, textAlignVertical: 'top' },
});
