import Constants from 'expo-constants';
import type defaults from '../../build.defaults.json';

export type BuildKey = keyof typeof defaults;

/** A value fixed when the app was built; one that was not set reads as the empty text. */
export function buildValue(key: BuildKey): string {
  return Constants.expoConfig?.extra?.[key] ?? '';
}
