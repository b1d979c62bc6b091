import { pictures } from '@assets';
import { PictureView } from '@components/PictureView';
import { colors } from '@theme/colors';
import { createArray } from '@utils/lists';
import { StyleSheet, View } from 'react-native';
import { levelLooks } from './levelLooks';
import { ProductButton } from './ProductButton';

interface Props {
  /** The level of customers for whom the offer is. */
  level: number;
  title: string;
  accessibilityLabel: string;
  disabled: boolean;
  onPress: () => unknown;
}

const Stars = ({ count, color }: { count: number; color?: string }) => (
  <View style={styles.stars}>
    {createArray(count).map((_, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: one is like the other
      <PictureView key={index} source={pictures.level_star} style={[styles.star, { tintColor: color }]} />
    ))}
  </View>
);

const LOCKED = { color: colors.alto, textColor: colors.emperor };

/** The button of an offer for a certain level, in its colour and with its stars. */
export const LevelButton = ({ level, ...props }: Props) => {
  const look = props.disabled ? LOCKED : levelLooks[level];
  return (
    <ProductButton
      {...props}
      color={look?.color}
      titleStyle={look && { color: look.textColor, opacity: 1 }}
      withReflex={!props.disabled}
    >
      {level > 0 && <Stars count={level} color={look?.textColor} />}
    </ProductButton>
  );
};

const styles = StyleSheet.create({
  stars: { flexDirection: 'row', gap: 2 },
  star: { width: 14, height: 14 },
});
