import { z } from 'zod';
import type { Area } from '../core/area';
import { check } from '../core/check';

/** A text is stored unchanged, so that a value can also be made invalid. */
const changes = z.record(
  z.string(),
  z.unknown().transform(value => (typeof value === 'string' ? value : JSON.stringify(value))),
);

export const remoteConfigArea: Area = {
  changeables: [
    {
      kind: 'remote_config',
      change: ({ world }, _, body) => Object.assign(world.remoteConfig, check(changes, body)),
    },
  ],
};
