import { LoadableImage } from '@components/LoadableImage';
import { Separator } from '@components/Separator';
import { getProductImage } from '@services/menu/productImages';
import type { MenuEntry } from '@services/models/menu';
import type { Composition } from '@services/pizza/composition';
import { verticalScale } from '@theme/scaling';
import { StyleSheet, View } from 'react-native';
import { IngredientCounter } from './IngredientCounter';
import { LevelDiscount } from './LevelDiscount';

interface Props {
  entry: MenuEntry;
  composition: Composition;
}

/** The top of the sheet in which a customer makes a pizza of their own. */
export const CustomPizzaHeader = ({ entry, composition }: Props) => (
  <>
    <View style={styles.row}>
      <LoadableImage
        uri={getProductImage(entry.menuable.pictures)?.uri}
        accessibilityLabel=""
        style={styles.picture}
      />
      <View style={styles.counter}>
        <IngredientCounter composition={composition} shouldCount />
      </View>
    </View>
    <LevelDiscount productId={entry.menuableId} />
    <Separator />
  </>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  picture: { width: verticalScale(70), height: verticalScale(70), borderRadius: 6 },
  counter: { flex: 1 },
});
