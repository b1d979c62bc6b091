import type { StackNavigationOptions } from '@react-navigation/stack';

/** In browsers screens stand still unless they are told to move, and go on doing so for whoever wants it that way. */
export const movement: StackNavigationOptions = {
  animation: matchMedia('(prefers-reduced-motion: reduce)').matches ? 'none' : 'default',
};
