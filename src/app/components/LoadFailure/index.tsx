import { ErrorState, type ErrorStateProps } from '@components/ErrorState';
import { getErrorMessage, getResponseError } from '@services/apiErrors';
import { isRefusal, type Problem } from '@services/http/response';
import { signInAgain } from '@state/auth/session/signInAgain';
import { useAppDispatch } from '@state/hooks';

interface Props extends Omit<ErrorStateProps, 'description' | 'handleError'> {
  /** What went wrong, as the store keeps it. */
  error: unknown;
  onRetry: () => unknown;
}

export const failureText = (error: unknown) =>
  getErrorMessage(getResponseError({ ok: false, problem: error as Problem }));

/**
 * Tells why something couldn't be loaded, and lets the customer try again. If the backend has refused it because the
 * session has ended, that needs a new sign-in. After a lost connection it doesn't: help and stores are for everybody.
 */
export const LoadFailure = ({ error, onRetry, ...panel }: Props) => {
  const dispatch = useAppDispatch();
  const tryAgain = async () => {
    if (!isRefusal(error) || !(await dispatch(signInAgain()))) await onRetry();
  };
  return <ErrorState {...panel} description={failureText(error)} handleError={tryAgain} />;
};
