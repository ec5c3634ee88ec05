export interface PhoneBookContact {
  name?: string;
  /** As they stand in the phone book. */
  numbers: string[];
}

/** Opens the phone's own list of contacts; nothing comes back when the user closes it. */
export type PickContact = () => Promise<PhoneBookContact | undefined>;
