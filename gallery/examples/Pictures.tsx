import { LoadableImage } from '@components/LoadableImage';
import { PictureView } from '@components/PictureView';
import { categoriesOrder, productCategories } from '@constants/products';
import { View } from 'react-native';
import { getCategoryImage } from '../../src/app/unused/getCategoryImage';

const size = { width: 160, height: 120, borderRadius: 10 };
const drawing =
  'data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 4 3"><path fill="tomato" d="M0 0h4v3H0z"/></svg>';

const Sections = () => (
  <View style={{ flexDirection: 'row', gap: 12 }}>
    {[productCategories.OFFERS, ...categoriesOrder].map(category => (
      <PictureView key={category} source={getCategoryImage(category)} style={{ width: 32, height: 32 }} />
    ))}
  </View>
);

export const examples = {
  Loaded: () => <LoadableImage uri={drawing} style={size} />,
  'Can’t be had': () => <LoadableImage uri="http://localhost:9/pizza.png" style={size} />,
  'No picture of its kind': () => <LoadableImage pictures={[]} style={size} />,
  'The sections of the menu': Sections,
};
