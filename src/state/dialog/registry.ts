import type { DialogDescriptor } from './types';

/**
 * What each named dialog needs to be queued: nothing, or the arguments of its maker. Features add the names
 * of their dialogs here, by declaration merging, and the makers with `registerDialogs`. So a thunk can queue
 * a dialog whose buttons lead back to that same thunk's feature.
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled where the dialogs are made
export interface Dialogs {}

export type DialogMaker = (...options: never[]) => DialogDescriptor;

const makers = new Map<string, DialogMaker>();

export const registerDialogs = (registered: Partial<Dialogs>) => {
  for (const [name, maker] of Object.entries(registered)) makers.set(name, maker as DialogMaker);
};

export const getDialog = <Name extends keyof Dialogs>(name: Name): Dialogs[Name] => {
  const maker = makers.get(name);
  if (!maker) throw new Error(`No feature has registered the dialog "${name}"`);
  return maker as Dialogs[Name];
};
