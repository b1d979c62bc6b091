import { actionTypes } from '../core/actionTypes';

export const dialogActionTypes = actionTypes(
  '@@DIALOG',
  [],
  ['CLOSE_DIALOG', 'DELETE_DIALOGS', 'SHOW_DIALOG', 'SET_DIALOGS'],
);

/** A dialog as it waits in the queue. */
export interface DialogDescriptor {
  /** Chooses the component that draws the dialog. */
  dialogType: string;
  /** What that component shows and calls. */
  dialogContent?: object;
  /** Runs whenever the dialog is closed, but not when another one takes its place. */
  onCloseDialog?: (delay?: number) => void;
}
