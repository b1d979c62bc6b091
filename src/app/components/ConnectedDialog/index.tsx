import { ComingContext } from '@components/lazyComponent';
import { dialogActions } from '@state/dialog/actions';
import type { DialogDescriptor, DialogOf, DialogType } from '@state/dialog/types';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { type ComponentType, useState } from 'react';
import { LoadingDialog } from './components/LoadingDialog';
import { closingTimes, dialogComponents } from './dialogComponents';
import type { DialogProps } from './types';

interface Props<Type extends DialogType> extends Pick<DialogProps<Type>, 'visible' | 'onCloseDialog'> {
  dialog: DialogOf<Type>;
}

const Dialog = <Type extends DialogType>({ dialog, ...props }: Props<Type>) => {
  const Component: ComponentType<DialogProps<Type>> = dialogComponents[dialog.dialogType];
  return <Component {...props} dialogContent={dialog.dialogContent} />;
};

/** Numbers the dialogs as they come on screen, so that one after another of its type begins anew. */
const useNumberOf = (dialog?: DialogDescriptor) => {
  const [last, setLast] = useState({ dialog, number: 0 });
  if (last.dialog !== dialog) setLast({ dialog, number: last.number + 1 });
  return last.number;
};

/** Draws the first dialog of the queue, above all screens. */
export const ConnectedDialog = () => {
  const dispatch = useAppDispatch();
  const { dialogs, visible } = useAppSelector(state => state.dialog);
  const [first] = dialogs;
  const number = useNumberOf(first);
  if (!first) return null;
  const close = () => dispatch(dialogActions.closeDialog(closingTimes[first.dialogType], first));
  // An order goes on being made behind its dialog.
  const canLeave = first.dialogType !== 'creatingOrder';
  return (
    <ComingContext.Provider
      key={number}
      value={<LoadingDialog visible={visible} dialogContent={{ canLeave }} onCloseDialog={close} />}
    >
      <Dialog dialog={first} visible={visible} onCloseDialog={close} />
    </ComingContext.Provider>
  );
};
