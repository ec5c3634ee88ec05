import type { AppDispatch, RootState } from './store/store';

interface StoreAccess {
  dispatch: AppDispatch;
  getState(): RootState;
}

let access: StoreAccess | undefined;

/** The store hands itself in when it is made; modules that the store itself imports reach it here. */
export function provideStore(store: StoreAccess): void {
  access = store;
}

export function storeRef(): StoreAccess {
  if (!access) throw new Error('The store is used before it has been made');
  return access;
}
