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
  /** The total; absent if there is no price yet. */
  total?: number;
  /** The quantity, which is shown before the title. */
  quantity?: number;
  /** Whether the caller is busy. */
  loading?: boolean;
  disabled?: boolean;
  /** Whether to show a spinner in place of a total that isn't known yet. */
  hidePrice?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The main button of a screen, with a running total. It remains readable while it is disabled. */
export const AnimatedPriceButton = (props: AnimatedPriceButtonProps) => {
  const { title, onPress, total, quantity, loading = false, hidePrice = false } = props;
  // A short interruption, such as a transition or a new price, doesn't grey the button out.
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
      style={[styles.button, props.style]}
    />
  );
};

const styles = StyleSheet.create({
  button: { flexWrap: 'wrap' },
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
  // Where there is no room for the title beside it, the price stands below.
  title: { flexGrow: 1, flexBasis: 80 },
});
