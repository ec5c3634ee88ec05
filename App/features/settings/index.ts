export {
  type PhoneBookFields,
  PhoneBookVisibilityFormGroup,
  phoneBookFieldsOf,
} from './phoneBook/PhoneBookVisibilityFormGroup';
export { addPendingVisibility, usePendingVisibility } from './phoneBook/pendingChange';
