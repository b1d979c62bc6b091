import { ErrorState, type ErrorStateProps } from '@components/ErrorState';
import type { ComponentType } from 'react';

/** Replaces a view by a message while its properties say that it is empty. */
export const withEmptyState =
  <Props extends object>(isEmpty: (props: Props) => unknown, panelOf: (props: Props) => ErrorStateProps) =>
  (View: ComponentType<Props>) => {
    const WithEmptyState = (props: Props) =>
      isEmpty(props) ? <ErrorState {...panelOf(props)} /> : <View {...props} />;
    return WithEmptyState;
  };
