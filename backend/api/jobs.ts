import { open } from '../core/access';
import type { Area } from '../core/area';
import { endpoint } from '../core/endpoint';
import type { JobQueue } from '../core/jobs';
import { refuse } from '../core/refusal';

/** How long each call waits for a running job, in milliseconds. The app repeats the call for users without a pause. */
const PATIENCE_MS = { orders: 0, users: 1000 };

const jobRead = (queue: JobQueue) =>
  endpoint({
    method: 'GET',
    path: `/${queue}_job`,
    access: open,
    async answer({ headers, jobs }) {
      const token = headers.get('x-job-authorization');
      if (!token) return refuse(400, 1003, 'PARAMETER_MISSING', { message: 'X-JOB-AUTHORIZATION: missing' });
      return (await jobs.read(queue, token, PATIENCE_MS[queue])) ?? refuse(404, 1022, 'JOB_NOT_FOUND');
    },
  });

export const jobsArea: Area = { endpoints: [jobRead('orders'), jobRead('users')] };
