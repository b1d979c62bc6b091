/*
 * Holds the queue of dialogs and whether its first one shows, starting empty and hidden. Showing,
 * closing and deleting each store a fixed value, while SET_DIALOGS stores what its action carries.
 */
import { onReadValue, onSetValue } from '../core/handlers';
import { sliceReducer } from '../core/reducer';
import { type DialogDescriptor, dialogActionTypes as types } from './types';

export interface DialogState {
  /** The first one is on screen; the others wait behind it. */
  dialogs: readonly DialogDescriptor[];
  visible: boolean;
}

const initialState: DialogState = { dialogs: [], visible: false };

export const dialogReducer = sliceReducer({
  initialState,
  handlers: {
    [types.CLOSE_DIALOG]: onSetValue(false),
    [types.SHOW_DIALOG]: onSetValue(true),
    [types.DELETE_DIALOGS]: onSetValue([]),
    [types.SET_DIALOGS]: onReadValue,
  },
});
