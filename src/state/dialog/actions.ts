import type { Thunk } from '../core/actions';
import { dialogSlice } from './slice';
import type { DialogDescriptor } from './types';

/** The pause between closing a dialog and showing the next, so that the window opens again. */
const DELAY_DIALOGS_STACK = 0;

const { SET_DIALOGS, DELETE_DIALOGS, SHOW_DIALOG, CLOSE_DIALOG } = dialogSlice.actions;

const addDialogsToStack =
  (descriptors: readonly DialogDescriptor[]): Thunk =>
  (dispatch, getState) => {
    dispatch(SET_DIALOGS([...getState().dialog.dialogs, ...descriptors]));
  };

const clearAndShowDialogs = (): Thunk => dispatch => {
  dispatch(CLOSE_DIALOG());
  setTimeout(() => dispatch(SHOW_DIALOG()), DELAY_DIALOGS_STACK);
};

const removeDialog =
  (closed: DialogDescriptor): Thunk =>
  (dispatch, getState) => {
    const { dialogs } = getState().dialog;
    if (!dialogs.includes(closed)) return;
    const remaining = dialogs.filter(dialog => dialog !== closed);
    dispatch(SET_DIALOGS(remaining));
    if (remaining.length > 0) dispatch(clearAndShowDialogs());
  };

export const dialogActions = {
  /** Shows a dialog in place of all others. Those with `mustBeRead` stay, and are shown before it. */
  showDialog:
    (descriptor: DialogDescriptor): Thunk =>
    (dispatch, getState) => {
      const { dialogs } = getState().dialog;
      dispatch(SET_DIALOGS([...dialogs.filter(({ mustBeRead }) => mustBeRead), descriptor]));
      if (!dialogs[0]?.mustBeRead) dispatch(clearAndShowDialogs());
    },

  /** Adds dialogs to the end of the queue. A visible dialog remains until it is closed. */
  showDialogs:
    (descriptors: readonly DialogDescriptor[]): Thunk =>
    (dispatch, getState) => {
      dispatch(addDialogsToStack(descriptors));
      if (!getState().dialog.visible) dispatch(clearAndShowDialogs());
    },

  /** Closes the current dialog, and drops all others of the queue. */
  closeDialogs: (): Thunk => dispatch => {
    dispatch(CLOSE_DIALOG());
    dispatch(DELETE_DIALOGS());
  },

  /**
   * Closes the current dialog, and shows the next. With a delay in milliseconds the closed one remains in the queue,
   * hidden, until its animation has ended. A dialog that closes itself passes its own record: its callback runs, and no
   * other dialog is closed if one has replaced it by then, or still comes first.
   */
  closeDialog:
    (delay = 0, itself?: DialogDescriptor): Thunk =>
    (dispatch, getState) => {
      const first = () => getState().dialog.dialogs[0];
      if (itself && itself === first()) itself.onCloseDialog?.(delay);
      if (itself && itself !== first()) {
        dispatch(SET_DIALOGS(getState().dialog.dialogs.filter(dialog => dialog !== itself)));
        return;
      }
      dispatch(CLOSE_DIALOG());
      const closed = first();
      if (!closed) return;
      if (delay > 0) setTimeout(() => dispatch(removeDialog(closed)), delay);
      else dispatch(removeDialog(closed));
    },
};
