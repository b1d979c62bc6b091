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
  onDelete: () => void;
  /** Called when the button is reached by keyboard, also while its row still covers it. */
  onFocus: () => void;
  /** How far the row has opened, from 0 to 1. */
  progress: SharedValue<number>;
  dragX: SharedValue<number>;
}

export const DeleteButton = ({ onDelete, onFocus, progress, dragX }: Props) => {
  const place = useAnimatedStyle(() => ({ transform: [{ translateX: leftTranslateX(progress.value) }] }));
  const size = useAnimatedStyle(() => ({ transform: [{ scale: leftScale(dragX.value) }] }));
  return (
    <Touchable
      onPress={onDelete}
      onFocus={onFocus}
      activeOpacity={activeOpacities.DEFAULT}
      accessibilityLabel={strings.DELETE_ITEM()}
      style={styles.button}
    >
      <Animated.View style={[styles.content, place]}>
        <Animated.View style={size}>
          <PictureView source={pictures.ic_delete_bin} style={styles.icon} />
        </Animated.View>
      </Animated.View>
    </Touchable>
  );
};

const styles = StyleSheet.create({
  button: { width: WIDTH_DELETE_BUTTON, backgroundColor: colors.red },
  content: { height: '100%', alignItems: 'center', justifyContent: 'center' },
  icon: { width: 24, height: 24 },
});
