import type { SimpleContent } from '../contents';
import type { DialogDescriptor } from '../types';

export type OnClose = DialogDescriptor['onCloseDialog'];

/** Creates a dialog with a title, a message and one or two buttons. */
export const simple = (dialogContent: SimpleContent, onCloseDialog?: OnClose): DialogDescriptor => ({
  dialogType: 'simpleDialog',
  dialogContent,
  onCloseDialog,
});
