import type { DialogOf, DialogType } from '@state/dialog/types';

/** The properties that each dialog's component receives. */
export interface DialogProps<Type extends DialogType> {
  visible: boolean;
  dialogContent: DialogOf<Type>['dialogContent'];
  /** Closes this dialog, and no other. */
  onCloseDialog: () => void;
}
