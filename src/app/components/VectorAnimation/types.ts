import type { StyleProp, ViewStyle } from 'react-native';

export interface VectorAnimationProps {
  /** A Lottie animation, as its file's JSON. */
  source: object;
  style?: StyleProp<ViewStyle>;
  /** Starts again at its end, unless false. */
  loop?: boolean;
  speed?: number;
  /** Called at the end of an animation that doesn't loop. */
  onFinish?: () => void;
}
