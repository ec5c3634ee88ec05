import { TurboModuleRegistry } from 'react-native';
import type { NativeEsim } from './esim';

/** The app's own module; nothing where the build has none. */
export const nativeEsim: NativeEsim | null = TurboModuleRegistry.get<NativeEsim>('NativeEsim');
