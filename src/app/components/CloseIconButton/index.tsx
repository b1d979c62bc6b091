/*
 * Draws a cross in a raised white button, optionally with a word beside it. The accessible label
 * is the text for closing in both cases, so the visible word doesn't change what a screen reader
 * announces.
 */
import { Icon } from '@components/Icon';
import { Touchable } from '@components/Touchable';
import { colors } from '@theme/colors';
import { shadows } from '@theme/shadows';
import { strings } from '@translations/accessibility';
import { StyleSheet, Text } from 'react-native';

interface Props {
  /** Whether to show the word "back" beside the cross. */
  labelVisible: boolean;
  onClose: () => void;
}

/** The close button of screens that cover others. */
export const CloseIconButton = ({ labelVisible, onClose }: Props) => (
  <Touchable aria-label={strings.CLOSE()} onPress={onClose} hitSlop={12} style={styles.button}>
    <Icon name="close" size={16} color={colors.grey500} />
    {labelVisible && <Text>{strings.BACK()}</Text>}
  </Touchable>
);

/**
 * The radius is half the height of 32, and the minimum width equals that height. The cross alone
 * therefore sits in a circle, which the word stretches into a pill.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minWidth: 32,
    height: 32,
    marginHorizontal: 16,
    borderRadius: 16,
    backgroundColor: colors.white,
    ...shadows.buttonShadow,
  },
});
