import { formatDate } from '@/foundation/dates';
import { isMbbSubscription } from '@/foundation/subscriptions';
import { IpAddressType, SubscriptionType } from '@/foundation/vocabulary';
import type { StringTypes } from '@/localization';
import type { SubscriptionInfo, SubscriptionListItem } from '@/session/queries/generated/subscriptions';
import { useIsOtpLogin } from '@/session/store/hooks';
import { ListRow } from '@/ui/rows/ListRow';

type Texts = StringTypes['SubscriptionDetails']['info'];
type Fact = { label: string; value?: string };

type SubscriptionFacts = {
  strings: Texts;
  isSimBinding: boolean;
  /** Null when there is none, and undefined while that isn't known. */
  commitmentPeriod: string | null | undefined;
  subscription: SubscriptionListItem;
  /** Only the detailed record knows the device and its address. */
  subscriptionInfo?: SubscriptionInfo | null;
};

function contract({ strings, commitmentPeriod, isSimBinding }: SubscriptionFacts): Fact | false {
  if (commitmentPeriod === undefined) return false;
  if (!commitmentPeriod) return { label: strings.commitment_period, value: strings.commitment_period_fallback };
  const label = isSimBinding ? strings.sim_binding_period : strings.commitment_period;
  return { label, value: formatDate(commitmentPeriod) };
}

function network({ strings, subscriptionInfo }: SubscriptionFacts): (Fact | false)[] {
  const { ipAddress, ipAddressType } = subscriptionInfo ?? {};
  const isClosedDynamic = ipAddressType === IpAddressType.ClosedNetDynamic;
  const isClosedStatic = ipAddressType === IpAddressType.ClosedNetStatic;
  const isStatic = isClosedStatic || ipAddressType === IpAddressType.Static;
  return [
    (isClosedDynamic || isClosedStatic) && { label: strings.closed_network, value: strings.yes },
    isClosedDynamic && { label: strings.ip_address, value: strings.dynamic },
    isStatic && !!ipAddress && { label: strings.static_ip_address, value: ipAddress },
  ];
}

/** What is told of a subscription, in order. People with a one-time code are not told whose it is. */
function subscriptionFacts(facts: SubscriptionFacts, isOtpLogin: boolean): Fact[] {
  const { strings, subscription, subscriptionInfo } = facts;
  const { username, ownername, subscriptionType, isActive, activeFrom } = subscription;
  const { deviceIMEI, deviceDescription } = subscriptionInfo ?? {};
  const isMbb = isMbbSubscription(subscription);
  const isRunningWeek = subscriptionType === SubscriptionType.Weekly && isActive;
  const rows: (Fact | false)[] = [
    !isOtpLogin && { label: strings.user, value: username },
    !isOtpLogin && !isMbb && { label: strings.owner, value: ownername },
    contract(facts),
    !!isRunningWeek && !!activeFrom && { label: strings.date_activated, value: formatDate(activeFrom) },
    !!deviceIMEI && { label: strings.device_IMEI, value: deviceIMEI },
    !!deviceDescription && { label: strings.device_description, value: deviceDescription },
    ...(isMbb ? network(facts) : []),
  ];
  return rows.filter((row) => row !== false);
}

export function SubscriptionInfoListRows(facts: SubscriptionFacts) {
  const isOtpLogin = useIsOtpLogin();
  return subscriptionFacts(facts, isOtpLogin).map((fact) => <ListRow key={fact.label} {...fact} />);
}
