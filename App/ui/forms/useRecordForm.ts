import isEqual from 'fast-deep-equal';
import { useEffect, useRef } from 'react';
import { type DefaultValues, type FieldValues, useForm } from 'react-hook-form';
import { formResolver } from './formResolver';
import type { Rules } from './rules';

const follow = { keepFieldsRef: true, keepErrors: true, keepTouched: true, keepIsSubmitted: true };

/**
 * A form over a record that may be loaded anew while the customer fills it in: what she has entered stays, and the
 * other fields follow the record.
 */
export function useRecordForm<Values extends FieldValues>(record: Values, rules: Rules<Values>) {
  const form = useForm<Values>({ defaultValues: record as DefaultValues<Values>, resolver: formResolver(rules) });
  const followed = useRef(record);
  useEffect(() => {
    if (isEqual(followed.current, record)) return;
    followed.current = record;
    // Once the record holds all that was entered, nothing is left to send.
    const hasEntries = !isEqual(form.getValues(), record);
    form.reset(record, { ...follow, keepDirtyValues: hasEntries, keepDirty: hasEntries });
  }, [record, form]);
  return form;
}
