import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import type { Position } from '../location';
import type { MapPin } from './types';

/** In milliseconds. */
const GLIDE = 2000;

const between = (from: number, to: number, part: number) => from + (to - from) * part;

/** By this a map knows a pin again. */
export const keyOf = ({ name, latitude, longitude, image }: MapPin) =>
  name ?? `${latitude},${longitude},${image}`;

/** Where a pin shows on its way from one place to the next. */
export const useGliding = ({ latitude, longitude }: Position): Position => {
  const [place, setPlace] = useState<Position>({ latitude, longitude });
  const shown = useRef(place);
  shown.current = place;

  useEffect(() => {
    const start = shown.current;
    if (start.latitude === latitude && start.longitude === longitude) return;
    const way = new Animated.Value(0);
    way.addListener(({ value }) =>
      setPlace({
        latitude: between(start.latitude, latitude, value),
        longitude: between(start.longitude, longitude, value),
      }),
    );
    const glide = Animated.timing(way, { toValue: 1, duration: GLIDE, useNativeDriver: false });
    glide.start();
    return () => glide.stop();
  }, [latitude, longitude]);

  return place;
};
