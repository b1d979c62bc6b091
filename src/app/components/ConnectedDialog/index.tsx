import { dialogActions } from '@state/dialog/actions';
import type { DialogOf, DialogType } from '@state/dialog/types';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { type ComponentType, Suspense } from 'react';
import { dialogComponents } from './dialogComponents';
import type { DialogProps } from './types';

interface Props<Type extends DialogType> extends Pick<DialogProps<Type>, 'visible' | 'onCloseDialog'> {
  dialog: DialogOf<Type>;
}

const Dialog = <Type extends DialogType>({ dialog, ...props }: Props<Type>) => {
  const Component: ComponentType<DialogProps<Type>> = dialogComponents[dialog.dialogType];
  return <Component {...props} dialogContent={dialog.dialogContent} />;
};

/** Draws the first dialog of the queue, above all screens. */
export const ConnectedDialog = () => {
  const dispatch = useAppDispatch();
  const { dialogs, visible } = useAppSelector(state => state.dialog);
  const [first] = dialogs;
  if (!first) return null;
  const { closeDelay } = dialogComponents[first.dialogType];
  const close = () => dispatch(dialogActions.closeDialog(closeDelay, first));
  return (
    <Suspense fallback={null}>
      <Dialog dialog={first} visible={visible} onCloseDialog={close} />
    </Suspense>
  );
};
