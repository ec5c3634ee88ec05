import { type TurboModule, TurboModuleRegistry } from 'react-native';

interface Networking extends TurboModule {
  clearCookies(done: (wereThere: boolean) => void): void;
}

/**
 * Deletes the payment page's cookies, which may tell about the customer. An Android deletes those of all pages within
 * the app, which share theirs.
 */
export function deletePageCookies(): void {
  TurboModuleRegistry.get<Networking>('Networking')?.clearCookies(() => {});
}
