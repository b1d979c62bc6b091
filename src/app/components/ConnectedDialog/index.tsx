import { ComingContext } from '@components/lazyComponent';
import { useRoomForWindow } from '@platform/window';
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

/**
 * Returns the dialog to render: the first of the queue, once the previous window has closed. Its number resets the
 * component if two dialogs of the same type follow each other.
 */
const useDrawn = (first?: DialogDescriptor) => {
  const hasRoom = useRoomForWindow();
  const [drawn, setDrawn] = useState({ dialog: first, number: 0 });
  if (drawn.dialog !== first && hasRoom) setDrawn({ dialog: first, number: drawn.number + 1 });
  return drawn;
};

/** Shows the first dialog of the queue above all screens. */
export const ConnectedDialog = () => {
  const dispatch = useAppDispatch();
  const { dialogs, visible } = useAppSelector(state => state.dialog);
  const { dialog, number } = useDrawn(dialogs[0]);
  if (!dialog) return null;
  const shared = {
    visible: visible && dialog === dialogs[0],
    onCloseDialog: () => dispatch(dialogActions.closeDialog(closingTimes[dialog.dialogType], dialog)),
  };
  // This dialog can't be closed, because the order continues behind it.
  const canLeave = dialog.dialogType !== 'creatingOrder';
  return (
    <ComingContext.Provider key={number} value={<LoadingDialog {...shared} dialogContent={{ canLeave }} />}>
      <Dialog {...shared} dialog={dialog} />
    </ComingContext.Provider>
  );
};
