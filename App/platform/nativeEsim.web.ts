import type { NativeEsim } from './esim';

export const nativeEsim = null as NativeEsim | null;
