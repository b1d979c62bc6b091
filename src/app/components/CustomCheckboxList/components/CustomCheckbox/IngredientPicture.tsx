/*
 * Draws an ingredient's picture as a square of the given size, with a placeholder image until the
 * source is there.
 */
import { pictures } from '@assets';
import { PictureView, type SourceModel } from '@components/PictureView';

interface Props {
  source: SourceModel;
  size: number;
}

export const IngredientPicture = ({ source, size }: Props) => (
  <PictureView
    source={source}
    placeholder={pictures.ic_image}
    placeholderContentFit="contain"
    style={{ width: size, height: size }}
  />
);
