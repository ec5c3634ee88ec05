import type { SubscriptionListItem } from '@/foundation/records';
import { ProductState, VarededuMood } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { ConfigHandler } from '@/session/configuration/configuration';
import { useFreshData } from '@/session/requests/useFreshData';
import { LoaderView } from '@/ui/boxes/cards';
import { SectionEndpointErrorWithInfoBox, SectionInfoBox } from '@/ui/boxes/InfoBox';
import type { OfSubscription } from '@/ui/screen/SubscriptionScaffold';
import { withSubscriptionSelector } from '@/ui/sheet/withSubscriptionSelector';
import { shouldShowOffering, shouldShowProduct } from '../ovrinState';
import { ProductScreen } from '../ProductScreen';
import { usePendingOvrinState } from '../usePendingOvrinState';
import { fetchOvrinAndEnrichment } from './loadOvrin';
import { OvrinAssignedProduct } from './OvrinAssignedProduct';
import { OvrinOffering } from './OvrinOffering';

/** Data that is free on the operator's own network: what it is, and whether the subscription has it. */
export const OvrinScreen = withSubscriptionSelector((props: OfSubscription) => (
  <ProductScreen {...props} title={useStrings().Ovrin.title}>
    {(subscription) => <Ovrin subscription={subscription} />}
  </ProductScreen>
));

const load = async ({ id }: SubscriptionListItem) => {
  const [overview, config] = await Promise.all([fetchOvrinAndEnrichment(id), ConfigHandler.get()]);
  // The configuration service may name no sizes.
  return { ...overview, planSizes: { ...ConfigHandler.getDefault(), ...config } };
};

function Ovrin({ subscription }: { subscription: SubscriptionListItem }) {
  const texts = useStrings().Ovrin;
  const { data, error, refetch } = useFreshData(subscription, load);
  const pendingState = usePendingOvrinState(subscription.id, data?.ovrinSubscriptionService);
  if (error) return <SectionEndpointErrorWithInfoBox error={error} onRetry={refetch} />;
  if (!data) return <LoaderView />;

  const { ovrinSubscriptionService, ovrinOfferingEnrichment, ovrinProductEnrichment } = data;
  const { offering, product } = ovrinSubscriptionService;
  const isOffered = offering && ovrinOfferingEnrichment && shouldShowOffering(ovrinSubscriptionService);
  const isOwned = shouldShowProduct(ovrinSubscriptionService) && product && ovrinProductEnrichment;
  if (!isOffered && !isOwned) {
    return <SectionInfoBox varededuMood={VarededuMood.Nervous} varededuSize={64} text={texts.errors.notSupported} />;
  }
  return (
    <>
      {pendingState && <SectionInfoBox text={texts.pendingOrder.info(pendingState === ProductState.Assigning)} />}
      {isOffered && (
        <OvrinOffering
          subscription={subscription}
          service={offering}
          enrichment={ovrinOfferingEnrichment}
          planSizes={data.planSizes}
          isPending={pendingState !== undefined}
          isShort={Boolean(isOwned)}
          productState={product?.productState ?? null}
        />
      )}
      {isOwned && (
        <OvrinAssignedProduct
          subscription={subscription}
          service={product}
          dataQuota={data.dataQuota}
          enrichment={ovrinProductEnrichment}
          pendingState={pendingState}
        />
      )}
    </>
  );
}
