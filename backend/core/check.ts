import type { z } from 'zod';
import { refuseField } from './refusal';

type Issue = z.core.$ZodIssue;

const place = (path: readonly PropertyKey[]) =>
  path.reduce<string>((text, part) => {
    if (typeof part === 'number') return `${text}[${part}]`;
    return text ? `${text}.${String(part)}` : String(part);
  }, '');

/** Selects the errors to report for a value that fits none of several forms: those of the closest form. */
function nearest(forms: readonly Issue[][]) {
  const depth = (issues: Issue[]) => Math.max(...issues.map(issue => issue.path.length));
  return [...forms].sort((a, b) => depth(b) - depth(a) || a.length - b.length)[0] ?? [];
}

function explain(issue: Issue, parents: readonly PropertyKey[] = []): string[] {
  const path = [...parents, ...issue.path];
  if (issue.code === 'unrecognized_keys')
    return issue.keys.map(key => `${place([...path, key])}: unknown key`);
  if (issue.code === 'invalid_union' && issue.errors.length > 0) {
    return nearest(issue.errors).flatMap(inner => explain(inner, path));
  }
  return [`${place(path) || 'body'}: ${issue.message}`];
}

/** Returns the checked value, or throws a refusal that lists all errors with their places. */
export function check<S extends z.ZodType>(schema: S, value: unknown): z.output<S> {
  const result = schema.safeParse(value);
  if (result.success) return result.data;
  return refuseField(result.error.issues.flatMap(issue => explain(issue)).join('; '));
}
