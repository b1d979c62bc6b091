import { RadioOption } from '@components/RadioOption';
import { TaggedTitle } from '@components/TaggedTitle';
import { crustsArray, sizesArray } from '@constants/products';
import {
  type Composition,
  changeCrust,
  changeSize,
  crustsOf,
  sizesOf,
  variantOf,
} from '@services/pizza/composition';
import { shouldShowOrderBuilder } from '@state/settings/switches';
import { getCrust, getSize } from '@translations/names';
import { strings } from '@translations/pizzas';
import { formatDelta, formatMoney } from '@utils/money';
import { StyleSheet, View } from 'react-native';

interface Props {
  composition: Composition;
  onChange: (step: (before: Composition) => Composition) => void;
  /** Sizes say what the pizza costs in them, and not by how much they are dearer. */
  showPrices?: boolean;
}

const inOrder = (values: readonly string[], order: readonly string[]) =>
  order.filter(value => values.includes(value));

const more = (delta: number) => (delta > 0 ? formatDelta(delta) : undefined);

/** The sizes and crusts in which the pizza is sold. */
export const VariantLists = ({ composition, onChange, showPrices = false }: Props) => {
  const { size, crust, variants } = composition;
  const cheapest = (wanted: string | null) => variants.find(variant => variant.size === wanted);
  const sizeDetail = (value: string) => {
    const variant = cheapest(value);
    return showPrices && variant?.price !== undefined
      ? formatMoney(variant.price)
      : more(variant?.delta ?? 0);
  };
  const crustDetail = (value: string) =>
    more((variantOf(composition, size, value)?.delta ?? 0) - (cheapest(size)?.delta ?? 0));

  return (
    <>
      <View role="radiogroup" aria-label={strings.SIZE()} style={styles.list}>
        <TaggedTitle title={strings.SIZE()} tag={strings.REQUIRED()} invalid={!size} />
        {inOrder(sizesOf(composition), sizesArray).map(value => (
          <RadioOption
            key={value}
            title={getSize(value) ?? value}
            detail={sizeDetail(value)}
            selected={value === size}
            onPress={() =>
              value !== size && onChange(before => changeSize(before, value, shouldShowOrderBuilder()))
            }
          />
        ))}
      </View>
      <View role="radiogroup" aria-label={strings.CRUST()} style={styles.list}>
        <TaggedTitle title={strings.CRUST()} tag={strings.REQUIRED()} invalid={!crust} />
        {inOrder(crustsOf(composition, size), crustsArray).map(value => (
          <RadioOption
            key={value}
            title={getCrust(value) ?? value}
            detail={crustDetail(value)}
            selected={value === crust}
            onPress={() => onChange(before => changeCrust(before, value))}
          />
        ))}
      </View>
    </>
  );
};

const styles = StyleSheet.create({ list: { gap: 8, marginTop: 20 } });
