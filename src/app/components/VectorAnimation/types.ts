import type { animations } from '@assets/animations';
import type { StyleProp, ViewStyle } from 'react-native';

export interface VectorAnimationProps {
  name: keyof typeof animations;
  /** Whether the animation repeats; true by default. In browsers the drawing decides that itself. */
  loop?: boolean;
  /** The speed factor; 1 by default. In browsers the drawing has its own speed. */
  speed?: number;
  style?: StyleProp<ViewStyle>;
}
