import { type TurboModule, TurboModuleRegistry } from 'react-native';
import type { NativeStorage } from './localStorage';
import { secureStorage } from './secureStorage';

let storage: NativeStorage | undefined;

/** The app's own module where the build has it, which shares the tokens with the widget; else the phone's key store. */
export function nativeStorage(): NativeStorage {
  storage ??= TurboModuleRegistry.get<NativeStorage & TurboModule>('NativeStorage') ?? secureStorage;
  return storage;
}

/** Runs it at once. Only browsers have tabs that share a login and must not renew it at the same time. */
export const renewInTurn = <T>(renew: () => Promise<T>): Promise<T> => renew();

export function endOtherTabs(): void {}

/** Phones don't need it: when the app ends during a logout, its next start completes that. */
export function endLoginOnExitWhile(_applies: () => boolean): void {}
