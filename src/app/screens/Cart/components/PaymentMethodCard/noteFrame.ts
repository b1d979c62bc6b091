import { colors } from '@theme/colors';
import { StyleSheet } from 'react-native';

/** What there is to say about the chosen method stands in it. */
export const { noteFrame } = StyleSheet.create({
  noteFrame: {
    marginTop: 12,
    padding: 10,
    borderWidth: 1,
    borderColor: colors.goldenrod,
    borderRadius: 4,
  },
});
