import { setUserProperty, UserPropertiesBag } from '@/foundation/analytics';
import { telemetry } from '@/foundation/telemetry';
import { enhancedApi } from '../queries/generated/user';
import { storeRef } from '../storeRef';

/** Set once the customer's age was asked for. Each login gets a new object, so that a late answer finds it gone. */
let trackedLogin: object | undefined;

export function setHasInitializedUserProperties(hasInitialized: boolean): boolean {
  trackedLogin = hasInitialized ? {} : undefined;
  return hasInitialized;
}

/** Tells the analytics how old the user is, once for each login. */
export async function setUserPropertiesForAnalytics(isOtpLogin = false): Promise<void> {
  if (trackedLogin) return;
  const login = {};
  trackedLogin = login;
  const age = isOtpLogin ? undefined : await fetchAge();
  if (!age || trackedLogin !== login) return;
  try {
    await setUserProperty(UserPropertiesBag.TavikUserAge, String(age));
    if (trackedLogin === login) telemetry.setUserProperties({ age });
  } catch {
    if (trackedLogin === login) trackedLogin = undefined;
  }
}

/** Nothing when the user cannot be fetched or has no readable birth date. */
async function fetchAge(): Promise<number | undefined> {
  try {
    const user = await storeRef()
      .dispatch(enhancedApi.endpoints.getUser.initiate(undefined, { subscribe: false }))
      .unwrap();
    if (!user?.birthDate) return undefined;
    const { calculateAge } = await import('@/foundation/dates');
    return calculateAge(user.birthDate);
  } catch {
    return undefined;
  }
}
