import type { PayloadAction } from '@reduxjs/toolkit';

/** A slice's state as its reducers see it: its values are there to be assigned. */
export type Assignable<State> = { -readonly [Key in keyof State]: State[Key] };

/** `reducers: { SET_STORE: put('selectedStore') }` lets an action put its payload under a key of the slice. */
export const putting =
  <State extends object>() =>
  <Key extends keyof State>(key: Key) =>
  (state: Assignable<State>, { payload }: PayloadAction<State[Key]>): void => {
    state[key] = payload;
  };

/** The actions that a slice's reducers answer to. */
export type ActionsOf<Slice extends { actions: Record<string, (...args: never[]) => unknown> }> = ReturnType<
  Slice['actions'][keyof Slice['actions']]
>;
