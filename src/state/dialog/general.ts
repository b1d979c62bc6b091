import { strings } from '@translations/home';
import { registerDialogs } from './registry';
import type { DialogDescriptor, DialogOf } from './types';

type OnClose = DialogDescriptor['onCloseDialog'];

declare module './registry' {
  interface Dialogs {
    /** Stays until it is closed or another dialog takes its place. */
    loading: () => DialogDescriptor;
    /** The same with the animated pizza box. */
    loadingOrderCreated: () => DialogDescriptor;
    /** Tells what went wrong, in a text that customers understand. */
    onFailure: (message?: string, onCloseDialog?: OnClose) => DialogDescriptor;
  }
}

const warning = (title: string, message = '', onCloseDialog?: OnClose): DialogOf<'simpleDialog'> => ({
  dialogType: 'simpleDialog',
  dialogContent: { title, message, acceptText: strings.ERROR_ACCEPT(), image: 'ic_error_warning' },
  onCloseDialog,
});

registerDialogs({
  loading: () => ({ dialogType: 'loading' }),
  loadingOrderCreated: () => ({ dialogType: 'loading', dialogContent: { pizzaSpinner: true } }),
  onFailure: (message, onCloseDialog) => warning(strings.ERROR_TITLE(), message, onCloseDialog),
});
