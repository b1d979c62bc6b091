import { pictures } from '@assets';
import { activeOpacities } from '@components/CustomButton';
import { PictureView } from '@components/PictureView';
import { Touchable } from '@components/Touchable';
import { colors } from '@theme/colors';
import { strings } from '@translations/accessibility';
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { leftScale, leftTranslateX, WIDTH_DELETE_BUTTON } from './dragging';

interface Props {
  /** Of what is deleted. */
  name: string;
  onDelete: () => void;
  /** Called when the button is reached by keyboard, also while its row still covers it. */
  onFocus: () => void;
  onBlur: () => void;
  dragX: SharedValue<number>;
}

export const DeleteButton = ({ name, onDelete, onFocus, onBlur, dragX }: Props) => {
  const content = useAnimatedStyle(() => ({
    // Nothing red at the edges of a closed row.
    backgroundColor: dragX.value < 0 ? colors.red : 'transparent',
  }));
  const icon = useAnimatedStyle(() => ({
    transform: [
      { translateX: leftTranslateX(-dragX.value / WIDTH_DELETE_BUTTON) },
      { scale: leftScale(dragX.value) },
    ],
  }));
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
      <Animated.View style={[styles.content, content]}>
        <Animated.View style={icon}>
          <PictureView source={pictures.ic_delete_bin} style={styles.icon} />
        </Animated.View>
      </Animated.View>
    </Touchable>
  );
};

const styles = StyleSheet.create({
  button: { position: 'absolute', top: 0, bottom: 0, right: 0, width: WIDTH_DELETE_BUTTON },
  content: { height: '100%', alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  icon: { width: 24, height: 24 },
});
