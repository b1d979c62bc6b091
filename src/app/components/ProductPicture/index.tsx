import { LoadableImage } from '@components/LoadableImage';
import { sizeImage } from '@constants/products';
import type { Picture } from '@services/models/picture';
import type { StyleProp, ViewStyle } from 'react-native';

interface Props {
  pictures: readonly Picture[] | null | undefined;
  size?: (typeof sizeImage)[keyof typeof sizeImage];
  blurRadius?: number;
  style?: StyleProp<ViewStyle>;
}

/** A product's picture. It has no label, because the name is beside it. */
export const ProductPicture = ({ size = sizeImage.MEDIUM, ...props }: Props) => (
  <LoadableImage {...props} thumbnail sizeImage={size} contentFit="cover" accessibilityLabel="" />
);
