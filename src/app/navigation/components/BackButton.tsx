import { Icon } from '@components/Icon';
import { HeaderBackButton, type HeaderBackButtonProps } from '@react-navigation/elements';
import { useAppDispatch } from '@state/hooks';
import { whenSettled } from '@state/nav/closing';
import { Platform, StyleSheet } from 'react-native';

/**
 * The app's own arrow. Browsers would download the library's when it is first shown, and without a connection there
 * would be none.
 */
const backImage = Platform.select<HeaderBackButtonProps['backImage']>({
  web: ({ tintColor }) => <Icon name="arrow-back" style={[styles.arrow, { color: tintColor }]} />,
});

/** The header's back button. */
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
  // In browsers the space around the arrow must belong to the button, so that a finger hits it.
  button: Platform.select({ web: { marginVertical: 0, marginHorizontal: 0 }, default: {} }),
});
