import { yupResolver } from '@hookform/resolvers/yup';
import { type FieldValues, useForm } from 'react-hook-form';
import type { InferType, ObjectSchema } from 'yup';

/**
 * The state of a form whose rules are a schema. They run after each change and each time a field is left; the
 * messages are the rules' own. What a field shows changes with the record that it is taken from, such as one that was
 * still being saved when the form was opened, until the customer changes it.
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
