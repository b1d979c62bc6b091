import { moveFocusTo } from '@platform/focus';
import { useEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';

/**
 * Returns a ref for the heading of content that changes in place, such as a step. After each change, screen readers
 * continue at the heading. The first content is left out, because a new screen sets the focus itself.
 */
export const useFocusOnChange = <View extends HostInstance>(shown: unknown) => {
  const heading = useRef<View>(null);
  const last = useRef(shown);
  useEffect(() => {
    if (shown !== last.current && heading.current) moveFocusTo(heading.current);
    last.current = shown;
  }, [shown]);
  return heading;
};
