import { RadioSign } from '@components/RadioSign';
import { colors } from '@theme/colors';
import { scale } from '@theme/scaling';

interface Props {
  selected?: boolean;
  disabled?: boolean;
}

export const PromotionRadioButton = ({ selected = false, disabled = false }: Props) => (
  <RadioSign
    selected={selected}
    size={scale(20)}
    share={0.7}
    color={disabled ? colors.alto : colors.oceanGreen}
    style={{ borderColor: disabled ? colors.alto : colors.boulder }}
  />
);
