import { colors } from '@theme/colors';
import { scale } from '@theme/scaling';
import { shadows } from '@theme/shadows';
import { StyleSheet } from 'react-native';

/** A word a line, so that all options fit beside each other. */
export const inLines = (text: string) => text.replaceAll(' ', '\n');

/** The look that all options share. */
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
