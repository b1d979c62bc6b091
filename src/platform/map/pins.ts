import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import type { Position } from '../location';
import type { MapPin } from './types';

/** The time that a pin takes to move, in milliseconds. */
const GLIDE = 2000;

const between = (from: number, to: number, part: number) => from + (to - from) * part;

/** The key by which the map recognises a pin. */
export const keyOf = ({ name, latitude, longitude, image }: MapPin) =>
  name ?? `${latitude},${longitude},${image}`;

/** Returns the position of a pin while it moves from one place to the next. */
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
