import { Loader } from '@components/Loader';
import type { ComponentType } from 'react';

/**
 * Shows the loader in place of a web view while it can't load yet, and above it for as long as it loads out of
 * sight.
 */
export const withWebViewLoader =
  <Props extends object>(
    isLoading: (props: Props) => unknown,
    keepsLoading: (props: Props) => unknown,
    pizzaBox = false,
  ) =>
  (WebView: ComponentType<Props>) => {
    const WithWebViewLoader = (props: Props) => (
      <>
        {Boolean(isLoading(props) || keepsLoading(props)) && <Loader pizzaBox={pizzaBox} />}
        {!isLoading(props) && <WebView {...props} />}
      </>
    );
    return WithWebViewLoader;
  };
