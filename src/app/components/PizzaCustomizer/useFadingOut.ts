/*
 * Keeps an element shown until its fade has finished, and brings it back at full opacity if it is
 * wanted again meanwhile.
 */
import { fadeAnimation } from '@theme/animations';
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

/** Returns the opacity of an element that appears at once and fades out. */
export const useFadingOut = (isWanted: boolean) => {
  const [opacity] = useState(() => new Animated.Value(1));
  const [isShown, setIsShown] = useState(isWanted);
  if (isWanted && !isShown) setIsShown(true);

  useEffect(() => {
    if (isWanted) opacity.setValue(1);
    if (isWanted || !isShown) return undefined;
    const fade = fadeAnimation(opacity, 0);
    // A stopped fade reports `finished` as false, so an interrupted one doesn't hide the element.
    fade.start(({ finished }) => finished && setIsShown(false));
    return () => fade.stop();
  }, [isWanted, isShown, opacity]);

  return { isShown, opacity };
};
