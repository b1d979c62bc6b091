import type { RemotePicture } from '@components/PictureView';
import { imageCategories } from '@constants/products';
import { thumbnailOf } from '@services/menu/productImages';
import type { Picture } from '@services/models/picture';

export interface ImageSourceProps {
  /** A direct address; it wins over `pictures`. */
  uri?: string | null;
  /** The pictures of a backend's record. */
  pictures?: readonly Picture[] | null;
  /** Choose the picture that is cut as an icon. */
  icon?: boolean;
  /** Choose the picture of a pizza that can be changed. */
  editable?: boolean;
  /** Take the chosen picture's thumbnail of size `sizeImage`. */
  thumbnail?: boolean;
  sizeImage?: string;
  priority?: RemotePicture['priority'];
  /** Shown when there are no pictures. */
  defaultImage?: ImageSource;
}

/** A picture to fetch, whose address may be missing, or one of the app's own. */
export type ImageSource = Partial<RemotePicture> | number;

const { ICON, PIZZA_EDIT, PHOTO } = imageCategories;

const categoryOf = ({ icon, editable }: ImageSourceProps) => {
  if (icon) return ICON;
  return editable ? PIZZA_EDIT : PHOTO;
};

/** Which picture a view shows; undefined while there is nothing to choose from. */
export const resolveSource = (props: ImageSourceProps): ImageSource | undefined => {
  const { uri, pictures, thumbnail, sizeImage = '', priority = 'high', defaultImage } = props;
  if (uri) return { uri, priority };
  if (!pictures?.length) return defaultImage;
  const category = categoryOf(props);
  const picture = pictures.find(each => each.category === category) ?? pictures.find(each => !each.category);
  if (!picture) return { priority };
  return { uri: (thumbnail && thumbnailOf(picture, sizeImage)) || picture.url, priority };
};
