import { Loader } from '@components/Loader';
import { WINDOW_HEIGHT, WINDOW_WIDTH } from '@constants/device';
import { getDefaultHeaderHeight } from '@react-navigation/elements';
import { colors } from '@theme/colors';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

const WINDOW = { width: WINDOW_WIDTH, height: WINDOW_HEIGHT };

/**
 * The app's first screen, shown until the start has decided where to continue. It leaves space for a header, so that
 * the pizza box doesn't move if the next screen has one and is still loading.
 */
export const InitialLoading = () => {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.screen, { paddingTop: getDefaultHeaderHeight(WINDOW, false, top) }]}>
      <Loader pizzaBox />
    </View>
  );
};

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.white } });
