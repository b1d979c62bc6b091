import { Children, isValidElement, type ReactNode, useEffect, useRef } from 'react';
import { AccessibilityInfo, Platform, View, type ViewProps } from 'react-native';

/** What can be read in texts and the views around them. */
const textIn = (node: ReactNode): string =>
  Children.toArray(node)
    .map(child =>
      isValidElement<{ children?: ReactNode }>(child) ? textIn(child.props.children) : String(child),
    )
    .join('');

/** Whatever appears in it is read out. It stands there before: readers miss a text that comes together with its region. */
export const LiveRegion = (props: ViewProps) => {
  // iPhones know no such regions. They are told what to read.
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
