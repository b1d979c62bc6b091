import { retry } from '@utils/retry';
import { type ApiResponse, type Failure, isAnswered, isRefusedFor, type Success } from './response';

/**
 * The result of a job. It is `unknown` if the job still runs after the waiting time, or if the backend has forgotten
 * it.
 */
export type JobEnd<Result> =
  | { end: 'done'; answer: Success<Result> }
  | { end: 'refused'; answer: Failure }
  | { end: 'unknown' };

/** Converts a job's result to an answer. An unknown result counts as a failure. */
export const answerOf = <Result>(job: JobEnd<Result>): ApiResponse<Result> =>
  job.end === 'unknown' ? { ok: false, problem: 'TIMEOUT_ERROR' } : job.answer;

interface Waiting {
  /** The pause between two requests, in milliseconds. */
  interval?: number;
  /** The time after which the app stops asking, in milliseconds. */
  timeout?: number;
}

interface StartedJob<Job, Result> extends Waiting {
  job: Job;
  readStatus: (job: Job) => Promise<ApiResponse<Result>>;
}

interface NewJob<Job, Result> extends Omit<StartedJob<Job, Result>, 'job'> {
  start: Promise<ApiResponse<Job>>;
}

const JOB_RUNS = 204;

/**
 * Whether the backend has forgotten the job. It does so after some minutes, so a phone that has slept asks too late.
 */
export const isForgotten = (answer: ApiResponse) => isRefusedFor(answer, 'JOB_NOT_FOUND');

/** Whether the answer shows that the job has ended. */
export const hasEnded = (answer: ApiResponse) => isAnswered(answer) && answer.status !== JOB_RUNS;

/** Follows the backend's long operations, which answer with a job's token first. */
export const polling = {
  /** Starts a job, and follows it until it has ended. If the start is refused, that is the result. */
  poll: async <Job, Result>({ start, ...rest }: NewJob<Job, Result>): Promise<JobEnd<Result>> => {
    const started = await start;
    return started.ok
      ? polling.singlePoll({ job: started.data, ...rest })
      : { end: 'refused', answer: started };
  },

  /** Follows a job that was started earlier. Lost answers don't stop it. */
  singlePoll: async <Job, Result>({
    job,
    readStatus,
    interval = 1000,
    timeout = 25_000,
  }: StartedJob<Job, Result>): Promise<JobEnd<Result>> => {
    const answer = await retry(() => readStatus(job), {
      isEnough: hasEnded,
      isHeard: isAnswered,
      patience: timeout,
      pause: interval,
    });
    if (!hasEnded(answer) || isForgotten(answer)) return { end: 'unknown' };
    return answer.ok ? { end: 'done', answer } : { end: 'refused', answer };
  },
};
