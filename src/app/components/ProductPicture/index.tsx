import { LoadableImage } from '@components/LoadableImage';
import { sizeImage } from '@constants/products';
import type { Picture } from '@services/models/picture';
import type { StyleProp, ViewStyle } from 'react-native';

interface Props {
  pictures: readonly Picture[] | null | undefined;
  size?: (typeof sizeImage)[keyof typeof sizeImage];
  style?: StyleProp<ViewStyle>;
}

/** What something that is sold looks like. Its name stands beside it, so that it needs none of its own. */
export const ProductPicture = ({ pictures, size = sizeImage.MEDIUM, style }: Props) => (
  <LoadableImage
    pictures={pictures}
    thumbnail
    sizeImage={size}
    contentFit="cover"
    accessibilityLabel=""
    style={style}
  />
);
