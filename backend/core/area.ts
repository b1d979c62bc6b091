import { z } from 'zod';
import { check } from './check';
import type { Endpoint } from './endpoint';
import type { Page } from './page';
import type { Scene } from './scene';
import type { Service } from './service';

/** Records that the control calls can change: `PATCH /control/data/{kind}/{id}`. */
export interface Changeable {
  kind: string;
  /** Returns the changed record, or undefined when there is none with this id. */
  change(scene: Scene, id: number | undefined, changes: unknown): object | undefined;
}

/** Whether null removes the field. It does so for optional fields, unless null is one of their values. */
function isTakenAway(field: z.core.$ZodType | undefined, value: unknown) {
  const accepts = (tried: unknown) => field !== undefined && z.safeParse(field, tried).success;
  return value === null && accepts(undefined) && !accepts(null);
}

/** Declares records whose fields can be changed. */
export function changeable<Schema extends z.ZodObject>(
  kind: string,
  schema: Schema,
  find: (scene: Scene, id: number | undefined) => z.output<Schema> | undefined,
): Changeable {
  return {
    kind,
    change(scene, id, changes) {
      const record = find(scene, id);
      if (!record) return undefined;
      const laid = Object.entries(Object(changes)).map(([name, value]) => [
        name,
        isTakenAway(schema.shape[name], value) ? undefined : value,
      ]);
      return Object.assign(record, check(z.strictObject(schema.shape).partial(), Object.fromEntries(laid)));
    },
  };
}

/** One part of the backend, as `api/index.ts` lists it. */
export interface Area {
  endpoints?: readonly Endpoint[];
  services?: readonly Service[];
  pages?: readonly Page[];
  changeables?: readonly Changeable[];
  /** Updates the records to the current time. This runs twice a second and before each request. */
  tick?(scene: Scene): void;
}
