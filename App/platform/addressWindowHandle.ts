/** Opens an address that still has to be fetched. */
export interface AddressWindow {
  /** Rejects when nothing could be opened. */
  open: (address: string) => Promise<unknown>;
  /** For when there is no address after all. */
  close: () => void;
}
