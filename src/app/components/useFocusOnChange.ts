import { moveFocusTo } from '@platform/focus';
import { useEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';

/**
 * For the heading of what changes in place, such as a step: whoever hears the screen goes on there each time that
 * another one has come. The first one comes with its screen, which has a start of its own.
 */
export const useFocusOnChange = <View extends HostInstance>(shown: string | number) => {
  const heading = useRef<View>(null);
  const last = useRef(shown);
  useEffect(() => {
    if (shown !== last.current && heading.current) moveFocusTo(heading.current);
    last.current = shown;
  }, [shown]);
  return heading;
};
