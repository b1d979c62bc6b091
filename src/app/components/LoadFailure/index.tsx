import { ErrorState, type ErrorStateProps } from '@components/ErrorState';
import { getErrorMessage, getResponseError } from '@services/apiErrors';
import type { Problem } from '@services/http/response';

interface Props extends Omit<ErrorStateProps, 'description' | 'handleError'> {
  /** What went wrong, as the store keeps it. */
  error: unknown;
  onRetry: () => unknown;
}

export const failureText = (error: unknown) =>
  getErrorMessage(getResponseError({ ok: false, problem: error as Problem }));

/** Tells why something couldn't be loaded, and lets the customer try again. */
export const LoadFailure = ({ error, onRetry, ...panel }: Props) => (
  <ErrorState {...panel} description={failureText(error)} handleError={onRetry} />
);
