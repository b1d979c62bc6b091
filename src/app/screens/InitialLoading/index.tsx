import { LoadingAnimation } from '@components/LoadingAnimation';
import { colors } from '@theme/colors';
import { StyleSheet, View } from 'react-native';

/** The first screen, until the start-up has decided where the customer goes. */
export const InitialLoading = () => (
  <View style={styles.screen}>
    <LoadingAnimation height={75} />
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.white },
});
