import type { FieldValues } from 'react-hook-form';

/**
 * For `useForm`, over a record that may be renewed while the form stands: what has been entered stays as it is, and the
 * other fields follow.
 */
export const followRecord = <Values extends FieldValues>(values: Values) => ({
  values,
  resetOptions: {
    keepDirtyValues: true,
    keepDirty: true,
    keepTouched: true,
    keepErrors: true,
    keepIsSubmitted: true,
  },
});
