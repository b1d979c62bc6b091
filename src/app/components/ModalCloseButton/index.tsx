import { CloseIconButton } from '@components/CloseIconButton';
import { useAppDispatch } from '@state/hooks';
import { pop } from '@state/nav/actions';

interface Props {
  /** Runs before the screen closes. */
  onClose?: () => void;
}

/** Closes the screen on show. */
export const ModalCloseButton = ({ onClose }: Props) => {
  const dispatch = useAppDispatch();
  const close = () => {
    onClose?.();
    dispatch(pop());
  };
  return <CloseIconButton labelVisible={false} onClose={close} />;
};
