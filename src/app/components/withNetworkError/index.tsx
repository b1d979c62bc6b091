import type { ComponentType } from 'react';
import { NoConnectionView } from './NoConnectionView';

/** Shows another try in place of a view for as long as the view's properties say that it couldn't load. */
export const withNetworkError =
  <Props extends object>(hasError: (props: Props) => unknown, getRetry: (props: Props) => () => unknown) =>
  (View: ComponentType<Props>) => {
    const WithNetworkError = (props: Props) =>
      hasError(props) ? <NoConnectionView handleConnectivity={getRetry(props)} /> : <View {...props} />;
    return WithNetworkError;
  };
