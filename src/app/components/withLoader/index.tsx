import { Loader } from '@components/Loader';
import type { ComponentType } from 'react';

/** Replaces a view by a spinner while its properties say that it is loading. */
export const withLoader =
  <Props extends object>(isLoading: (props: Props) => unknown, pizzaBox = false) =>
  (View: ComponentType<Props>) => {
    const WithLoader = (props: Props) =>
      isLoading(props) ? <Loader pizzaBox={pizzaBox} /> : <View {...props} />;
    return WithLoader;
  };
