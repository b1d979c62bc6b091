import { polling } from './polling';
import type { ApiResponse } from './response';

interface Job {
  token: string;
}

const started = Promise.resolve<ApiResponse<Job>>({ ok: true, status: 202, data: { token: 'job-1' } });
const running = { ok: true, status: 204 };

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** What the polling resolves with, once so much time has gone. */
const after = async <Result>(milliseconds: number, result: Promise<Result>) => {
  const done = jest.fn();
  result.then(done);
  await jest.advanceTimersByTimeAsync(milliseconds);
  return done.mock.lastCall?.[0];
};

test('a job’s result comes without waiting, when it is there at once', async () => {
  const read = jest.fn(async () => ({ ok: true, status: 200, data: 'card' }));
  expect(await after(0, polling.poll(started, read))).toMatchObject({ data: 'card' });
  expect(read.mock.calls).toEqual([[{ token: 'job-1' }]]);
});

test('a start that is refused is the result', async () => {
  const read = jest.fn();
  const refused = { ok: false, status: 422, data: { code: 1060 } };
  expect(await after(0, polling.poll(Promise.resolve(refused), read))).toBe(refused);
  expect(read).not.toHaveBeenCalled();
});

test('a job is asked for every second, until the answer at the end of the time', async () => {
  const read = jest.fn(async () => running);
  const result = polling.singlePoll(read, { token: 'job-1' });
  expect(await after(24_999, result)).toBeUndefined();
  expect(read).toHaveBeenCalledTimes(25);
  expect(await after(1, result)).toBe(running);
});

test.each([
  ['a job that never ends', running, { ok: false }],
  ['a job that fails', { ok: false, status: 500, data: 'why' }, { ok: false, status: 500, data: 'why' }],
])('where a result is needed, %s gives %j', async (_, status, expected) => {
  const result = polling.poll<Job, string>(started, async () => status, 1000, 2000, false);
  expect(await after(2000, result)).toEqual(expected);
});
