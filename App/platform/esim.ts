import { Platform, type TurboModule } from 'react-native';
import { buildValue } from './build';
import { MOCK_ACTIVATION_ERROR_USER_INFO, MOCK_ESIM_SUPPORT } from './esimMocks';
import { nativeEsim } from './nativeEsim';

export interface NativeEsim extends TurboModule {
  /** The phone can install an eSIM now. */
  supportEsim(): boolean;
  /** The phone has the hardware, switched on or not; Android only. */
  hasEsimCapability(): boolean | Promise<boolean>;
  /** On Android the failure tells why, in `userInfo`. */
  downloadEsimProfile(activationCode: string): Promise<unknown>;
  hasCarrierPermission(): boolean;
}

/** Without the app's own module, as in browsers, nobody can tell what the phone is able to do, nor put an eSIM on it. */
export const canTellEsimSupport = (): boolean =>
  nativeEsim !== null || (MOCK_ESIM_SUPPORT && buildValue('ENV') !== 'prod');

/** The phone's eSIM hardware. Without the app's own native module every question is answered with no. */
export const NativeEsimWrapper = {
  supportEsim: (): boolean => nativeEsim?.supportEsim() ?? false,
  async hasEsimCapability(): Promise<boolean> {
    if (!nativeEsim) return false;
    return Platform.OS === 'ios' ? nativeEsim.supportEsim() : nativeEsim.hasEsimCapability();
  },
  hasCarrierPermission: (): boolean => nativeEsim?.hasCarrierPermission() ?? false,
  async downloadEsimProfile(activationCode: string): Promise<unknown> {
    if (MOCK_ACTIVATION_ERROR_USER_INFO && buildValue('ENV') !== 'prod') {
      throw Object.assign(new Error('Mock eSIM activation error'), { userInfo: MOCK_ACTIVATION_ERROR_USER_INFO });
    }
    return nativeEsim?.downloadEsimProfile(activationCode) ?? false;
  },
};
