import { strings } from '@translations/accessibility';
import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';

/** A spinner that screen readers announce. */
export const Spinner = (props: ActivityIndicatorProps) => (
  <ActivityIndicator accessible accessibilityLabel={strings.LOADING()} {...props} />
);
