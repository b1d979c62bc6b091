/*
 * Shows a picture with a label near its lower edge, the whole of which can be pressed. The caller
 * gives the width and decides what a press does; the height follows from the width.
 */
import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { PictureView } from '@components/PictureView';
import { Touchable } from '@components/Touchable';
import { colors } from '@theme/colors';
import { StyleSheet, View } from 'react-native';
import { strings } from '../strings';

/**
 * The picture is half as high as it is wide, so a width of 360 gives a height of 180.
 */
interface Props {
  width: number;
  onPress: () => void;
}

/** A banner that opens the quick order. */
export const QuickOrderBanner = ({ width, onPress }: Props) => (
  <Touchable aria-label={strings.QUICK_ORDER()} onPress={onPress}>
    <PictureView
      source={pictures.placeholder_banner_quickorder}
      contentFit="cover"
      style={[styles.picture, { width, height: width / 2 }]}
    />
    <View style={styles.button}>
      <CustomText primaryButton>{strings.QUICK_ORDER()}</CustomText>
    </View>
  </Touchable>
);

/**
 * The label is positioned absolutely, so it lies over the picture and adds no height.
 */
const styles = StyleSheet.create({
  picture: { borderRadius: 6 },
  button: {
    position: 'absolute',
    bottom: 10,
    alignSelf: 'center',
    paddingVertical: 2,
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor: colors.oceanGreenDark,
  },
});
