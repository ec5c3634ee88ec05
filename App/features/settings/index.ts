export {
  type PhoneBookFields,
  PhoneBookVisibilityFormGroup,
  phoneBookFieldsOf,
} from './phoneBook/PhoneBookVisibilityFormGroup';
export { useKnownVisibility } from './phoneBook/pendingChange';
