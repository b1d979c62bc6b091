import { WINDOW_HEIGHT } from '@constants/device';
import { colors } from '@theme/colors';
import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  screen: { flex: 1 },
  logo: { marginBottom: 25 },
  /** The smaller distance leaves space for the message below the form. */
  lowLogo: { height: WINDOW_HEIGHT * 0.15 },
  forgotPassword: { alignSelf: 'flex-end', marginTop: 5, marginBottom: 12 },
  separator: { flexDirection: 'row', alignItems: 'center', gap: 10, marginVertical: 12 },
  line: { flex: 1, height: 1, backgroundColor: colors.alto },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  signUp: { gap: 5, marginTop: 12 },
});
