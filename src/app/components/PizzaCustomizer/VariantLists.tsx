/*
 * Renders the sizes and crusts of a pizza as two radio groups, followed by CrustNews.
 * getPizzaVariantsWithDelta supplies both lists, and each option carries its own `choose` step. A
 * press hands that step to onChange, and the new composition comes back as a prop.
 */
import { RadioOption } from '@components/RadioOption';
import type { Composition } from '@services/pizza/composition';
import { useAppSelector } from '@state/hooks';
import { shouldShowOrderBuilder } from '@state/settings/switches';
import { strings } from '@translations/pizzas';
import { formatDelta, formatMoney } from '@utils/money';
import { StyleSheet, View } from 'react-native';
import { CrustNews } from './CrustNews';
import { TaggedSectionTitle } from './TaggedSectionTitle';
import { getPizzaVariantsWithDelta, type VariantOption } from './variantOptions';

interface Props {
  composition: Composition;
  onChange: (step: (before: Composition) => Composition) => void;
  /** Whether sizes show their full price, and not the difference from the smallest. */
  showPrices?: boolean;
}

/** The sizes and crusts of a pizza. */
export const VariantLists = ({ composition, onChange, showPrices = false }: Props) => {
  // Crusts have no price, so they show their surcharge even with showPrices. A delta of 0 gives no
  // detail at all.
  const detailOf = ({ price, delta }: VariantOption) => {
    if (showPrices && price !== undefined) return formatMoney(price);
    return delta > 0 ? formatDelta(delta) : undefined;
  };
  // The group is marked invalid until one option is chosen. A press on the chosen option is
  // dropped, so it causes no change.
  const list = (title: string, options: readonly VariantOption[]) => (
    <View role="radiogroup" aria-label={title} style={styles.list}>
      <TaggedSectionTitle
        title={title}
        tag={strings.REQUIRED()}
        invalid={!options.some(({ isChosen }) => isChosen)}
      />
      {options.map(option => (
        <RadioOption
          key={option.option}
          title={option.name}
          detail={detailOf(option)}
          selected={option.isChosen}
          onPress={() => !option.isChosen && onChange(option.choose)}
        />
      ))}
    </View>
  );
  // The order builder's switch is passed as asksForCrust, which decides whether a new size leaves
  // the crust open.
  const { sizes, crusts } = getPizzaVariantsWithDelta(composition, useAppSelector(shouldShowOrderBuilder));
  return (
    <>
      {list(strings.SIZE(), sizes)}
      {list(strings.CRUST(), crusts)}
      <CrustNews {...composition} />
    </>
  );
};

const styles = StyleSheet.create({ list: { gap: 8, marginTop: 20 } });
