import { HeaderBackButton, type HeaderBackButtonProps } from '@react-navigation/elements';
import { useAppDispatch } from '@state/hooks';
import { whenSettled } from '@state/nav/closing';

/** The header's way back. */
export const BackButton = ({ onPress, ...props }: HeaderBackButtonProps) => {
  const dispatch = useAppDispatch();
  return <HeaderBackButton {...props} onPress={() => dispatch(whenSettled(() => onPress?.()))} />;
};
