import { CustomText } from '@components/CustomText';
import { ProductImageHeader } from '@components/ProductImageHeader';
import { ProductPicture } from '@components/ProductPicture';
import { Separator } from '@components/Separator';
import { imageCategories, isMakeYourPizzaCategory, sides, sizeImage } from '@constants/products';
import type { MenuEntry } from '@services/models/menu';
import { type Composition, countIngredients, variantOf, withVersion } from '@services/pizza/composition';
import { colors } from '@theme/colors';
import { verticalScale } from '@theme/scaling';
import { strings } from '@translations/pizzas';
import { StyleSheet, View } from 'react-native';

interface Props {
  entry: MenuEntry;
  composition: Composition;
}

/** A pizza of the customer's own says how much is on it. */
const OwnPizzaHeader = ({ entry, composition }: Props) => (
  <>
    <View style={styles.row}>
      <ProductPicture pictures={entry.menuable.pictures} size={sizeImage.SMALL} style={styles.picture} />
      <View style={styles.texts}>
        <CustomText center>
          {`${strings.CHOOSE()} `}
          <CustomText style={styles.number}>{composition.minIngredients}</CustomText>
          {` ${strings.TO()} `}
          <CustomText style={styles.number}>{composition.maxIngredients}</CustomText>
          {` ${strings.INGREDIENTS()}`}
        </CustomText>
        <CustomText center textProps={{ 'aria-live': 'polite' }}>
          {`${strings.HAS_ADDED()} `}
          <CustomText style={styles.number}>{countIngredients(composition, sides.ALL)}</CustomText>
        </CustomText>
      </View>
    </View>
    <Separator />
  </>
);

/** What is known of the pizza in its size and crust. */
export const factsOf = ({ variants }: MenuEntry, composition: Composition) => {
  const { size, crust } = withVersion(composition);
  const chosen = variantOf(composition, size, crust);
  return variants?.find(({ menuableId }) => menuableId === chosen?.menuableId)?.menuable.nutritionalInfo;
};

/** The top of a pizza's sheet. */
export const PizzaHeader = ({ entry, composition }: Props) => {
  const { category, name, pictures, foodType } = entry.menuable;
  if (isMakeYourPizzaCategory(category)) return <OwnPizzaHeader entry={entry} composition={composition} />;
  return (
    <ProductImageHeader
      title={name}
      pictures={pictures}
      category={imageCategories.PIZZA_EDIT}
      foodType={foodType[0]}
      nutritionalInfo={factsOf(entry, composition)}
    />
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  picture: { width: verticalScale(70), height: verticalScale(70), borderRadius: 6 },
  texts: { flex: 1, gap: 4 },
  number: { fontWeight: 'bold', color: colors.seaGreen },
});
