import { completeState } from '../core/completeState';
import { sliceReducer } from '../core/reducer';

const initialState = completeState({ dialogs: [], visible: false });

export type DialogState = typeof initialState;

export const dialogReducer = sliceReducer({ initialState });
