import type { Thunk } from '../core/actions';
import { sliceActions } from '../core/sliceActions';
import type { DialogState } from './reducer';
import { type DialogDescriptor, dialogActionTypes as types } from './types';

/** Between hiding a dialog and showing the next, so that the modal opens anew. */
const DELAY_DIALOGS_STACK = 0;

const { set } = sliceActions<DialogState>();

const setDialogs = (dialogs: readonly DialogDescriptor[]) => set(types.SET_DIALOGS, 'dialogs', dialogs);
const hide = () => ({ type: types.CLOSE_DIALOG, target: 'visible' });

const addDialogsToStack =
  (descriptors: readonly DialogDescriptor[]): Thunk =>
  (dispatch, getState) => {
    dispatch(setDialogs([...getState().dialog.dialogs, ...descriptors]));
  };

const clearAndShowDialogs = (): Thunk => dispatch => {
  dispatch(hide());
  setTimeout(() => dispatch({ type: types.SHOW_DIALOG, target: 'visible' }), DELAY_DIALOGS_STACK);
};

const removeDialog =
  (closed: DialogDescriptor): Thunk =>
  (dispatch, getState) => {
    const { dialogs } = getState().dialog;
    if (!dialogs.includes(closed)) return;
    const remaining = dialogs.filter(dialog => dialog !== closed);
    dispatch(setDialogs(remaining));
    if (remaining.length > 0) dispatch(clearAndShowDialogs());
  };

export const dialogActions = {
  /** Shows a dialog in place of all that are queued. */
  showDialog:
    (descriptor: DialogDescriptor): Thunk =>
    dispatch => {
      dispatch({ type: types.DELETE_DIALOGS, target: 'dialogs' });
      dispatch(addDialogsToStack([descriptor]));
      dispatch(clearAndShowDialogs());
    },

  /** Shows dialogs one after the other, behind those already queued. */
  showDialogs:
    (descriptors: readonly DialogDescriptor[]): Thunk =>
    dispatch => {
      dispatch(addDialogsToStack(descriptors));
      dispatch(clearAndShowDialogs());
    },

  /**
   * Closes the dialog on screen and shows the next. With a delay in milliseconds the closed one stays queued,
   * hidden, until it has left the screen. A dialog that closes itself names itself: its own callback runs, and
   * nothing happens if another has taken its place, be it in that callback.
   */
  closeDialog:
    (delay = 0, itself?: DialogDescriptor): Thunk =>
    (dispatch, getState) => {
      const first = () => getState().dialog.dialogs[0];
      if (itself && itself === first()) itself.onCloseDialog?.(delay);
      if (itself && itself !== first()) return;
      dispatch(hide());
      const closed = first();
      if (!closed) return;
      if (delay > 0) setTimeout(() => dispatch(removeDialog(closed)), delay);
      else dispatch(removeDialog(closed));
    },
};
