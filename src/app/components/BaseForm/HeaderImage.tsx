/*
 * Draws a picture across the top of its parent and lays a gradient over it, so that its lower edge
 * blends into the background. The area is positioned absolutely, so it takes no room and the
 * form's content lies over it.
 */
import { LinearGradient } from '@components/LinearGradient';
import { type ImageSource, withImageSource } from '@components/LoadableImage';
import { changeColorOpacity, colors } from '@theme/colors';
import { scale } from '@theme/scaling';
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

export interface HeaderImageProps {
  source?: ImageSource;
  /** The colour into which the picture fades. */
  backgroundColor?: string;
  gradient?: boolean;
}

const FadedImage = ({ source, backgroundColor = colors.wildSand, gradient = true }: HeaderImageProps) => {
  // An object without a `uri` has nothing to load, so neither the picture nor its gradient is
  // drawn. A source that isn't an object, such as a bundled picture's number, passes.
  const isEmpty = source === undefined || (typeof source === 'object' && !source.uri);
  if (isEmpty) return null;
  return (
    <View style={styles.area}>
      <Image source={source} accessibilityLabel="" style={StyleSheet.absoluteFill} />
      {gradient && (
        <LinearGradient
          colors={[changeColorOpacity(backgroundColor), backgroundColor]}
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  );
};

/** The picture behind the top of a form. */
export const HeaderImage = withImageSource(FadedImage);

const styles = StyleSheet.create({
  area: { position: 'absolute', top: 0, width: '100%', height: scale(250) },
});
