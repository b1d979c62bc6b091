import type { StackNavigationOptions } from '@react-navigation/stack';

/**
 * The animations in browsers, where screens change without any by default. Customers who have turned animations off see
 * none.
 */
export const movement: StackNavigationOptions = {
  animation: matchMedia('(prefers-reduced-motion: reduce)').matches ? 'none' : 'default',
};
