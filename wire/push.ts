import { z } from 'zod';

/** A message that a phone receives from the push service. */
export const pushMessage = z.strictObject({
  id: z.string().optional(),
  type: z.enum(['tracking', 'marketing', 'nps']),
  status: z.string().optional(),
  message: z.string(),
  url: z.string().optional(),
  total_notifications: z.string().optional(),
  data: z.record(z.string(), z.unknown()).optional(),
});

export type PushMessage = z.infer<typeof pushMessage>;
