import { ModalCloseButton } from '@components/ModalCloseButton';
import { authActions } from '@state/auth/actions';
import { useAppDispatch } from '@state/hooks';

/** A close button that signs the customer out. The screen closes without waiting for that. */
export const ClearSessionCloseButton = () => {
  const dispatch = useAppDispatch();
  return <ModalCloseButton onClose={() => dispatch(authActions.clearUserSession())} />;
};
