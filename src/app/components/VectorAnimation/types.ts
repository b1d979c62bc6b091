import type { animations } from '@assets/animations';
import type { StyleProp, ViewStyle } from 'react-native';

export interface VectorAnimationProps {
  name: keyof typeof animations;
  /** Starts again at its end, unless false. In browsers the drawing itself says whether it does. */
  loop?: boolean;
  /** 1 when left out. In browsers the drawing itself has the right one. */
  speed?: number;
  style?: StyleProp<ViewStyle>;
}
