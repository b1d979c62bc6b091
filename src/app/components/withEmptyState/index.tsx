import { ErrorState, type ErrorStateProps } from '@components/ErrorState';
import type { ComponentType } from 'react';

/** Shows an `ErrorState` in place of a view for as long as the view's properties say that it is empty. */
export const withEmptyState =
  <Props extends object>(isEmpty: (props: Props) => unknown, mapProps: (props: Props) => ErrorStateProps) =>
  (View: ComponentType<Props>) => {
    const WithEmptyState = (props: Props) =>
      isEmpty(props) ? <ErrorState {...mapProps(props)} /> : <View {...props} />;
    return WithEmptyState;
  };
