import { CloseIconButton } from '@components/CloseIconButton';
import { useAppDispatch } from '@state/hooks';
import { pop } from '@state/nav/actions';
import { whenSettled } from '@state/nav/closing';

interface Props {
  /** Runs before the screen closes. */
  onClose?: () => void;
}

/** The button that closes the current screen. */
export const ModalCloseButton = ({ onClose }: Props) => {
  const dispatch = useAppDispatch();
  const close = () => {
    onClose?.();
    dispatch(pop());
  };
  return <CloseIconButton labelVisible={false} onClose={() => dispatch(whenSettled(close))} />;
};
