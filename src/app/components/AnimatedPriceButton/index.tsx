import { DesignSystemButton } from '@components/DesignSystemButton';
import { DesignSystemText } from '@components/DesignSystemText';
import { useAppSelector } from '@state/hooks';
import { colors } from '@theme/colors';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useCountingPrice } from './useCountingPrice';
import { useSettledLoading } from './useSettledLoading';

export interface AnimatedPriceButtonProps {
  title: string;
  onPress: () => unknown;
  /** Left out where there is no price yet. */
  total?: number;
  /** In a bubble before the title. */
  quantity?: number;
  /** The caller is busy. */
  loading?: boolean;
  disabled?: boolean;
  /** The total isn't known yet: nothing but a spinner shows. */
  hidePrice?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The main action of a screen with a running total, which can be read even where nobody can press it. */
export const AnimatedPriceButton = (props: AnimatedPriceButtonProps) => {
  const { title, onPress, total, quantity, loading = false, hidePrice = false } = props;
  // What lasts but a moment, the screen's change or a price that comes, doesn't turn the button pale.
  const isOff = props.disabled === true && !loading;
  const isTransitioning = useAppSelector(({ nav }) => nav.isTransitioning);
  const { price, bounce } = useCountingPrice(total);
  const isLoading = useSettledLoading(loading);

  return (
    <DesignSystemButton
      large
      primary
      left={!quantity}
      title={title}
      onPress={onPress}
      off={isOff}
      paused={loading || isTransitioning}
      loading={hidePrice || isLoading}
      leftContent={
        quantity === undefined ? undefined : (
          <View style={styles.bubble}>
            <DesignSystemText xsLabel primary>
              {quantity}
            </DesignSystemText>
          </View>
        )
      }
      contentStyle={styles.title}
      rightContent={
        total !== undefined ? (
          <DesignSystemText animated sLabel secondary={!isOff} primary={isOff} style={bounce}>
            {price}
          </DesignSystemText>
        ) : undefined
      }
      style={props.style}
    />
  );
};

const styles = StyleSheet.create({
  bubble: {
    minWidth: 19,
    minHeight: 19,
    paddingHorizontal: 3,
    paddingBottom: 2,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: colors.white,
  },
  title: { flexGrow: 1 },
});
