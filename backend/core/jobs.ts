import { randomBytes } from 'node:crypto';
import { setTimeout as wait } from 'node:timers/promises';
import type { JobFault } from './faults';
import { asRefusal } from './refusal';
import { noContent, Reply, toReply } from './reply';

const READABLE_MS = 10 * 60 * 1000;

/** The path at which the job's result is read: that for orders and payments, or that for cards. */
export type JobQueue = 'orders' | 'users';

interface Job {
  queue: JobQueue;
  result?: Reply;
  /** Settles with the result; never for a job that never ends. */
  done: Promise<void>;
  timer?: NodeJS.Timeout;
}

/** Runs long operations. They answer at once with a token, with which the result is read later. */
export class Jobs {
  private jobs = new Map<string, Job>();

  constructor(private readonly duration: number) {}

  /** Starts a job. The work runs when its time is over, so a job that never ends has no effect. */
  start(queue: JobQueue, work: () => unknown, fault: JobFault = {}) {
    const token = `job-${randomBytes(8).toString('hex')}`;
    const job: Job = { queue, done: new Promise(() => {}) };
    this.jobs.set(token, job);
    if (fault.never) return token;
    job.done = new Promise(resolve => {
      const finish = async () => {
        job.result = fault.status ? new Reply(fault.status, fault.body) : await settle(work);
        job.timer = setTimeout(() => this.jobs.delete(token), READABLE_MS).unref();
        resolve();
      };
      job.timer = setTimeout(finish, fault.after_ms ?? this.duration).unref();
    });
    return token;
  }

  /** The result, or 204 while the job runs; `patience` is how long to wait for the result. */
  async read(queue: JobQueue, token: string, patience = 0): Promise<Reply | undefined> {
    const job = this.jobs.get(token);
    if (job?.queue !== queue) return undefined;
    if (!job.result && patience > 0)
      await Promise.race([job.done, wait(patience, undefined, { ref: false })]);
    return job.result ?? noContent;
  }

  clear() {
    for (const job of this.jobs.values()) clearTimeout(job.timer);
    this.jobs.clear();
  }
}

/** Runs the work. A job without a result still needs a body, because 204 means that it is running. */
async function settle(work: () => unknown) {
  try {
    return toReply((await work()) ?? {});
  } catch (error) {
    return asRefusal(error).toReply();
  }
}
