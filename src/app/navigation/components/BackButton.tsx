import { Icon } from '@components/Icon';
import { HeaderBackButton, type HeaderBackButtonProps } from '@react-navigation/elements';
import { useAppDispatch } from '@state/hooks';
import { whenSettled } from '@state/nav/closing';
import { Platform, StyleSheet } from 'react-native';

/**
 * Browsers would fetch the library's own arrow when it is first shown. Without a connection a screen that can't load
 * would then show no way out.
 */
const backImage = Platform.select<HeaderBackButtonProps['backImage']>({
  web: ({ tintColor }) => <Icon name="arrow-back" style={[styles.arrow, { color: tintColor }]} />,
});

/** The header's way back. */
export const BackButton = ({ onPress, ...props }: HeaderBackButtonProps) => {
  const dispatch = useAppDispatch();
  return (
    <HeaderBackButton
      {...props}
      backImage={backImage}
      style={styles.button}
      onPress={() => dispatch(whenSettled(() => onPress?.()))}
    />
  );
};

const styles = StyleSheet.create({
  arrow: { marginVertical: 10, marginHorizontal: 14 },
  // In browsers the room around the arrow belongs to the button, which a finger would miss otherwise.
  button: Platform.select({ web: { marginVertical: 0, marginHorizontal: 0 }, default: {} }),
});
