import { Event } from '@/foundation/analytics';
import { formatIso8601Date } from '@/foundation/dates';
import { getFirstName, upperFirst } from '@/foundation/formatting';
import type { SubscriptionListItem } from '@/foundation/records';
import { Languages } from '@/foundation/vocabulary';
import type { StringTypes } from '@/localization';
import type { VolteStatusEntry } from '@/session/queries/generated/network';
import {
  createNotificationId,
  NotificationButtonType,
  type NotificationItem,
  NotificationPriority,
  NotificationType,
} from '@/session/state/notifications';

type ReadySubscription = Pick<
  SubscriptionListItem,
  'id' | 'username' | 'isSubscriptionOwner' | 'isSubscriptionUser'
> & { needsOsUpgrade: boolean };

export const volteNotificationId = createNotificationId(NotificationType.Regular, 'volte');

/** The subscriptions that could have calls over 4G, but don't. */
export function getVoLTEReadySubscriptions(
  entries: readonly VolteStatusEntry[] | null | undefined,
  subscriptions: readonly SubscriptionListItem[] | null | undefined,
): ReadySubscription[] {
  return (subscriptions ?? []).flatMap(({ id, username, isSubscriptionOwner, isSubscriptionUser }) => {
    const own = (entries ?? []).filter(({ subscriptionId }) => subscriptionId === id);
    const isReady = own.some((entry) => entry.hasCapableOSButIsDisabled || entry.hasCapableDeviceButNeedsOSUpgrade);
    if (!isReady) return [];
    const needsOsUpgrade = Boolean(own[0]?.hasCapableDeviceButNeedsOSUpgrade);
    return [{ id, username, isSubscriptionOwner, isSubscriptionUser, needsOsUpgrade }];
  });
}

export function getOxfordCommaStyleList(names: readonly string[], and: string): string {
  if (names.length < 2) return names.join();
  return `${names.slice(0, -1).join(', ')} ${and} ${names.at(-1)}`;
}

/** Says who can have better calls. In the same place, English and Norwegian take different possessive words. */
export function getNotificationBody(
  ready: readonly ReadySubscription[],
  { VoLTENotificationContent, Speech }: Pick<StringTypes, 'VoLTENotificationContent' | 'Speech'>,
  language: Languages,
): string {
  const texts = VoLTENotificationContent.main_content;
  const { subject, possesive_pronouns, possesive_adjectives } = Speech.persons_and_things;
  const isEnglish = language === Languages.en;

  const isUser = ready.some(({ isSubscriptionUser }) => isSubscriptionUser);
  const others = ready
    .filter(({ isSubscriptionOwner, isSubscriptionUser }) => isSubscriptionOwner && !isSubscriptionUser)
    .map(({ username }) => getFirstName(username))
    .filter(Boolean);

  if (!others.length) {
    const yours = isEnglish ? possesive_adjectives.your : possesive_pronouns.yours;
    return `${texts.improve_call_quality(isUser ? yours : undefined)} ${texts.few_clicks_away_single}`;
  }
  const whose = () => {
    if (isUser) return isEnglish ? possesive_adjectives.your : possesive_pronouns.theirs;
    return others.length === 1 ? possesive_adjectives.his_her : possesive_adjectives.their;
  };
  const you = isEnglish ? upperFirst(subject.you) : subject.you;
  const names = getOxfordCommaStyleList(isUser ? [you, ...others] : others, Speech.conjunctions.and);
  return `${texts.improve_call_quality()}\n\n${texts.few_clicks_away_multiple(names, whose())}`;
}

export function createNotification(
  ready: readonly ReadySubscription[],
  strings: Pick<StringTypes, 'VoLTENotificationContent' | 'Speech'>,
  language: Languages,
  today: Date,
): NotificationItem {
  const { title, shortBody, button_label, navigation_back_label } = strings.VoLTENotificationContent;
  const hasAnySubscriptionsThatNeedOsUpgrade = ready.some(({ needsOsUpgrade }) => needsOsUpgrade);
  return {
    id: volteNotificationId,
    priority: NotificationPriority.Info,
    type: NotificationType.Regular,
    data: { title, shortBody, body: getNotificationBody(ready, strings, language) },
    timestamp: formatIso8601Date(today),
    buttons: [
      {
        type: NotificationButtonType.Navigation,
        title: button_label,
        screenWithData: {
          routeName: 'VolteGuideScreen',
          params: { previousPageLabel: navigation_back_label, hasAnySubscriptionsThatNeedOsUpgrade },
        },
        tracking: { event: Event.NavigateToVoLTESetupGuide },
      },
    ],
  };
}
