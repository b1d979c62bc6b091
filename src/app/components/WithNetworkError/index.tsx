import type { ComponentType } from 'react';
import { NoConnectionView } from './NoConnectionView';

/** Shows the no-connection panel in place of a screen for as long as its properties hold a load error. */
export const withNetworkError =
  <Props extends object>(hasError: (props: Props) => unknown, getRetry: (props: Props) => () => unknown) =>
  (Screen: ComponentType<Props>) => {
    const WithNetworkError = (props: Props) =>
      hasError(props) ? <NoConnectionView handleConnectivity={getRetry(props)} /> : <Screen {...props} />;
    return WithNetworkError;
  };
