import { Presenter } from './Presenter';

/** How long a window's transition takes on this phone, in milliseconds. */
const FADE = 300;

const names = new Map<Presenter | undefined, string>([[undefined, '-']]);
let seen: string[];
let hasOwnSheet: boolean;

/** Simulates an iPhone that shows the windows of this presenter, unless a system dialog is open. */
const onPhone = (presenter: Presenter) => {
  let last: Presenter | undefined;
  presenter.subscribe(() => {
    const open = presenter.getOpen();
    if (open === last) return;
    last = open;
    if (hasOwnSheet) return;
    seen.push(names.get(open) ?? '');
    setTimeout(presenter.rest, FADE);
  });
  return presenter;
};

const open = (name: string, from: Presenter) => {
  const window = onPhone(new Presenter(from));
  names.set(window, name);
  return { window, close: from.show(window) };
};

beforeEach(() => {
  jest.useFakeTimers();
  seen = [];
  hasOwnSheet = false;
});
afterEach(() => jest.useRealTimers());

test('a window opens once the one before has gone', () => {
  const screens = onPhone(new Presenter());
  const { close } = open('a', screens);
  open('b', screens);
  jest.advanceTimersByTime(5000);
  expect(seen).toEqual(['a']);
  close();
  jest.advanceTimersByTime(FADE - 1);
  expect([seen, screens.isFree()]).toEqual([['a', '-'], false]);
  jest.advanceTimersByTime(1);
  expect(seen).toEqual(['a', '-', 'b']);
});

test('a window that is closed while it comes goes only then', () => {
  const screens = onPhone(new Presenter());
  open('a', screens).close();
  expect(seen).toEqual(['a']);
  jest.advanceTimersByTime(FADE);
  expect(seen).toEqual(['a', '-']);
  jest.advanceTimersByTime(FADE);
  expect(screens.isFree()).toBe(true);
});

test('a window goes after those that have opened from it', () => {
  const screens = onPhone(new Presenter());
  const { window, close } = open('a', screens);
  jest.advanceTimersByTime(FADE);
  open('bubble', window);
  jest.advanceTimersByTime(FADE);
  close();
  expect([names.get(screens.getOpen()), window.getOpen()]).toEqual(['a', undefined]);
  jest.advanceTimersByTime(FADE);
  expect(screens.getOpen()).toBeUndefined();
});

test('a window that the phone refuses is asked for again', () => {
  const screens = onPhone(new Presenter());
  hasOwnSheet = true;
  open('a', screens);
  jest.advanceTimersByTime(5000);
  hasOwnSheet = false;
  jest.advanceTimersByTime(2000);
  expect(seen.at(-1)).toBe('a');
});
