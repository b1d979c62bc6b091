import { pictures } from '@assets';
import { DesignSystemButton } from '@components/DesignSystemButton';
import { PictureView } from '@components/PictureView';
import { colors } from '@theme/colors';
import { StyleSheet, View } from 'react-native';
import { heights } from '../heights';
import { useCardLook } from './cardLook';
import { levelLooks } from './levelLooks';
import { Shimmer } from './Shimmer';

interface Props {
  title: string;
  /** What it is about, for screen readers. */
  accessibilityLabel: string;
  disabled: boolean;
  onPress: () => unknown;
}

/** Leads to what a card offers. */
export const ProductButton = (props: Props) => (
  <DesignSystemButton success {...props} style={styles.button} />
);

const Stars = ({ count }: { count: number }) => (
  <View style={styles.stars}>
    {Array.from({ length: count }, (_, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: one is like the other
      <PictureView key={index} source={pictures.level_star} style={styles.star} />
    ))}
  </View>
);

/** The same for customers of a level: in its colour, with its stars, and with a light that runs over it. */
export const LevelButton = ({ level, ...props }: Props & { level: number }) => {
  const { levelButton } = useCardLook();
  const color = props.disabled ? colors.alto : (levelLooks[level]?.color ?? colors.oceanGreen);
  return (
    <View style={[styles.area, levelButton]}>
      <DesignSystemButton
        {...props}
        leftContent={level > 0 ? <Stars count={level} /> : undefined}
        leftContentStyle={styles.left}
        style={[styles.button, levelButton, { borderColor: color, backgroundColor: color, opacity: 1 }]}
        textStyle={{ color: props.disabled ? colors.doveGray : colors.white }}
      />
      {!props.disabled && <Shimmer />}
    </View>
  );
};

const styles = StyleSheet.create({
  area: { overflow: 'hidden' },
  button: { minHeight: heights.button },
  left: { marginRight: 8 },
  stars: { flexDirection: 'row', gap: 2 },
  star: { width: 14, height: 14 },
});
