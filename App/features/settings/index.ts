export {
  type PhoneBookFields,
  PhoneBookVisibilityFormGroup,
  phoneBookFieldsOf,
} from './phoneBook/PhoneBookVisibilityFormGroup';
