import { StoreInfoCard, type StoreInfoCardProps } from '@components/StoreInfoCard';
import type { DispatchChoice } from '@services/models/delivery';
import { isSameChoice } from '@state/delivery/dispatchRules';
import { View } from 'react-native';

interface Props extends Omit<StoreInfoCardProps, 'choice' | 'number' | 'selected'> {
  choices: readonly DispatchChoice[];
  selected: DispatchChoice | null;
  /** What a screen reader calls the list. */
  label?: string;
}

/** Ways in which an order can get to the customer, one below the other. */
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
