import { StyleSheet, View } from 'react-native';

/** Keeps presses from what lies below it. */
export const Shield = () => (
  // Phones would leave out a view that shows nothing.
  <View collapsable={false} style={StyleSheet.absoluteFill} />
);
