import { ModalCloseButton } from '@components/ModalCloseButton';
import { authActions } from '@state/auth/actions';
import { useAppDispatch } from '@state/hooks';

/** Closing the screen signs the customer out; nothing waits for that. */
export const ClearSessionCloseButton = () => {
  const dispatch = useAppDispatch();
  return <ModalCloseButton onClose={() => dispatch(authActions.clearUserSession())} />;
};
