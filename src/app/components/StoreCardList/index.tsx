import { StoreInfoCard, type StoreInfoCardProps } from '@components/StoreInfoCard';
import type { DispatchChoice } from '@services/models/delivery';
import { isSameChoice } from '@state/delivery/dispatchRules';
import { View } from 'react-native';

interface Props extends Omit<StoreInfoCardProps, 'choice' | 'number' | 'selected'> {
  choices: readonly DispatchChoice[];
  selected: DispatchChoice | null;
  /** The list's label for screen readers. */
  label?: string;
}

/** Lists ways of delivery with their stores or places. */
export const StoreCardList = ({ choices, selected, label, ...card }: Props) => (
  <View role="radiogroup" aria-label={label}>
    {choices.map((choice, index) => (
      <StoreInfoCard
        key={`${choice.type}${choice.store.id}`}
        {...card}
        choice={choice}
        number={index + 1}
        selected={isSameChoice(selected, choice)}
      />
    ))}
  </View>
);
