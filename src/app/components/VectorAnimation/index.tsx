import { animations } from '@assets/animations';
import LottieView, { type AnimationObject } from 'lottie-react-native';
import type { VectorAnimationProps } from './types';

/** Plays one of the app's animations as soon as it is visible. */
export const VectorAnimation = ({ name, loop = true, speed = 1, style }: VectorAnimationProps) => (
  <LottieView source={animations[name] as AnimationObject} autoPlay loop={loop} speed={speed} style={style} />
);
