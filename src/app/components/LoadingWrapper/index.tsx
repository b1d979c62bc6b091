import { Loader } from '@components/Loader';
import type { ReactNode } from 'react';

interface Props {
  loading: boolean;
  /** Whether the content has loaded before, so that it stays visible during later loads. */
  refreshed?: boolean;
  children?: ReactNode;
}

export const LoadingWrapper = ({ loading, refreshed = false, children }: Props) =>
  loading && !refreshed ? <Loader pizzaBox /> : children;
