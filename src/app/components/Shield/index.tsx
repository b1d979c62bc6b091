import { StyleSheet, View } from 'react-native';

/** An invisible view that stops presses from reaching what is below it. */
export const Shield = () => (
  // Without `collapsable`, phones would leave out an empty view.
  <View collapsable={false} style={StyleSheet.absoluteFill} />
);
