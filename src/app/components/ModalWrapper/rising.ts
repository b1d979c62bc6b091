import type { StackCardInterpolationProps } from '@react-navigation/stack';

/** How far below its place something still is that comes up with its screen. */
export const risingBy = (distance: number, { current }: Pick<StackCardInterpolationProps, 'current'>) =>
  current.progress.interpolate({ inputRange: [0, 1], outputRange: [distance, 0], extrapolate: 'clamp' });
