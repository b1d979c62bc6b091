import { colors } from '@theme/colors';
import { StyleSheet } from 'react-native';

/** The frame for notes about the selected payment method. */
export const { noteFrame } = StyleSheet.create({
  noteFrame: {
    marginTop: 12,
    padding: 10,
    borderWidth: 1,
    borderColor: colors.goldenrod,
    borderRadius: 4,
  },
});
