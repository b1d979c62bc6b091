import { createTestStore } from '../../../test/store';
import { dialogActions } from './actions';
import type { DialogDescriptor } from './types';

const a: DialogDescriptor = { dialogType: 'a' };
const b: DialogDescriptor = { dialogType: 'b' };
const c: DialogDescriptor = { dialogType: 'c' };
const { showDialog, showDialogs, closeDialog } = dialogActions;

const setUp = () => {
  const { dispatch, getState } = createTestStore();
  const now = () => {
    const { dialogs, visible } = getState().dialog;
    return `${dialogs.map(({ dialogType }) => dialogType).join('')} ${visible ? 'shown' : 'hidden'}`;
  };
  const after = (milliseconds: number) => {
    jest.advanceTimersByTime(milliseconds);
    return now();
  };
  return { dispatch, now, after };
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a dialog takes the place of all others and opens anew', () => {
  const { dispatch, now, after } = setUp();
  dispatch(showDialogs([a, b]));
  expect(after(0)).toBe('ab shown');
  dispatch(showDialog(c));
  expect([now(), after(0)]).toEqual(['c hidden', 'c shown']);
});

test('queued dialogs follow one another', () => {
  const { dispatch, now, after } = setUp();
  dispatch(showDialogs([a, b]));
  dispatch(showDialogs([c]));
  after(0);
  dispatch(closeDialog());
  expect([now(), after(0)]).toEqual(['bc hidden', 'bc shown']);
  dispatch(closeDialog());
  after(0);
  dispatch(closeDialog());
  expect(after(1000)).toBe(' hidden');
});

test('a dialog that slides out stays queued until it has gone, and takes no other with it', () => {
  const { dispatch, now, after } = setUp();
  dispatch(showDialog(a));
  after(0);
  dispatch(closeDialog(300));
  expect(now()).toBe('a hidden');
  dispatch(showDialog(b));
  expect(after(300)).toBe('b shown');
});

test('closing a dialog that is no longer on screen closes nothing', () => {
  const { dispatch, after } = setUp();
  dispatch(showDialog(a));
  dispatch(showDialog(b));
  after(0);
  dispatch(closeDialog(0, a));
  expect(after(0)).toBe('b shown');
});
