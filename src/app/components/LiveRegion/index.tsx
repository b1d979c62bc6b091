import { View, type ViewProps } from 'react-native';

/** Whatever appears in it is read out. It stands there before: readers miss a text that comes together with its region. */
export const LiveRegion = (props: ViewProps) => <View aria-live="polite" {...props} />;
