import { LoadableImage } from '@components/LoadableImage';
import { Separator } from '@components/Separator';
import { useIsLow } from '@components/useIsLow';
import { sides } from '@constants/products';
import { getProductImage } from '@services/menu/productImages';
import type { MenuEntry } from '@services/models/menu';
import type { Composition } from '@services/pizza/composition';
import { verticalScale } from '@theme/scaling';
import { ScrollView, StyleSheet, View } from 'react-native';
import { IngredientCounter } from './IngredientCounter';
import { LevelDiscount } from './LevelDiscount';
import { ToppingLists } from './ToppingLists';
import { VariantLists } from './VariantLists';

interface Props {
  entry: MenuEntry;
  composition: Composition;
  onChange: (step: (before: Composition) => Composition) => void;
  showPrices?: boolean;
}

/** The options for a pizza that the customer designs, below the number of its ingredients. */
export const OwnPizza = ({ entry, showPrices, ...lists }: Props) => {
  const isLow = useIsLow();
  const header = (
    <>
      <View style={[styles.row, !isLow && styles.pinned]}>
        <LoadableImage
          uri={getProductImage(entry.menuable.pictures)?.uri}
          accessibilityLabel=""
          style={styles.picture}
        />
        <View style={styles.counter}>
          <IngredientCounter composition={lists.composition} shouldCount />
        </View>
      </View>
      <LevelDiscount productId={entry.menuableId} />
      <Separator />
    </>
  );
  return (
    <>
      {!isLow && header}
      <ScrollView contentContainerStyle={styles.choices}>
        {isLow && header}
        <VariantLists {...lists} showPrices={showPrices} />
        <ToppingLists {...lists} side={sides.ALL} kind="serving" />
        <ToppingLists {...lists} side={sides.ALL} kind="ingredients" />
      </ScrollView>
    </>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 16 },
  pinned: { paddingHorizontal: 16 },
  picture: { width: verticalScale(70), height: verticalScale(70), borderRadius: 6 },
  counter: { flex: 1 },
  choices: { paddingHorizontal: 16, paddingBottom: 24 },
});
