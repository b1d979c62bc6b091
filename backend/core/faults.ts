/*
 * Keeps the faults that were requested for a country's calls and hands them out one at a time. The
 * schemas fix what a fault may contain, and the stored types are inferred from them. `take` only
 * selects a fault and counts its use; its caller has to carry it out.
 */
import { z } from 'zod';

const status = z.int().min(200).max(599);

const jobFault = z.strictObject({
  never: z.literal(true).optional(),
  after_ms: z.int().nonnegative().optional(),
  status: status.optional(),
  body: z.unknown().optional(),
});

export const fault = z.strictObject({
  method: z.enum(['GET', 'POST', 'PUT', 'PATCH', 'DELETE']),
  path: z.string().startsWith('/'),
  times: z.int().positive().optional(),
  delay_ms: z.int().nonnegative().optional(),
  answer: z.strictObject({ status, body: z.unknown().optional() }).optional(),
  hang: z.literal(true).optional(),
  drop: z.literal(true).optional(),
  job: jobFault.optional(),
});

export type Fault = z.infer<typeof fault>;
export type JobFault = z.infer<typeof jobFault>;

/** `*` stands for one part of the path. */
export function matchesPath(pattern: string, path: string) {
  const wanted = pattern.split('/');
  const parts = path.replace(/(?<=.)\/$/, '').split('/');
  return wanted.length === parts.length && wanted.every((part, i) => part === '*' || part === parts[i]);
}

/** Failures that were asked for, by country. */
export class Faults {
  private faults: { country: string; fault: Fault; left: number }[] = [];

  add(country: string, added: Fault) {
    // Infinity minus one is still Infinity, so a fault without `times` lasts until it is cleared.
    this.faults.push({ country, fault: added, left: added.times ?? Number.POSITIVE_INFINITY });
  }

  /** The oldest fault for this call; it counts as used. */
  take(country: string, method: string, path: string): Fault | undefined {
    const hit = this.faults.find(
      one => one.country === country && one.fault.method === method && matchesPath(one.fault.path, path),
    );
    if (!hit) return undefined;
    hit.left -= 1;
    // With `times: 2`, `left` goes from 2 to 1 to 0, and the second call removes the fault.
    if (hit.left === 0) this.faults = this.faults.filter(one => one !== hit);
    return hit.fault;
  }

  list(country: string) {
    return this.faults.filter(one => one.country === country).map(one => one.fault);
  }

  clear(country?: string) {
    this.faults = country ? this.faults.filter(one => one.country !== country) : [];
  }
}
