export { useHasNewLimit } from './billShock/useKnownLimits';
export {
  type PhoneBookFields,
  PhoneBookVisibilityFormGroup,
  phoneBookFieldsOf,
} from './phoneBook/PhoneBookVisibilityFormGroup';
export { useDateOfBirth } from './phoneBook/useDateOfBirth';
export { useKnownUser, useKnownUsers } from './phoneBook/useKnownUser';
export { loadListedUser, useListedUser } from './phoneBook/useListedUser';
