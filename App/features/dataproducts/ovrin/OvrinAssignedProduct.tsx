import { replaceSanityContent } from '@/cms/replacements';
import { getTimeRemaining, tavikDateToDate } from '@/foundation/dates';
import { openRoute } from '@/foundation/navigation';
import type { SubscriptionListItem } from '@/foundation/records';
import { useNow } from '@/foundation/useNow';
import { Permission, ProductState } from '@/foundation/vocabulary';
import { type StringTypes, useStrings, useTranslate } from '@/localization';
import type { OvrinProduct, SubscriptionDataQuota } from '@/session/queries/generated/subscriptions';
import { StatusBadge } from '@/ui/rows/Badge';
import { LinkButtonList } from '@/ui/rows/navigationRow';
import { isWorking, type PendingState } from '../ovrinState';
import type { OvrinEnrichment } from './loadOvrin';
import { OrderButton, Refusal } from './OrderButton';
import { getProductVariables } from './ovrinVariables';
import { getCancelRefusal } from './refusals';
import {
  DescriptionWithDisclaimer,
  Header,
  OvrinOnNetStatusIcons,
  ServiceOfferingAndProduct,
} from './ServiceOfferingAndProduct';

type OvrinAssignedProductProps = {
  subscription: SubscriptionListItem;
  service: OvrinProduct;
  dataQuota: SubscriptionDataQuota | null | undefined;
  enrichment: OvrinEnrichment;
  pendingState: PendingState;
};

/** The product that the subscription has. One that ends by itself has no button, and tells how long it lasts. */
export function OvrinAssignedProduct({
  subscription,
  service,
  dataQuota,
  enrichment,
  pendingState,
}: OvrinAssignedProductProps) {
  const strings = useStrings();
  const translate = useTranslate();
  const now = useNow();
  const { id: subscriptionId, isBusinessSubscription } = subscription;
  const { ui, buttonList, orderConfirm } = replaceSanityContent(
    enrichment,
    getProductVariables(service, subscription, dataQuota ?? subscription, strings, now),
  );
  const isFree = isWorking(service);
  const canCancel = service.canCancel === Permission.allowed;
  const isRunningOut = service.productState === ProductState.ActiveUntilEndDate;

  const cancel = () =>
    openRoute('OvrinOrderConfirm', {
      subscriptionId,
      isBusinessSubscription,
      orderConfirmSanityEnrichment: orderConfirm,
      apiData: service,
      isActive: true,
      productState: service.productState,
    });
  return (
    <ServiceOfferingAndProduct>
      <Header
        enrichment={ui}
        badge={
          isFree && (
            <StatusBadge
              isActive={pendingState !== ProductState.Terminating}
              text={getBadgeText(service, pendingState, strings, now)}
            />
          )
        }
      />
      {isFree && (
        <>
          <DescriptionWithDisclaimer enrichment={ui} />
          <OvrinOnNetStatusIcons customComponents={ui?.components} />
        </>
      )}
      {!isRunningOut && (
        <>
          {!canCancel && (
            <Refusal
              about="subscription_settings"
              verdict={service.canCancel}
              reason={getCancelRefusal(service, subscription, strings)}
              subscription={subscription}
            />
          )}
          <OrderButton
            label={translate(ui?.buttonLabel)}
            isPending={pendingState !== undefined}
            isAllowed={canCancel}
            onPress={cancel}
          />
        </>
      )}
      {buttonList?.list && <LinkButtonList buttons={buttonList.list} />}
    </ServiceOfferingAndProduct>
  );
}

function getBadgeText(
  { productState, endDate }: OvrinProduct,
  pendingState: PendingState,
  strings: StringTypes,
  now: number,
) {
  const { activating, deactivating, active } = strings.Commons;
  if (pendingState) return pendingState === ProductState.Assigning ? activating : deactivating;
  const lasts = productState === ProductState.ActiveUntilEndDate && endDate;
  return lasts ? getTimeRemaining(tavikDateToDate(endDate, true), strings, now) : active;
}
