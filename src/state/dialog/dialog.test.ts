/*
 * Runs the dialog actions against a test store and compares the queue and its visibility as one
 * short string. Reopening goes through a timer even at a delay of 0, so under fake timers a dialog
 * stays hidden until `after` advances the clock.
 */
import { createTestStore } from '../../../test/store';
import { dialogActions } from './actions';
import type { DialogDescriptor } from './types';

const named = (message: string): DialogDescriptor => ({ dialogType: 'loading', dialogContent: { message } });
const a = named('a');
const b = named('b');
const c = named('c');
const nameOf = (dialog: DialogDescriptor) =>
  dialog.dialogType === 'loading' ? dialog.dialogContent?.message : dialog.dialogType;
const { showDialog, showDialogs, closeDialog } = dialogActions;

const setUp = () => {
  const { dispatch, getState } = createTestStore();
  // Joins the queued names in order, so two visible dialogs give 'ab shown' and an empty queue
  // gives ' hidden' with a leading space.
  const now = () => {
    const { dialogs, visible } = getState().dialog;
    const names = dialogs.map(nameOf).join('');
    return `${names} ${visible ? 'shown' : 'hidden'}`;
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

test('a dialog that must be read stays until it is closed, and the latest other one follows it', () => {
  const { dispatch, now, after } = setUp();
  // `closeDialog` compares records by identity, so the same object has to be shown and closed.
  const end = { ...a, mustBeRead: true };
  dispatch(showDialog(end));
  after(0);
  dispatch(showDialog(b));
  dispatch(showDialog(c));
  expect(now()).toBe('ac shown');
  dispatch(closeDialog(0, end));
  expect(after(0)).toBe('c shown');

  dispatch(showDialog(end));
  dispatch(showDialog(b));
  // Here b waits behind a, so it only leaves the queue, and the timer still pending from
  // `showDialog(end)` reveals a.
  dispatch(closeDialog(0, b));
  expect(after(0)).toBe('a shown');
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
  // The removal due at 300 ms no longer finds a in the queue and leaves b alone.
  expect(after(300)).toBe('b shown');
});

test('a dialog closes only itself, and runs only its own callback', () => {
  const { dispatch, now, after } = setUp();
  const onCloseDialog = jest.fn();
  const own = { ...a, onCloseDialog };
  dispatch(showDialog(own));
  dispatch(showDialog(b));
  after(0);
  dispatch(closeDialog(0, own));
  expect(after(0)).toBe('b shown');
  expect(onCloseDialog).not.toHaveBeenCalled();

  // The queue is now b, then own; closing b brings own to the front, where its callback may run.
  dispatch(showDialogs([own]));
  dispatch(closeDialog(0, b));
  after(0);
  dispatch(closeDialog(0, own));
  expect([now(), onCloseDialog.mock.calls.length]).toEqual([' hidden', 1]);
});

test('what a dialog shows in its closing stays on screen', () => {
  const { dispatch, after } = setUp();
  // The callback puts b first before `closeDialog` checks again, so own no longer leads and b
  // isn't closed.
  const own = { ...a, onCloseDialog: () => dispatch(showDialog(b)) };
  dispatch(showDialog(own));
  after(0);
  dispatch(closeDialog(0, own));
  expect(after(0)).toBe('b shown');
});
