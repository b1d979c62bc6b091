import type { StackNavigationOptions } from '@react-navigation/stack';

/** Phones animate their screens by themselves. */
export const movement: StackNavigationOptions = {};
