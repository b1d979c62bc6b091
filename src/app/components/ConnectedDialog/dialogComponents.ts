import type { DialogType } from '@state/dialog/types';
import type { ComponentType } from 'react';
import { LoadingDialog } from './components/LoadingDialog';
import { SimpleDialog } from './components/SimpleDialog';
import type { DialogProps } from './types';

/** Which component draws the dialogs of each type. */
export const dialogComponents: { [Type in DialogType]: ComponentType<DialogProps<Type>> } = {
  loading: LoadingDialog,
  simpleDialog: SimpleDialog,
};
