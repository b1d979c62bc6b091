import type { html } from 'hono/html';
import { z } from 'zod';
import type { Country } from '../../wire/sets';
import { check } from './check';
import type { ParamName } from './endpoint';
import type { Jobs } from './jobs';
import type { Scene } from './scene';

export interface PageVisit {
  params: Record<string, string>;
  query: Record<string, string>;
  form: unknown;
  origin: string;
  webOrigin: string;
  jobs: Jobs;
  /** The records of a country, which the page knows by its token or path. */
  scene(country: Country): Scene;
}

interface PageCall<Path extends string, Form> extends Omit<PageVisit, 'params' | 'form'> {
  params: Record<ParamName<Path>, string>;
  form: Form;
}

/** What `layout` returns, or a whole `Response` such as `Response.redirect(url, 303)`. */
type PageAnswer = ReturnType<typeof html> | Response;

interface Declaration<Path extends string, Form extends z.ZodType> {
  method: 'GET' | 'POST';
  /** From the root: `/gateway/webpay`. */
  path: Path;
  form?: Form;
  answer(call: PageCall<Path, z.output<Form>>): PageAnswer | Promise<PageAnswer>;
}

export interface Page {
  method: 'GET' | 'POST';
  path: string;
  respond(visit: PageVisit): Promise<PageAnswer>;
}

/** A page for a person's eyes. */
export function page<const Path extends string, Form extends z.ZodType = z.ZodUnknown>({
  method,
  path,
  answer,
  ...schemas
}: Declaration<Path, Form>): Page {
  const form = schemas.form ?? (z.unknown() as z.ZodType as Form);
  return {
    method,
    path,
    respond: async visit =>
      answer({
        ...visit,
        params: visit.params as Record<ParamName<Path>, string>,
        form: check(form, visit.form),
      }),
  };
}
