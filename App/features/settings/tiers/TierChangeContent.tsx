import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { BlockContent } from '../../../cms/documents';
import { BlockContentRendererV2 } from '../../../cms/richText';
import { openRoute } from '../../../foundation/navigation';
import type { SubscriptionServiceOffering } from '../../../foundation/records';
import { InfoBoxType } from '../../../foundation/vocabulary';
import { useStrings } from '../../../localization';
import { api } from '../../../session/endpoints';
import { useFreshData } from '../../../session/useFreshData';
import { Heading } from '../../../ui/base/text';
import { paddingAndMargin } from '../../../ui/base/tokens';
import { InfoBox, SectionErrorWithInfoBox } from '../../../ui/infoBox';
import { Button, ButtonType, Loader } from '../../../ui/press';
import { Section, SectionContent } from '../../../ui/sections';
import { TierSelectorRadioGroup } from '../../ordering';
import type { SettingsScreens } from '../screens';
import type { ServiceOfSubscription } from './SubscriptionServiceScreen';
import { getTierChoice } from './tierPrices';
import { trackShowManageServiceContent } from './tracking';
import { useSubscriptionPrice } from './useSubscriptionPrice';

interface ServiceView {
  title: string;
  content: BlockContent;
}

type TierChangeContentProps = ServiceOfSubscription & { hasPendingChange: boolean };

/** The tiers of an active service, and the way to another one. */
export function TierChangeContent({ subscription, service, hasPendingChange }: TierChangeContentProps) {
  const { Errors, SubscriptionService } = useStrings();
  const { id, isSubscriptionOwner } = subscription;
  const { name } = service;
  useEffect(() => trackShowManageServiceContent(isSubscriptionOwner, name), [isSubscriptionOwner, name]);
  // Once a change has had its time, the operator tells which tier it is now.
  const { value: data, isLoading } = useFreshData(
    subscription,
    () =>
      Promise.all([
        api.subscriptionServiceViewV2(id, service.id).GET<ServiceView>(),
        api.subscriptionServiceDetail(id, service.id).GET<SubscriptionServiceOffering>(),
      ]),
    hasPendingChange,
  );
  const { subscriptionPrice, subscriptionPriceError } = useSubscriptionPrice(subscription);
  const [selectedId, setSelectedId] = useState<string>();
  const [wasPending, setWasPending] = useState(hasPendingChange);
  if (wasPending !== hasPendingChange) {
    setWasPending(hasPendingChange);
    if (wasPending) setSelectedId(undefined);
  }

  if (isLoading) return <Loader animating />;
  const [view, offering] = data ?? [];
  if (!view || !offering) return <SectionErrorWithInfoBox error={Errors.general_error} />;
  const { current, selected } = getTierChoice(offering.subscriptionServiceOfferings, selectedId);
  const goToConfirmation = () => {
    if (!selected || subscriptionPrice === undefined) return;
    const params: SettingsScreens['SubscriptionServiceChangeOrderConfirmScreen'] = {
      subscription,
      subscriptionService: service,
      currentSubscriptionService: current,
      serviceOfferingItem: selected,
      subscriptionMonthlyPrice: subscriptionPrice,
    };
    openRoute('SubscriptionServiceChangeOrderConfirmScreen', params);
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
        {subscriptionPriceError ? <InfoBox text={subscriptionPriceError} /> : null}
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
