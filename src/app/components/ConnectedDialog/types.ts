import type { DialogOf, DialogType } from '@state/dialog/types';

/** What the host gives to the component of a dialog. */
export interface DialogProps<Type extends DialogType> {
  visible: boolean;
  dialogContent: DialogOf<Type>['dialogContent'];
  /** Closes this dialog, and no other. */
  onCloseDialog: () => void;
}
