import type { ApiResponse } from './response';

type StatusRequest<Job, Result> = (job: Job) => Promise<ApiResponse<Result>>;

const JOB_RUNS = 204;

const wait = (milliseconds: number) => new Promise(resolve => setTimeout(resolve, milliseconds));

const readUntilDone = async <Job, Result>(
  readStatus: StatusRequest<Job, Result>,
  job: Job,
  interval: number,
  timeout: number,
): Promise<ApiResponse<Result>> => {
  const deadline = Date.now() + timeout;
  for (;;) {
    const response = await readStatus(job);
    if (response.status !== JOB_RUNS || Date.now() >= deadline) return response;
    await wait(interval);
  }
};

/**
 * Long server operations answer with a job, whose state is then asked for until it has ended. One that runs
 * on past the time-out resolves with its last 204 answer: `ok`, but without a body. Callers that need to
 * know whether it has ended look at the body or the status.
 */
export const polling = {
  /** Waits for the starting call and follows its job; a refused start is the result itself. */
  poll: async <Job, Result>(
    start: Promise<ApiResponse<Job>>,
    readStatus?: StatusRequest<Job | undefined, Result>,
    interval = 1000,
    timeout = 25_000,
    /** When off, an ending without a body counts as a failure. */
    raw = true,
  ): Promise<ApiResponse<Job | Result>> => {
    const started = await start;
    if (!started.ok || !readStatus) return started;
    const ended = await readUntilDone(readStatus, started.data, interval, timeout);
    return raw || ended.data ? ended : { ok: false };
  },

  /** Follows a job that was started earlier. */
  singlePoll: <Job, Result>(
    readStatus: StatusRequest<Job, Result>,
    job: Job,
    interval = 1000,
    timeout = 25_000,
  ) => readUntilDone(readStatus, job, interval, timeout),
};
