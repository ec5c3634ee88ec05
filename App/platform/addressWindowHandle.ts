/** A place for an address that is still on its way. */
export interface AddressWindow {
  /** Rejects when nothing could be opened. */
  open: (address: string) => Promise<unknown>;
  /** For when there is no address after all. */
  close: () => void;
}
