import { CustomText } from '@components/CustomText';
import { ToppingTiles, type ToppingTilesProps } from '@components/PizzaCustomizer/ToppingTiles';
import { type ToppingList, toppingLists } from '@components/PizzaCustomizer/toppingLists';
import { byCountry } from '@constants/countries';
import { ingredientCategories } from '@constants/pizzas';
import { sides } from '@constants/products';
import { useAppSelector } from '@state/hooks';
import { colors } from '@theme/colors';
import { strings } from '@translations/pizzas';
import { StyleSheet, View } from 'react-native';

interface Props extends Omit<ToppingTilesProps, 'list' | 'title'> {
  /** Whether the pizza belongs to an offer. */
  isOffered?: boolean;
}

/** Whether shots, small portions of dip, are only available for whole pizzas outside offers. */
const shouldDisableShotCategory = byCountry({ cl: true }, false);

const shouldDisableShotIngredients = ({ category }: ToppingList) =>
  shouldDisableShotCategory && category === ingredientCategories.SHOT;

const shouldDisableIngredients = ({ options }: ToppingList) =>
  options.every(({ unavailableForHalves }) => unavailableForHalves);

/** The toppings for a side of the pizza: sauce and cheese first, then the others with their limits. */
export const ToppingChoices = ({ isOffered = false, ...props }: Props) => {
  const { composition, side } = props;
  const catalogue = useAppSelector(({ pizza }) => pizza.ingredients);
  const settings = useAppSelector(state => state.settings.settings);
  // Toppings that aren't available for halves aren't available in offers either.
  const isLimited = isOffered || side !== sides.ALL;
  const lists = toppingLists(composition, side, catalogue, settings).filter(
    list => !isLimited || !(shouldDisableIngredients(list) || shouldDisableShotIngredients(list)),
  );
  const tiles = (isSingle: boolean) =>
    lists
      .filter(list => list.isSingle === isSingle)
      .map(list => <ToppingTiles key={list.category} {...props} list={list} title={list.title} />);
  return (
    <>
      {tiles(true)}
      <View style={styles.limits}>
        <CustomText center>
          {`${strings.YOU_CAN_CHOOSE()} `}
          <CustomText bold style={styles.number}>
            {composition.minIngredients}
          </CustomText>
          {` ${strings.AND()} `}
          <CustomText bold style={styles.number}>
            {composition.maxIngredients}
          </CustomText>
          {` ${strings.INGREDIENTS()}`}
        </CustomText>
        <CustomText disclaimer center>
          {strings.EXTRA_INGREDIENT_CONSIDERED_ONE_MORE()}
        </CustomText>
      </View>
      {tiles(false)}
    </>
  );
};

const styles = StyleSheet.create({ limits: { gap: 4 }, number: { color: colors.seaGreen } });
