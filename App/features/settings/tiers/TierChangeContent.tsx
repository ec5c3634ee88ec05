import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { BlockContent } from '@/cms/documents';
import { BlockContentRendererV2 } from '@/cms/RichText';
import { TierSelectorRadioGroup } from '@/features/plans';
import { openRoute } from '@/foundation/navigation';
import { InfoBoxType } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { api } from '@/session/requests/endpoints';
import { useFreshData } from '@/session/requests/useFreshData';
import { Heading } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { InfoBox, InfoBoxWithRetryButton, SectionEndpointErrorWithInfoBox } from '@/ui/boxes/InfoBox';
import { Button, ButtonType } from '@/ui/controls/Button';
import { Loader } from '@/ui/controls/Loader';
import { Section, SectionContent } from '@/ui/rows/sections';
import type { ServiceOfSubscription } from './SubscriptionServiceScreen';
import { getTierChoice } from './tierPrices';
import { trackShowManageServiceContent } from './tracking';
import { useGetSubscriptionPrice } from './useGetSubscriptionPrice';

interface ServiceView {
  title: string;
  content: BlockContent;
}

type TierChangeContentProps = ServiceOfSubscription & {
  hasPendingChange: boolean;
  /** Called with the tier that the operator shows. */
  noteTier: (tierId: string | undefined) => void;
};

/** The tiers of an active service, and the way to another one. */
export function TierChangeContent({ subscription, service, hasPendingChange, noteTier }: TierChangeContentProps) {
  const { Commons, SubscriptionService } = useStrings();
  const { id, isSubscriptionOwner } = subscription;
  const { name } = service;
  useEffect(() => trackShowManageServiceContent(isSubscriptionOwner, name), [isSubscriptionOwner, name]);
  // Loaded anew when a pending change has ended: the operator tells which tier the subscription has now.
  const { data, error, isLoading, refetch } = useFreshData(
    subscription,
    () =>
      Promise.all([
        api.subscriptionServiceViewV2(id, service.id).neverEmpty().GET<ServiceView>(),
        api.subscriptionServiceDetail(id, service.id).neverEmpty().GET(),
      ]),
    hasPendingChange,
  );
  const { subscriptionPrice, subscriptionPriceError, retryPrice } = useGetSubscriptionPrice(subscription);
  const [selectedId, setSelectedId] = useState<string>();
  const [wasPending, setWasPending] = useState(hasPendingChange);
  if (wasPending !== hasPendingChange) {
    setWasPending(hasPendingChange);
    if (wasPending) setSelectedId(undefined);
  }

  const [view, offering] = data ?? [];
  const { current, selected } = getTierChoice(offering?.subscriptionServiceOfferings, selectedId);
  const tellTier = useEffectEvent(noteTier);
  useEffect(() => tellTier(current?.id), [current?.id, hasPendingChange]);

  if (isLoading) return <Loader />;
  if (!view || !offering) return <SectionEndpointErrorWithInfoBox error={error} onRetry={refetch} />;
  const goToConfirmation = () => {
    if (!selected || subscriptionPrice === undefined) return;
    openRoute('SubscriptionServiceChangeOrderConfirmScreen', {
      subscription,
      subscriptionService: service,
      currentSubscriptionService: current,
      serviceOfferingItem: selected,
      subscriptionMonthlyPrice: subscriptionPrice,
    });
  };

  return (
    <Section fullHeight>
      <SectionContent style={styles.content}>
        <Heading>{view.title}</Heading>
        {hasPendingChange && <PendingPlanChangeBox />}
        <TierSelectorRadioGroup
          offering={offering}
          isBusinessSubscription={subscription.isBusinessSubscription}
          selectedItem={selected}
          onSelectItem={(tier) => setSelectedId(tier.id)}
          disabled={hasPendingChange}
        />
        {subscriptionPriceError && (
          <InfoBoxWithRetryButton
            strings={{ text: subscriptionPriceError, retryButton: Commons.try_again }}
            onRetry={retryPrice}
          />
        )}
        <Button
          type={ButtonType.Secondary}
          label={SubscriptionService.buttonGotoChangePlan}
          disabled={hasPendingChange || !selected || selected === current || subscriptionPrice === undefined}
          onPress={goToConfirmation}
          testID="changeTier"
        />
        <BlockContentRendererV2 blocks={view.content} />
      </SectionContent>
    </Section>
  );
}

function PendingPlanChangeBox() {
  const { title, content } = useStrings().SubscriptionService.pendingPlanChangeBox;
  return <InfoBox type={InfoBoxType.Grey} title={title} text={content} />;
}

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({ content: { paddingVertical: lg, gap: md } });
