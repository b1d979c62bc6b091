import { CustomText } from '@components/CustomText';
import { ModalDropdown } from '@components/ModalDropdown';
import { Touchable } from '@components/Touchable';
import { crustoPointsEnabled } from '@constants/settings';
import type { MenuVariant } from '@services/models/menu';
import { colors } from '@theme/colors';
import { formatCrustoPoints } from '@translations/points';
import { formatMoney } from '@utils/money';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface OptionProps {
  text: string;
  isChosen: boolean;
  disabled?: boolean;
  onPress: () => void;
  style: StyleProp<ViewStyle>;
}

const Option = ({ text, isChosen, disabled = false, onPress, style }: OptionProps) => (
  <Touchable
    role="radio"
    aria-checked={isChosen}
    disabled={disabled}
    onPress={onPress}
    style={[styles.option, style, disabled && styles.disabled]}
  >
    <CustomText center textProps={{ numberOfLines: 2 }} style={[styles.text, isChosen && styles.chosenText]}>
      {text}
    </CustomText>
  </Touchable>
);

interface Props {
  points?: number;
  price: number;
  isPriceSelected: boolean;
  onSelectPrice: () => void;
  onSelectPoints: () => void;
  /** Whether the customer can't pay with points. */
  pointsDisabled?: boolean;
  variants?: readonly MenuVariant[];
  selectedVariant?: MenuVariant;
  onSelectVariant: (variant: MenuVariant) => void;
}

const nameOf = ({ menuable }: MenuVariant) => menuable.name ?? '';

/** Lets the customer select a variant, and payment with money or points. */
export const PointsOrPriceSelector = (props: Props) => {
  const { points, isPriceSelected, pointsDisabled, variants = [], selectedVariant } = props;
  const hasPoints = crustoPointsEnabled && Boolean(points);
  const outlined = (isChosen: boolean) => hasPoints && isChosen && styles.chosen;
  return (
    <View style={styles.row}>
      {variants.length > 0 && (
        <View style={styles.variant}>
          <ModalDropdown
            items={variants}
            itemNameSelector={nameOf}
            selectedOption={selectedVariant && nameOf(selectedVariant)}
            onSelectItem={props.onSelectVariant}
            textStyle={styles.name}
          />
        </View>
      )}
      <View role="radiogroup" style={styles.payment}>
        {hasPoints && (
          <Option
            text={formatCrustoPoints(points ?? 0)}
            isChosen={!isPriceSelected}
            disabled={pointsDisabled}
            onPress={props.onSelectPoints}
            style={[styles.points, outlined(!isPriceSelected)]}
          />
        )}
        <Option
          text={formatMoney(props.price).trim()}
          isChosen={isPriceSelected}
          onPress={props.onSelectPrice}
          style={[styles.price, outlined(isPriceSelected)]}
        />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  variant: { flex: 1, borderRightWidth: 1, borderRightColor: colors.alto },
  name: { fontSize: 13, lineHeight: 16 },
  payment: { flex: 2, flexDirection: 'row' },
  option: {
    minHeight: 40,
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderWidth: 1,
    borderColor: colors.transparent,
    borderRadius: 4,
  },
  points: { flex: 2 },
  price: { flex: 1 },
  chosen: { borderColor: colors.oceanGreen },
  text: { fontSize: 13, lineHeight: 16, color: colors.doveGray },
  chosenText: { color: colors.seaGreen },
  disabled: { opacity: 0.4 },
});
