import { presentContactPickerAsync } from 'expo-contacts/legacy';
import { Platform } from 'react-native';
import type { PickContact } from './phoneBook';

/** iPhones answer while the list is still closing, and open nothing else before it has closed. */
const closingMs = Platform.select({ ios: 500, default: 0 });

/** Of the library's two ways this one hands over the contact itself, also when the user shares only some with the app. */
export const pickContact: PickContact | undefined = async () => {
  const contact = await presentContactPickerAsync();
  if (!contact) return undefined;
  await new Promise((resolve) => setTimeout(resolve, closingMs));
  return { name: contact.name, numbers: (contact.phoneNumbers ?? []).map(({ number }) => number ?? '') };
};
