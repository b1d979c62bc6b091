import { CrustNews } from '@components/PizzaCustomizer/CrustNews';
import { getPizzaVariantsWithDelta, type VariantOption } from '@components/PizzaCustomizer/variantOptions';
import type { Composition } from '@services/pizza/composition';
import { useAppSelector } from '@state/hooks';
import { shouldShowOrderBuilder } from '@state/settings/switches';
import { strings } from '@translations/pizzas';
import type { ReactNode } from 'react';
import { ChoiceList, type ChoiceListProps } from './ChoiceList';

interface Props {
  composition: Composition;
  onChange: (step: (before: Composition) => Composition) => void;
  /** Whether presses are ignored for a moment. */
  paused: boolean;
  /** The component that renders the options. */
  List?: (props: ChoiceListProps<VariantOption>) => ReactNode;
}

/** The sizes and crusts of a pizza. */
export const VariantChoice = ({ composition, onChange, paused, List = ChoiceList }: Props) => {
  const list = (title: string, options: readonly VariantOption[]) => (
    <List
      title={title}
      items={options}
      chosenId={options.find(({ isChosen }) => isChosen)?.id}
      paused={paused}
      onChoose={option => option && onChange(option.choose)}
    />
  );
  const { sizes, crusts } = getPizzaVariantsWithDelta(composition, useAppSelector(shouldShowOrderBuilder));
  return (
    <>
      {list(strings.SIZE(), sizes)}
      {list(strings.CRUST(), crusts)}
      <CrustNews {...composition} />
    </>
  );
};
