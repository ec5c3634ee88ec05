import { presentContactPickerAsync } from 'expo-contacts/legacy';
import type { PickContact } from './phoneBook';

/** Of the library's two ways this one hands over the contact itself, also when the user shares only some with the app. */
export const pickContact: PickContact | undefined = async () => {
  const contact = await presentContactPickerAsync();
  if (!contact) return undefined;
  return { name: contact.name, numbers: (contact.phoneNumbers ?? []).map(({ number }) => number ?? '') };
};
