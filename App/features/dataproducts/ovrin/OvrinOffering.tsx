import { SanityComponentFactory } from '@/cms/componentPage';
import { replaceSanityContent } from '@/cms/replacements';
import { openRoute } from '@/foundation/navigation';
import type { SubscriptionListItem } from '@/foundation/records';
import { Permission } from '@/foundation/vocabulary';
import { useStrings, useTranslate } from '@/localization';
import type { OvrinOffering as Offering } from '@/session/queries/generated/subscriptions';
import { StatusBadge } from '@/ui/rows/Badge';
import { LinkButtonList } from '@/ui/rows/navigationRow';
import { SectionBorder, SectionContent } from '@/ui/rows/sections';
import type { OvrinEnrichment } from './loadOvrin';
import { OrderButton, Refusal } from './OrderButton';
import { getOfferingVariables } from './ovrinVariables';
import { getOrderRefusal, type PlanSizes } from './refusals';
import {
  DescriptionWithDisclaimer,
  Header,
  OvrinOnNetStatusIcons,
  ServiceOfferingAndProduct,
} from './ServiceOfferingAndProduct';

type OvrinOfferingProps = {
  subscription: SubscriptionListItem;
  service: Offering;
  enrichment: OvrinEnrichment;
  planSizes: PlanSizes;
  isPending: boolean;
  /** The subscription has the product already: that is drawn below, with the icons and links. */
  isShort: boolean;
  productState: string | null;
};

/** The product as the subscription may order it. */
export function OvrinOffering({
  subscription,
  service,
  enrichment,
  planSizes,
  isPending,
  isShort,
  productState,
}: OvrinOfferingProps) {
  const strings = useStrings();
  const translate = useTranslate();
  const { id: subscriptionId, isBusinessSubscription } = subscription;
  const { ui, buttonList, orderConfirm } = replaceSanityContent(
    enrichment,
    getOfferingVariables(service, isBusinessSubscription),
  );
  const isCampaign = Boolean(service.campaignInformation);
  const canBuy = service.canOrder === Permission.allowed && service.canBePurchased;

  const order = () =>
    openRoute('OvrinOrderConfirm', {
      subscriptionId,
      isBusinessSubscription,
      orderConfirmSanityEnrichment: orderConfirm,
      apiData: service,
      isActive: false,
      productState,
    });
  return (
    <ServiceOfferingAndProduct>
      <Header enrichment={ui} badge={isCampaign && <StatusBadge isActive text={strings.Commons.campaign} />} />
      <DescriptionWithDisclaimer enrichment={ui} />
      {!isShort && !isCampaign && <OvrinOnNetStatusIcons customComponents={ui?.components} />}
      {!canBuy && (
        <Refusal
          about="top_ups"
          verdict={service.canOrder}
          reason={getOrderRefusal(service, subscription, strings, planSizes)}
          subscription={subscription}
        />
      )}
      <OrderButton label={translate(ui?.buttonLabel)} isPending={isPending} isAllowed={canBuy} onPress={order} />
      {!isShort && isCampaign && (
        <>
          <SectionBorder />
          {/* This text says when the campaign ends, and not every campaign has an end. */}
          {service.campaignInformation?.endDate && (
            <SectionContent>
              <SanityComponentFactory id={service.sanityId} components={ui?.components} />
            </SectionContent>
          )}
          <OvrinOnNetStatusIcons customComponents={ui?.components} />
        </>
      )}
      {!isShort && buttonList?.list && <LinkButtonList buttons={buttonList.list} />}
    </ServiceOfferingAndProduct>
  );
}
