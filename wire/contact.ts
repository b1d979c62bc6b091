import { z } from 'zod';

export const contactMotives = [
  'tengo_un_reclamo',
  'tengo_una_pregunta/_solicitud',
  'quiero_eliminar_mi_cuenta',
] as const;

/** A field of the help desk's form. If the value is absent, the field was left empty. */
const field = <Id extends number, Value extends z.ZodType>(id: Id, value: Value) =>
  z.strictObject({ id: z.literal(id), value: value.optional() });

export const contactRequest = z.strictObject({
  request: z.strictObject({
    requester: z.strictObject({ name: z.string().optional(), email: z.string() }),
    custom_fields: z.tuple([
      field(114098725674, z.string().describe('phone')),
      field(360007435214, z.string().describe('store')),
      field(114098697193, z.string().describe('receipt number')),
      field(114096562673, z.string().describe('description')),
      field(360001637513, z.string().describe('e-mail')),
      field(114098725514, z.string().describe('name')),
      field(360006507473, z.enum(contactMotives).nullable().describe('motive')),
    ]),
    subject: z.string().min(1),
    comment: z.strictObject({
      type: z.literal('Comment'),
      body: z.string().min(1),
      /** The tokens of uploaded pictures. */
      uploads: z.array(z.string()),
    }),
    email_ccs: z.tuple([
      z.strictObject({ user_name: z.string().optional(), user_email: z.string(), action: z.literal('put') }),
    ]),
  }),
});

export type ContactRequest = z.infer<typeof contactRequest>;
