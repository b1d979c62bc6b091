import { pictures } from '@assets';
import { PictureView } from '@components/PictureView';
import { Spinner } from '@components/Spinner';
import { useAppSelector } from '@state/hooks';
import { shouldShowRebranding } from '@state/settings/switches';
import { colors } from '@theme/colors';
import { Image, type ImageProps } from 'expo-image';
import { createContext, useContext, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ImageSource } from './resolveSource';
import { withImageSource } from './withImageSource';

export type { ImageSource, ImageSourceProps } from './resolveSource';
export { withImageSource } from './withImageSource';

interface Props extends Omit<ImageProps, 'source' | 'style' | 'onError' | 'onLoadEnd' | 'priority'> {
  source?: ImageSource;
  /** The style of the picture's area. */
  style?: StyleProp<ViewStyle>;
}

const CoveredImage = ({ source, style, ...imageProps }: Props) => {
  const [isLoading, setIsLoading] = useState(true);
  const [hasFailed, setHasFailed] = useState(false);
  const hasAddress = typeof source === 'object' && Boolean(source.uri);
  const placeholder = useAppSelector(shouldShowRebranding)
    ? pictures.new_img_pizzabox_placeholder
    : pictures.img_pizzabox_placeholder;

  return (
    <View style={[styles.area, style]}>
      <Image
        {...imageProps}
        source={source}
        priority={hasAddress ? source.priority : undefined}
        onError={() => setHasFailed(true)}
        onLoadEnd={() => setIsLoading(false)}
        style={StyleSheet.absoluteFill}
      />
      {(isLoading || hasFailed) && (
        <View style={[StyleSheet.absoluteFill, styles.placeholder]}>
          <PictureView source={placeholder} style={styles.box} />
          {isLoading && hasAddress && (
            <Spinner size="small" color={colors.boulder} style={StyleSheet.absoluteFill} />
          )}
        </View>
      )}
    </View>
  );
};

/**
 * Whether the elements inside may soon be visible. Others load no pictures, because those of a long list would fill a
 * phone's memory.
 */
export const NearScreen = createContext(true);

/** A picture from the backend. A pizza box replaces it until it has loaded, or if it can't be loaded. */
export const LoadableImage = withImageSource((props: Props) =>
  useContext(NearScreen) ? <CoveredImage {...props} /> : <View style={[styles.placeholder, props.style]} />,
);

/** Browsers also animate invisible spinners, which makes a long list slow. */
const stillOutOfSight = { contentVisibility: 'auto' };

const styles = StyleSheet.create({
  area: { overflow: 'hidden' },
  placeholder: {
    ...stillOutOfSight,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.separator,
  },
  box: { position: 'absolute', top: 20, right: 20, bottom: 20, left: 20 },
});
