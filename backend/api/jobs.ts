import { setTimeout as wait } from 'node:timers/promises';
import { open } from '../core/access';
import type { Area } from '../core/area';
import { endpoint } from '../core/endpoint';
import type { JobQueue } from '../core/jobs';
import { refuse } from '../core/refusal';

/** Cards are read for without any pause, so a job that still runs takes its time to say so. */
const PAUSE_MS = 1000;

const jobRead = (queue: JobQueue) =>
  endpoint({
    method: 'GET',
    path: `/${queue}_job`,
    access: open,
    async answer({ headers, jobs }) {
      const token = headers.get('x-job-authorization');
      if (!token) return refuse(400, 1003, 'PARAMETER_MISSING', { message: 'X-JOB-AUTHORIZATION: missing' });
      const read = () => jobs.read(queue, token) ?? refuse(404, 1022, 'JOB_NOT_FOUND');
      const result = read();
      if (result.status !== 204 || queue === 'orders') return result;
      await wait(PAUSE_MS);
      return read();
    },
  });

export const jobsArea: Area = { endpoints: [jobRead('orders'), jobRead('users')] };
