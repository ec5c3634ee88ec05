/*
 * Reports to analytics and telemetry how a customer got in touch. `tracker` binds an event and a
 * category beforehand and returns a function without arguments, ready for a caller to run at the
 * time of contact. The one event with parameters calls `report` directly, as its values are known
 * only then.
 */
import { Event, type EventParameters, eventTracker } from '@/foundation/analytics';
import { FeatureCategory, telemetry } from '@/foundation/telemetry';
import type { CustomerType } from '@/foundation/vocabulary';

/**
 * Telemetry waits for the event tracker: if `track` rejects, nothing is sent to telemetry and the
 * caller gets the rejection.
 */
async function report(event: Event, featureCategory: FeatureCategory, parameters?: EventParameters): Promise<void> {
  await eventTracker.track(event, parameters);
  telemetry.trackPerformed({ featureCategory, feature: event });
}

const tracker =
  (event: Event, featureCategory: FeatureCategory = FeatureCategory.Misc) =>
  (): Promise<void> =>
    report(event, featureCategory);

export const trackContactSupportByPhone = tracker(Event.ContactSupportByPhone);
export const trackContactSupportByPhoneWhenClosed = tracker(Event.ContactSupportByPhoneWhenClosed);
export const trackContactSupportByChat = tracker(Event.ContactSupportByChat);
/**
 * The time is read at each call, in UTC. Bound beforehand, it would stay that of the module's
 * loading.
 */
export const trackContactSupportByChatWhenClosed = (subscription_type: CustomerType): Promise<void> =>
  report(Event.ContactSupportByChatWhenClosed, FeatureCategory.Misc, {
    iso_timestamp: new Date().toISOString(),
    subscription_type,
  });
export const trackContactSupportByMail = tracker(Event.ContactSupportByEmail);

export const trackContactAntichurnByPhone = tracker(Event.ContactAntichurnByPhone);
export const trackContactAntichurnByPhoneWhenClosed = tracker(Event.ContactAntichurnByPhoneWhenClosed);
export const trackContactAntichurnByChat = tracker(Event.ContactAntichurnByChat);
export const trackContactAntichurnByChatWhenClosed = tracker(Event.ContactAntichurnByChatWhenClosed);

/**
 * Given its own category, where the others fall under `Misc`.
 */
export const trackContactHelpByPhone = tracker(Event.ContactHelpByPhone, FeatureCategory.Vas);
