import { type TurboModule, TurboModuleRegistry } from 'react-native';

interface Networking extends TurboModule {
  clearCookies(done: (wereThere: boolean) => void): void;
}

/** What the payment page remembers of the person; on Android, where all pages share their cookies, the others too. */
export function deletePageCookies(): void {
  TurboModuleRegistry.get<Networking>('Networking')?.clearCookies(() => {});
}
