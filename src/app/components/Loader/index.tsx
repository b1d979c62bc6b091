import { LoadingAnimation } from '@components/LoadingAnimation';
import { Spinner } from '@components/Spinner';
import { colors } from '@theme/colors';
import { strings } from '@translations/accessibility';
import { StyleSheet, View } from 'react-native';

interface Props {
  /** Whether to show the animated pizza box and not the plain spinner. */
  pizzaBox?: boolean;
}

/** A spinner that fills its container. */
export const Loader = ({ pizzaBox = false }: Props) => (
  <View style={styles.container} accessible role="progressbar" aria-label={strings.LOADING()}>
    {pizzaBox ? (
      <LoadingAnimation height={75} style={styles.pizzaBox} />
    ) : (
      <Spinner size="large" color={colors.oceanGreen} />
    )}
  </View>
);

const styles = StyleSheet.create({
  container: {
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
  pizzaBox: { marginTop: 3, marginBottom: 10 },
});
