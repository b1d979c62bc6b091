import { strings } from '@translations/accessibility';
import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';

/** A wait that also those hear of who don't see it. */
export const Spinner = (props: ActivityIndicatorProps) => (
  <ActivityIndicator accessible accessibilityLabel={strings.LOADING()} {...props} />
);
