import type { DialogContents } from './contents';

export type DialogType = keyof DialogContents;

type WithContent<Content> = undefined extends Content
  ? { dialogContent?: Content }
  : { dialogContent: Content };

/** A dialog of one type as it waits in the queue. */
export type DialogOf<Type extends DialogType> = WithContent<DialogContents[Type]> & {
  dialogType: Type;
  /** Runs whenever the dialog is closed, but not if another one replaces it. */
  onCloseDialog?: (delay?: number) => void;
  /** Whether the customer must read it, for instance because it tells how an order has ended. Other dialogs wait. */
  mustBeRead?: boolean;
};

/** A dialog as it waits in the queue. */
export type DialogDescriptor = { [Type in DialogType]: DialogOf<Type> }[DialogType];
