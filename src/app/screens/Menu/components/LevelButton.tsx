import { pictures } from '@assets';
import { PictureView } from '@components/PictureView';
import { colors } from '@theme/colors';
import { createArray } from '@utils/lists';
import { StyleSheet, View } from 'react-native';
import { levelLooks } from './levelLooks';
import { ProductButton } from './ProductButton';

interface Props {
  /** Of the customers whom it is for. */
  level: number;
  title: string;
  accessibilityLabel: string;
  disabled: boolean;
  onPress: () => unknown;
}

const Stars = ({ count }: { count: number }) => (
  <View style={styles.stars}>
    {createArray(count).map((_, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: one is like the other
      <PictureView key={index} source={pictures.level_star} style={styles.star} />
    ))}
  </View>
);

/** Leads to an offer for customers of a level, in its colour and with its stars. */
export const LevelButton = ({ level, ...props }: Props) => (
  <ProductButton
    {...props}
    color={props.disabled ? colors.alto : levelLooks[level]?.color}
    titleStyle={props.disabled && styles.locked}
    withReflex={!props.disabled}
  >
    {level > 0 && <Stars count={level} />}
  </ProductButton>
);

const styles = StyleSheet.create({
  stars: { flexDirection: 'row', gap: 2 },
  star: { width: 14, height: 14 },
  /** On its pale ground white letters couldn't be read. */
  locked: { color: colors.doveGray, opacity: 1 },
});
