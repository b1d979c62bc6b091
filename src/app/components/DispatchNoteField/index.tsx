import { pictures } from '@assets';
import { CustomTextInput } from '@components/CustomTextInput';
import { DISPATCH_NOTES_MAX_LENGTH } from '@constants/validation';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

/** The field for a note to the courier, which grows with its text. */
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

/** Makes the field grow with its text in browsers. On phones it does so by itself. */
const growing: object = { fieldSizing: 'content' };

/** The height of two lines. */
const NOTE_HEIGHT = 48;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', marginBottom: 8, paddingTop: 8 },
  icon: { marginTop: 2 },
  text: { minHeight: NOTE_HEIGHT, textAlignVertical: 'top' },
});
