import type { RemotePicture } from '@components/PictureView';
import { imageCategories } from '@constants/products';
import { thumbnailOf } from '@services/menu/productImages';
import type { Picture } from '@services/models/picture';

export interface ImageSourceProps {
  /** A picture's address, which takes precedence over `pictures`. */
  uri?: string | null;
  /** The pictures of a record from the backend. */
  pictures?: readonly Picture[] | null;
  /** Whether to use the picture that was cropped as an icon. */
  icon?: boolean;
  /** Whether to use the picture for a pizza that can be customised. */
  editable?: boolean;
  /** Whether to use the thumbnail of the size `sizeImage`. */
  thumbnail?: boolean;
  sizeImage?: string;
  priority?: RemotePicture['priority'];
  /** The picture to show if there are no others. */
  defaultImage?: ImageSource;
}

/** A picture from the backend, whose address may be missing, or from the app's own files. */
export type ImageSource = Partial<RemotePicture> | number;

const { ICON, PIZZA_EDIT, PHOTO } = imageCategories;

const categoryOf = ({ icon, editable }: ImageSourceProps) => {
  if (icon) return ICON;
  return editable ? PIZZA_EDIT : PHOTO;
};

/** Selects the picture to show; undefined if there is none. */
export const resolveSource = (props: ImageSourceProps): ImageSource | undefined => {
  const { uri, pictures, thumbnail, sizeImage = '', priority = 'high', defaultImage } = props;
  if (uri) return { uri, priority };
  if (!pictures?.length) return defaultImage;
  const category = categoryOf(props);
  const picture = pictures.find(each => each.category === category) ?? pictures.find(each => !each.category);
  if (!picture) return { priority };
  return { uri: (thumbnail && thumbnailOf(picture, sizeImage)) || picture.url, priority };
};
