import { retry } from '@utils/retry';
import { type ApiResponse, type Failure, isAnswered, isRefusedFor, type Success } from './response';

/**
 * How following a job has ended. Of one that still runs when the waiting time is over, or that the backend remembers no
 * more, the end is `unknown`.
 */
export type JobEnd<Result> =
  | { end: 'done'; answer: Success<Result> }
  | { end: 'refused'; answer: Failure }
  | { end: 'unknown' };

/** A job whose end is unknown counts as failed. */
export const answerOf = <Result>(job: JobEnd<Result>): ApiResponse<Result> =>
  job.end === 'unknown' ? { ok: false, problem: 'TIMEOUT_ERROR' } : job.answer;

interface Waiting {
  /** Between two looks at the job, in milliseconds. */
  interval?: number;
  /** After which the job is no longer asked for, in milliseconds. */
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

/** The backend remembers jobs for some minutes: a phone that has slept asks too late. */
export const isForgotten = (answer: ApiResponse) => isRefusedFor(answer, 'JOB_NOT_FOUND');

/** Whether this reading of a job is its last. */
export const hasEnded = (answer: ApiResponse) => isAnswered(answer) && answer.status !== JOB_RUNS;

/** Long server operations answer with a job, whose state is then asked for until it has ended. */
export const polling = {
  /** Starts a job and follows it; a start that is refused refuses the whole. */
  poll: async <Job, Result>({ start, ...rest }: NewJob<Job, Result>): Promise<JobEnd<Result>> => {
    const started = await start;
    return started.ok
      ? polling.singlePoll({ job: started.data, ...rest })
      : { end: 'refused', answer: started };
  },

  /** Follows a job that was started earlier. It goes on while a reading's answer is lost. */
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
