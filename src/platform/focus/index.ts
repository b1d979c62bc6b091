import { AccessibilityInfo, type HostInstance } from 'react-native';

/** Moves the focus of screen readers to a view, such as the step that a press has opened, so that they read it. */
export const moveFocusTo = (view: HostInstance) => AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
