import type { StackCardInterpolationProps } from '@react-navigation/stack';

/** Returns how far an element still is below its position while its screen slides in. */
export const risingBy = (distance: number, { current }: Pick<StackCardInterpolationProps, 'current'>) =>
  current.progress.interpolate({ inputRange: [0, 1], outputRange: [distance, 0], extrapolate: 'clamp' });
