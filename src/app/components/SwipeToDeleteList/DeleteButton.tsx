import { pictures } from '@assets';
import { activeOpacities } from '@components/CustomButton';
import { PictureView } from '@components/PictureView';
import { Touchable } from '@components/Touchable';
import { colors } from '@theme/colors';
import { strings } from '@translations/accessibility';
import { Animated, StyleSheet } from 'react-native';
import { WIDTH_DELETE_BUTTON } from './dragging';

interface Props {
  /** The name of the item that is deleted. */
  name: string;
  onDelete: () => void;
  /** Called when the button is reached by keyboard, also while its row still covers it. */
  onFocus: () => void;
  onBlur: () => void;
  /** How far the row has slid: from 0, where it covers the button, to the button's width below that. */
  dragX: Animated.Value;
}

export const DeleteButton = ({ name, onDelete, onFocus, onBlur, dragX }: Props) => {
  const way = { inputRange: [-WIDTH_DELETE_BUTTON, 0], extrapolate: 'clamp' as const };
  const icon = {
    transform: [
      { translateX: dragX.interpolate({ ...way, outputRange: [0, WIDTH_DELETE_BUTTON] }) },
      { scale: dragX.interpolate({ ...way, outputRange: [1, 0] }) },
    ],
  };
  // Hidden behind a closed row, because its red would show at the row's edges.
  const opacity = dragX.interpolate({ inputRange: [-1, 0], outputRange: [1, 0], extrapolate: 'clamp' });
  return (
    <Touchable
      onPress={onDelete}
      // Otherwise the reader of an iPhone presses the row that covers the button.
      onAccessibilityTap={onDelete}
      onFocus={onFocus}
      onBlur={onBlur}
      activeOpacity={activeOpacities.DEFAULT}
      aria-label={`${strings.DELETE_ITEM()} ${name}`}
      style={styles.button}
    >
      <Animated.View style={[styles.content, { opacity }]}>
        <Animated.View style={icon}>
          <PictureView source={pictures.ic_delete_bin} style={styles.icon} />
        </Animated.View>
      </Animated.View>
    </Touchable>
  );
};

const styles = StyleSheet.create({
  button: { position: 'absolute', top: 0, bottom: 0, right: 0, width: WIDTH_DELETE_BUTTON },
  content: {
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: colors.red,
  },
  icon: { width: 24, height: 24 },
});
