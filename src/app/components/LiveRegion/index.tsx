import { Children, isValidElement, type ReactNode, useEffect, useRef } from 'react';
import { AccessibilityInfo, Platform, View, type ViewProps } from 'react-native';

/** Collects the texts of an element and its children. */
const textIn = (node: ReactNode): string =>
  Children.toArray(node)
    .map(child =>
      isValidElement<{ children?: ReactNode }>(child) ? textIn(child.props.children) : String(child),
    )
    .join('');

/**
 * A region whose new texts screen readers announce. It must be there before its text, because they miss one that
 * appears together with the region.
 */
export const LiveRegion = (props: ViewProps) => {
  // iPhones don't know live regions, so the text is announced explicitly.
  const text = Platform.OS === 'ios' ? textIn(props.children) : '';
  const lastText = useRef(text);
  useEffect(() => {
    if (text !== '' && text !== lastText.current) {
      AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
    }
    lastText.current = text;
  }, [text]);
  return <View aria-live="polite" {...props} />;
};
