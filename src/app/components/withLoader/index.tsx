import { Loader } from '@components/Loader';
import type { ComponentType } from 'react';

/** Shows the loader in place of a view for as long as the view's properties say that it loads. */
export const withLoader =
  <Props extends object>(isLoading: (props: Props) => unknown, pizzaBox = false) =>
  (View: ComponentType<Props>) => {
    const WithLoader = (props: Props) =>
      isLoading(props) ? <Loader pizzaBox={pizzaBox} /> : <View {...props} />;
    return WithLoader;
  };
