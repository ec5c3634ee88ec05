import type { AppDispatch, RootState } from './store/store';

interface StoreAccess {
  dispatch: AppDispatch;
  getState(): RootState;
}

let access: StoreAccess | undefined;

/** The store calls this when it is created: what it imports can't import it in turn, and takes it from `storeRef`. */
export function provideStore(store: StoreAccess): void {
  access = store;
}

export function storeRef(): StoreAccess {
  if (!access) throw new Error('The store is used before it has been made');
  return access;
}
