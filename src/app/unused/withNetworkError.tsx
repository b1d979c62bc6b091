import { NoConnectionView } from '@components/NoConnectionView';
import type { ComponentType } from 'react';

/** Replaces a view by a button to try again while its properties say that loading has failed. */
export const withNetworkError =
  <Props extends object>(hasError: (props: Props) => unknown, getRetry: (props: Props) => () => unknown) =>
  (View: ComponentType<Props>) => {
    const WithNetworkError = (props: Props) =>
      hasError(props) ? <NoConnectionView handleConnectivity={getRetry(props)} /> : <View {...props} />;
    return WithNetworkError;
  };
