import { randomBytes } from 'node:crypto';
import type { JobFault } from './faults';
import { Refusal } from './refusal';
import { noContent, Reply, toReply } from './reply';

const READABLE_MS = 10 * 60 * 1000;

/** Where the result is read: orders and payments, or cards. */
export type JobQueue = 'orders' | 'users';

interface Job {
  queue: JobQueue;
  result?: Reply;
  timer?: NodeJS.Timeout;
}

/** Long work: it answers at once with a token, by which its result is read later. */
export class Jobs {
  private jobs = new Map<string, Job>();

  constructor(private readonly duration: number) {}

  /** The work runs at the end of the job's time, so a job that never ends has done nothing. */
  start(queue: JobQueue, work: () => unknown, fault: JobFault = {}) {
    const token = `job-${randomBytes(8).toString('hex')}`;
    const job: Job = { queue };
    this.jobs.set(token, job);
    if (fault.never) return token;
    const finish = async () => {
      job.result = fault.status ? new Reply(fault.status, fault.body) : await settle(work);
      job.timer = setTimeout(() => this.jobs.delete(token), READABLE_MS).unref();
    };
    job.timer = setTimeout(finish, fault.after_ms ?? this.duration).unref();
    return token;
  }

  read(queue: JobQueue, token: string): Reply | undefined {
    const job = this.jobs.get(token);
    return job?.queue === queue ? (job.result ?? noContent) : undefined;
  }

  clear() {
    for (const job of this.jobs.values()) clearTimeout(job.timer);
    this.jobs.clear();
  }
}

/** A job that has nothing to tell still needs a body, since 204 says that it runs. */
async function settle(work: () => unknown) {
  try {
    return toReply((await work()) ?? {});
  } catch (error) {
    if (error instanceof Refusal) return error.toReply();
    console.error(error);
    return new Reply(500, { code: 9999, description: 'DEFAULT_ERROR', message: 'A job failed' });
  }
}
