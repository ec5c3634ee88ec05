import type { PickContact } from './phoneBook';

/** A page has no way into the phone book. */
export const pickContact: PickContact | undefined = undefined;
