import { AccessibilityInfo, type HostInstance } from 'react-native';

/** Screen readers go on at the view, and say it: at the step, say, that a press has brought. */
export const moveFocusTo = (view: HostInstance) => AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
