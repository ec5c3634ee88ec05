import { useEffect, useState } from 'react';
import { canTellEsimSupport, NativeEsimWrapper } from '@/platform/esim';
import { MOCK_ESIM_SUPPORT } from '@/platform/esimMocks';
import { onNetworkChange } from '@/platform/network';
import { ConfigHandler } from '@/session/configuration/configuration';
import { IS_PRODUCTION_ENVIRONMENT } from '@/session/http/http';
import { isAndroid } from '@/ui/base/tokens';
import {
  trackPhoneDoesNotSupportEsim,
  trackPhoneHasEsimHardwareCapabilityButNotOn,
  trackPhoneSupportsEsim,
} from './tracking';

/** Reports why the phone can't activate an eSIM. Only Androids tell a chip that is switched off from a missing one. */
async function checkIfHasEsimHardware(): Promise<void> {
  const hasHardware = isAndroid && (await NativeEsimWrapper.hasEsimCapability().catch(() => false));
  if (hasHardware) trackPhoneHasEsimHardwareCapabilityButNotOn();
  else trackPhoneDoesNotSupportEsim();
}

/** Whether this phone can activate an eSIM in the app; null where nobody can tell. Never fails. */
export async function isSupportingEsim(): Promise<boolean | null> {
  if (MOCK_ESIM_SUPPORT && !IS_PRODUCTION_ENVIRONMENT) return true;
  try {
    const { isDeviceEsimBlacklisted } = await ConfigHandler.get();
    if (isDeviceEsimBlacklisted) return false;
    if (!canTellEsimSupport()) return null;
    if (NativeEsimWrapper.supportEsim()) {
      trackPhoneSupportsEsim();
      return true;
    }
    checkIfHasEsimHardware();
  } catch {
    trackPhoneDoesNotSupportEsim();
  }
  return false;
}

/** Nothing while the phone has not told yet. */
export function useHasWifiConnection(): boolean | undefined {
  const [isOnWifi, setIsOnWifi] = useState<boolean>();
  useEffect(() => onNetworkChange((network) => setIsOnWifi(network.isOnWifi)), []);
  return isOnWifi;
}
