import { type FieldErrors, type FieldValues, type Resolver, set } from 'react-hook-form';
import { findFailures, type RulesOf } from './rules';

/** Lets a form follow the rules: `useForm({ resolver: formResolver({ email: getEmailValidationRule(texts) }) })`. */
export function formResolver<Values extends FieldValues>(rules: RulesOf<NoInfer<Values>>): Resolver<Values> {
  return (values) => {
    const failures = findFailures(rules, values);
    if (!failures.length) return { values, errors: {} };
    const errors: FieldErrors<Values> = {};
    for (const { path, message } of failures) set(errors, path, { type: 'validate', message });
    return { values: {}, errors };
  };
}
