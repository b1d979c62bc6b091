import { polling } from './polling';
import type { ApiResponse, Failure } from './response';

const job = { token: 'job-1' };
const start = Promise.resolve({ ok: true, status: 202, data: job } as const);
const running: ApiResponse<string> = { ok: true, status: 204, data: '' };
const refused: Failure = { ok: false, status: 422, problem: 'REFUSED', data: { code: 1060 } };

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Returns the result of polling after the given time. */
const after = async <Result>(milliseconds: number, result: Promise<Result>) => {
  const done = jest.fn();
  result.then(done);
  await jest.advanceTimersByTimeAsync(milliseconds);
  return done.mock.lastCall?.[0];
};

test('a job’s result comes without waiting, when it is there at once', async () => {
  const answer: ApiResponse<string> = { ok: true, status: 200, data: 'card' };
  const readStatus = jest.fn(async () => answer);
  expect(await after(0, polling.poll({ start, readStatus }))).toEqual({ end: 'done', answer });
  expect(readStatus.mock.calls).toEqual([[job]]);
});

test('a start that is refused refuses the whole', async () => {
  const readStatus = jest.fn();
  const polled = polling.poll({ start: Promise.resolve(refused), readStatus });
  expect(await after(0, polled)).toEqual({ end: 'refused', answer: refused });
  expect(readStatus).not.toHaveBeenCalled();
});

test('a job is asked for every second, and may still run when the time is over', async () => {
  const readStatus = jest.fn(async () => running);
  const result = polling.singlePoll({ readStatus, job });
  expect(await after(24_999, result)).toBeUndefined();
  expect(readStatus).toHaveBeenCalledTimes(25);
  expect(await after(1, result)).toEqual({ end: 'unknown' });
});

test('a job that fails is refused', async () => {
  const readStatus = jest.fn<Promise<ApiResponse<string>>, []>(async () => running);
  readStatus.mockResolvedValueOnce(running).mockResolvedValueOnce(refused);
  const polled = polling.poll({ start, readStatus, interval: 500 });
  expect(await after(500, polled)).toEqual({ end: 'refused', answer: refused });
});
