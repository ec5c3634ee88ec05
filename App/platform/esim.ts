import { Platform, type TurboModule } from 'react-native';
import { buildValue } from './build';
import { systemName } from './device';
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

/**
 * Whether the app can find out if this phone takes eSIMs. In browsers and builds without the native module it can't.
 */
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

/** Phones install an eSIM from a link to these hosts: iPhones since iOS 17.4, some Androids. */
const setupHosts: Record<string, string> = { ios: 'esimsetup.apple.com', android: 'esimsetup.android.com' };

/**
 * A link that installs the eSIM on the phone that opens it; undefined on a computer. Keep it secret: anybody who has it
 * can take the eSIM.
 */
export function getEsimSetupLink(activationCode: string): string | undefined {
  const system = Platform.OS === 'web' ? systemName : Platform.OS;
  const host = setupHosts[system.toLowerCase()];
  return host && `https://${host}/esim_qrcode_provisioning?carddata=${encodeURIComponent(activationCode)}`;
}
