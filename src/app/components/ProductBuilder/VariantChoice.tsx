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
import { ChoiceList } from './ChoiceList';

interface Props {
  composition: Composition;
  onChange: (step: (before: Composition) => Composition) => void;
  paused: boolean;
}

/** The options among these values, in the order in which they are offered. */
const optionsOf = (
  values: readonly string[],
  order: readonly string[],
  nameOf: (value: string) => string | undefined,
  deltaOf: (value: string) => number,
) =>
  order.flatMap((option, id) =>
    values.includes(option) ? [{ id, option, name: nameOf(option) ?? option, delta: deltaOf(option) }] : [],
  );

/** The sizes and crusts in which the pizza is sold, with how much dearer they are. */
export const VariantChoice = ({ composition, onChange, paused }: Props) => {
  const { size, crust, variants } = composition;
  const lowest = (wanted: string | null) => variants.find(variant => variant.size === wanted)?.delta ?? 0;
  const crustDelta = (value: string) => (variantOf(composition, size, value)?.delta ?? 0) - lowest(size);
  return (
    <>
      <ChoiceList
        title={strings.SIZE()}
        items={optionsOf(sizesOf(composition), sizesArray, getSize, lowest)}
        chosenId={sizesArray.indexOf(size ?? '')}
        paused={paused}
        onChoose={chosen =>
          chosen && onChange(before => changeSize(before, chosen.option, shouldShowOrderBuilder()))
        }
      />
      <ChoiceList
        title={strings.CRUST()}
        items={optionsOf(crustsOf(composition, size), crustsArray, getCrust, crustDelta)}
        chosenId={crustsArray.indexOf(crust ?? '')}
        paused={paused}
        onChoose={chosen => chosen && onChange(before => changeCrust(before, chosen.option))}
      />
    </>
  );
};
