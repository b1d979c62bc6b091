import { Loader } from '@components/Loader';
import type { ComponentType } from 'react';

/** Shows a spinner in place of a web view that can't load yet, and above one that loads invisibly. */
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
