import { Image, type ImageProps, type ImageStyle } from 'expo-image';
import { isValidElement, type ReactElement } from 'react';
import { type StyleProp, StyleSheet } from 'react-native';

export interface RemotePicture {
  uri: string;
  priority?: 'low' | 'normal' | 'high';
}

/** A picture given by property: one to fetch, one of the app's own, or an element that draws itself. */
export type SourceModel = RemotePicture | number | ReactElement;

interface Props extends Omit<ImageProps, 'source' | 'style'> {
  source: SourceModel;
  /** May hold a `tintColor`. */
  style?: StyleProp<ImageStyle>;
}

/** Draws a picture, scaled to fit whole. Without a label screen readers pass over it. */
export const PictureView = ({ source, style, accessibilityLabel = '', ...props }: Props) => {
  if (isValidElement(source)) return source;
  const { tintColor, ...look }: ImageStyle = StyleSheet.flatten(style) ?? {};
  return (
    <Image
      contentFit="contain"
      tintColor={typeof tintColor === 'string' ? tintColor : undefined}
      accessible={accessibilityLabel !== ''}
      accessibilityLabel={accessibilityLabel}
      {...props}
      source={source as RemotePicture | number}
      style={look}
    />
  );
};
