import type { StackNavigationOptions } from '@react-navigation/stack';

/** Phones move their screens by themselves. */
export const movement: StackNavigationOptions = {};
