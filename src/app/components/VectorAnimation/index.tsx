import LottieView, { type AnimationObject } from 'lottie-react-native';
import type { VectorAnimationProps } from './types';

/** Plays a vector animation from when it shows. */
export const VectorAnimation = ({
  source,
  style,
  loop = true,
  speed = 1,
  onFinish,
}: VectorAnimationProps) => (
  <LottieView
    source={source as AnimationObject}
    autoPlay
    loop={loop}
    speed={speed}
    onAnimationFinish={onFinish}
    style={style}
  />
);
