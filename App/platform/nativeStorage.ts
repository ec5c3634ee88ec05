import { type TurboModule, TurboModuleRegistry } from 'react-native';
import type { NativeStorage } from './localStorage';
import { secureStorage } from './secureStorage';

let storage: NativeStorage | undefined;

/** The app's own module where the build has it, which shares the tokens with the widget; else the phone's key store. */
export function nativeStorage(): NativeStorage {
  storage ??= TurboModuleRegistry.get<NativeStorage & TurboModule>('NativeStorage') ?? secureStorage;
  return storage;
}

/** Only browsers have tabs that share a login. */
export const renewInTurn = <T>(renew: () => Promise<T>): Promise<T> => renew();

export function endOtherTabs(): void {}

/** A phone's next start completes the logout. */
export function endLoginOnExitWhile(_applies: () => boolean): void {}
