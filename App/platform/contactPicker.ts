import { presentContactPickerAsync } from 'expo-contacts/legacy';
import { Platform } from 'react-native';
import type { PickContact } from './phoneBook';

/**
 * An iPhone hands over the contact while its list is still closing. A sheet or dialog that opened right then would not
 * appear.
 */
const closingMs = Platform.select({ ios: 500, default: 0 });

/**
 * The older one of the library's two pickers: it hands over the contact itself. The newer one answers with a reference,
 * which the app can't read while the customer shares only some contacts with it.
 */
export const pickContact: PickContact | undefined = async () => {
  const contact = await presentContactPickerAsync();
  if (!contact) return undefined;
  await new Promise((resolve) => setTimeout(resolve, closingMs));
  return { name: contact.name, numbers: (contact.phoneNumbers ?? []).map(({ number }) => number ?? '') };
};
