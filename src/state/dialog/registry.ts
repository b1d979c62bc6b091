import { cards } from './entries/cards';
import { messages } from './entries/messages';
import { orders } from './entries/orders';
import type { DialogDescriptor } from './types';

/** What these do is theirs or their callers'. */
const generalDialogs = { ...messages, ...cards, ...orders };

type GeneralDialogs = typeof generalDialogs;

/**
 * The makers of all dialogs, by name. A feature whose dialogs lead back to its own thunks adds their names
 * here, by declaration merging, and the makers with `registerDialogs`. So its thunks can queue them.
 */
export interface Dialogs extends GeneralDialogs {}

type DialogMaker = (...options: never[]) => DialogDescriptor;

const makers = new Map<string, DialogMaker>(Object.entries(generalDialogs));

export const registerDialogs = (registered: Partial<Dialogs>) => {
  for (const [name, maker] of Object.entries(registered)) makers.set(name, maker);
};

/** `dispatch(dialogActions.showDialog(getDialog('onFailure')(message)))`. */
export const getDialog = <Name extends keyof Dialogs>(name: Name): Dialogs[Name] => {
  const maker = makers.get(name);
  if (!maker) throw new Error(`No feature has registered the dialog "${name}"`);
  return maker as Dialogs[Name];
};
