/*
 * Holds the queue of dialogs and, apart from it, whether the first one shows. The two change
 * independently: CLOSE_DIALOG keeps the queue and DELETE_DIALOGS keeps the flag, so a caller that
 * wants both effects dispatches both.
 */
import { createSlice } from '@reduxjs/toolkit';
import { type Assignable, putting } from '../core/reducers';
import type { DialogDescriptor } from './types';

interface DialogState {
  /** The queue of dialogs. The first one is visible. */
  readonly dialogs: readonly DialogDescriptor[];
  readonly visible: boolean;
}

const initialState: DialogState = { dialogs: [], visible: false };

export const dialogSlice = createSlice({
  name: '@@DIALOG',
  initialState,
  reducers: {
    SET_DIALOGS: putting<DialogState>()('dialogs'),
    DELETE_DIALOGS: (state: Assignable<DialogState>) => {
      state.dialogs = [];
    },
    SHOW_DIALOG: state => {
      state.visible = true;
    },
    CLOSE_DIALOG: state => {
      state.visible = false;
    },
  },
});
