import { ErrorState, type ErrorStateProps } from '@components/ErrorState';
import type { ComponentType } from 'react';

/** Shows a panel in place of a view for as long as the view's properties say that there is nothing to show. */
export const withEmptyState =
  <Props extends object>(isEmpty: (props: Props) => unknown, panelOf: (props: Props) => ErrorStateProps) =>
  (View: ComponentType<Props>) => {
    const WithEmptyState = (props: Props) =>
      isEmpty(props) ? <ErrorState {...panelOf(props)} /> : <View {...props} />;
    return WithEmptyState;
  };
