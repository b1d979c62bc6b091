import { yupResolver } from '@hookform/resolvers/yup';
import { type FieldValues, useForm } from 'react-hook-form';
import type { InferType, ObjectSchema } from 'yup';

/**
 * Creates a form whose rules are a schema. They run after each change, and when the customer leaves a field. If the
 * record behind the form changes, for instance because it was still being saved, the fields follow until the customer
 * changes them.
 */
export const useSchemaForm = <Values extends FieldValues>(
  schema: ObjectSchema<Values>,
  values?: InferType<typeof schema>,
) =>
  useForm({
    resolver: yupResolver(schema),
    values,
    resetOptions: { keepDirtyValues: true },
    mode: 'all',
  });
