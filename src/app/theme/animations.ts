/*
 * Builds the theme's timed animations for a value that the caller owns. None of them runs until
 * the caller calls `start()`, so they can also be combined in a sequence or in parallel.
 */
import { Animated, Easing, type EasingFunction } from 'react-native';

// The native driver can animate neither sizes nor displayed numbers.
const useNativeDriver = false;

export const scaleAnimation = (value: Animated.Value, toValue = 1) =>
  Animated.timing(value, { toValue, duration: 450, delay: 50, easing: Easing.bounce, useNativeDriver });

export const moveAnimation = (value: Animated.Value, toValue = 0, duration = 450) =>
  Animated.timing(value, { toValue, duration, delay: 50, easing: Easing.bounce, useNativeDriver });

export const fadeAnimation = (value: Animated.Value, toValue: number, duration = 250) =>
  Animated.timing(value, { toValue, duration, useNativeDriver });

/**
 * The default curve rises steeply and then settles slowly within the second.
 */
export const valueAnimation = (
  value: Animated.Value,
  toValue: number,
  easing: EasingFunction = Easing.bezier(0, 0.75, 0, 1),
) => Animated.timing(value, { toValue, duration: 1000, easing, useNativeDriver });
