import { Image, type ImageProps, type ImageStyle } from 'expo-image';
import { isValidElement, type ReactElement } from 'react';
import { type StyleProp, StyleSheet } from 'react-native';

export interface RemotePicture {
  uri: string;
  priority?: 'low' | 'normal' | 'high';
}

/** A picture as a property: from an address, from the app's own files, or an element. */
export type SourceModel = RemotePicture | number | ReactElement;

interface Props extends Omit<ImageProps, 'source' | 'style'> {
  source: SourceModel;
  /** May hold a `tintColor`. */
  style?: StyleProp<ImageStyle>;
}

/** Shows a picture at full size within its area. Screen readers skip it if it has no label. */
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
