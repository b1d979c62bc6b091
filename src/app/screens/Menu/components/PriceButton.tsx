import { DesignSystemButton, type DesignSystemButtonProps } from '@components/DesignSystemButton';
import { useLongWait } from '@components/useLongWait';
import { useAppSelector } from '@state/hooks';
import { StyleSheet } from 'react-native';
import { BUTTON_HEIGHT } from './cardLook';

/** Puts something into the cart. When that is busy for a moment, neither its card nor its look changes. */
export const PriceButton = ({ disabled = false, ...props }: DesignSystemButtonProps) => {
  const isBusy = useAppSelector(({ cart }) => cart.pricesLoading);
  const isOff = useLongWait(isBusy) || disabled;
  return <DesignSystemButton primary {...props} off={isOff} paused={isBusy} style={styles.button} />;
};

const styles = StyleSheet.create({ button: { minHeight: BUTTON_HEIGHT } });
