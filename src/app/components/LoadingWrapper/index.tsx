import { Loader } from '@components/Loader';
import type { ReactNode } from 'react';

interface Props {
  loading: boolean;
  /** Set once the content has been loaded, it stays on screen during later loads. */
  refreshed?: boolean;
  children?: ReactNode;
}

export const LoadingWrapper = ({ loading, refreshed = false, children }: Props) =>
  loading && !refreshed ? <Loader pizzaBox /> : children;
