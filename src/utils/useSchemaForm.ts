import { yupResolver } from '@hookform/resolvers/yup';
import { type DefaultValues, type FieldValues, useForm } from 'react-hook-form';
import type { InferType, ObjectSchema } from 'yup';

/**
 * The state of a form whose rules are a schema. They run after each change and each time a field is left; the
 * messages are the rules' own.
 */
export const useSchemaForm = <Values extends FieldValues>(
  schema: ObjectSchema<Values>,
  defaultValues: DefaultValues<InferType<typeof schema>>,
) => useForm({ resolver: yupResolver(schema), defaultValues, mode: 'all' });
