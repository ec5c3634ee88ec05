import { useEffect } from 'react';
import type { SubscriptionListItem, SubscriptionListService } from '@/foundation/records';
import { useStrings } from '@/localization';
import { SectionInfoBox } from '@/ui/boxes/InfoBox';
import { Loader } from '@/ui/controls/Loader';
import { SubscriptionScaffold } from '@/ui/screen/SubscriptionScaffold';
import { type WithSubscriptionSelectorProps, withSubscriptionSelector } from '@/ui/sheet/withSubscriptionSelector';
import type { SettingsScreenProps } from '../screens';
import { SubscriptionServiceActivateContent } from './SubscriptionServiceActivateContent';
import { TierChangeContent } from './TierChangeContent';
import { trackShowSubscriptionSelectedMissingSupportForService } from './tracking';
import { usePendingTierChange } from './usePendingTierChange';

type Props = SettingsScreenProps<'SubscriptionServiceScreen'> & Partial<WithSubscriptionSelectorProps>;

const findService = (subscription: SubscriptionListItem | undefined, serviceId: string) =>
  subscription?.services?.find(({ id }) => id === serviceId);

/** A service that a subscription comes with: how to activate it, or which of its tiers to have. */
export const SubscriptionServiceScreen = withSubscriptionSelector(
  function SubscriptionServiceScreen({ navigation, route, subscription, selectorVisible, ...selector }: Props) {
    const service = findService(subscription, route.params.subscriptionServiceId);
    const drawContent = () => {
      if (!subscription) return selectorVisible ? null : <Loader />;
      if (!service) return selectorVisible ? null : <NoSubscriptionServiceSupportContent />;
      return <Content key={`${subscription.id} ${service.id}`} subscription={subscription} service={service} />;
    };
    return (
      <SubscriptionScaffold
        navigation={navigation}
        title={service?.name}
        subscriptionId={subscription?.id}
        selector={selector}
        render={drawContent}
      />
    );
  },
  (subscription, { route }) => findService(subscription, route.params.subscriptionServiceId) !== undefined,
);

export type ServiceOfSubscription = { subscription: SubscriptionListItem; service: SubscriptionListService };

function Content({ subscription, service }: ServiceOfSubscription) {
  const { havePendingChange, noteTier } = usePendingTierChange(subscription.id, service.id);
  return service.isActive || havePendingChange ? (
    <TierChangeContent {...{ subscription, service, noteTier }} hasPendingChange={havePendingChange} />
  ) : (
    <SubscriptionServiceActivateContent subscription={subscription} service={service} />
  );
}

function NoSubscriptionServiceSupportContent() {
  useEffect(() => trackShowSubscriptionSelectedMissingSupportForService(), []);
  return <SectionInfoBox text={useStrings().SubscriptionService.noSupport} />;
}
