import type { StyleProp, ViewStyle } from 'react-native';

export interface VectorAnimationProps {
  name: 'pizza_box' | 'order_progress';
  /** Starts again at its end, unless false. In browsers the drawing itself says whether it does. */
  loop?: boolean;
  style?: StyleProp<ViewStyle>;
}
