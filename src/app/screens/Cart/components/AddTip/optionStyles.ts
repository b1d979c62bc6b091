import { colors } from '@theme/colors';
import { scale } from '@theme/scaling';
import { shadows } from '@theme/shadows';
import { StyleSheet } from 'react-native';

/** Puts each word on a line of its own, so that all options fit into one row. */
export const inLines = (text: string) => text.replaceAll(' ', '\n');

/** The styles that all options share. */
export const optionStyles = StyleSheet.create({
  option: {
    flexGrow: 1,
    minWidth: scale(50),
    minHeight: 54,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderWidth: 1,
    borderColor: colors.silver,
    borderRadius: 6,
    backgroundColor: colors.white,
  },
  selected: { borderColor: colors.seaGreen, ...shadows.menuShadow },
  selectedText: { color: colors.seaGreen },
  amount: { fontSize: 13, lineHeight: 18 },
  words: { fontSize: 13, lineHeight: 18, textAlign: 'center' },
});
