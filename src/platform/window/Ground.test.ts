import { Ground } from './Ground';

/** How long, in milliseconds, a window of this phone takes to come or to go. */
const FADE = 300;

/** An iPhone that shows windows from one ground, and refuses them while a sheet of its own is open. */
const setUp = () => {
  const ground = new Ground();
  const names = new Map<Ground | undefined, string>([[undefined, '']]);
  const phone = { hasOwnSheet: false, seen: [] as string[] };
  let last = '';
  ground.subscribe(() => {
    const open = names.get(ground.getOpen()) ?? '';
    if (open === last) return;
    last = open;
    if (phone.hasOwnSheet) return;
    phone.seen.push(open);
    setTimeout(ground.rest, FADE);
  });
  const show = (name: string) => {
    const window = new Ground();
    names.set(window, name);
    return ground.show(window);
  };
  return { ground, phone, show };
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a window opens once the one before has gone', () => {
  const { ground, phone, show } = setUp();
  const close = show('a');
  show('b');
  jest.advanceTimersByTime(5000);
  expect(phone.seen).toEqual(['a']);
  close();
  jest.advanceTimersByTime(FADE - 1);
  expect([phone.seen, ground.isFree()]).toEqual([['a', ''], false]);
  jest.advanceTimersByTime(1);
  expect(phone.seen).toEqual(['a', '', 'b']);
});

test('a window that is closed while it comes goes only then', () => {
  const { ground, phone, show } = setUp();
  const close = show('a');
  close();
  expect(phone.seen).toEqual(['a']);
  jest.advanceTimersByTime(FADE);
  expect(phone.seen).toEqual(['a', '']);
  jest.advanceTimersByTime(FADE);
  expect(ground.isFree()).toBe(true);
});

test('a window that the phone refuses is asked for again', () => {
  const { phone, show } = setUp();
  phone.hasOwnSheet = true;
  show('a');
  jest.advanceTimersByTime(5000);
  phone.hasOwnSheet = false;
  jest.advanceTimersByTime(2000);
  expect(phone.seen.at(-1)).toBe('a');
});
