import { StyleSheet } from 'react-native';
import { SanityComponentFactory } from '@/cms/componentPage';
import { openRoute } from '@/foundation/navigation';
import { getPrice } from '@/foundation/prices';
import type { SubscriptionListItem } from '@/foundation/records';
import { useDecisionWait } from '@/foundation/useDecisionWait';
import { Permission } from '@/foundation/vocabulary';
import { getMappedLanguage, type StringTypes, useStrings } from '@/localization';
import type { DataRoamingBarring, DataRoamingPackage } from '@/session/queries/generated/subscriptions';
import { api } from '@/session/requests/endpoints';
import { useFreshData } from '@/session/requests/useFreshData';
import { paddingAndMargin } from '@/ui/base/tokens';
import { LoaderView } from '@/ui/boxes/cards';
import { SectionEndpointErrorWithInfoBox, SectionInfoBox } from '@/ui/boxes/InfoBox';
import { ButtonType } from '@/ui/controls/Button';
import { OrderItemContainer } from '@/ui/rows/orderRow';
import { Section, SectionBorder, SectionContent } from '@/ui/rows/sections';
import type { OfSubscription } from '@/ui/screen/SubscriptionScaffold';
import { withSubscriptionSelector } from '@/ui/sheet/withSubscriptionSelector';
import { ProductScreen } from '../ProductScreen';
import { getCommonRefusal, PurchaseRefusal } from '../PurchaseRefusal';
import { BarringServicesInfo } from './BarringServicesInfo';
import { type DataRoamingPackageData, findOrderableContent, getDataRoamingPackageData } from './loadPackages';

type SubscriptionProps = { subscription: SubscriptionListItem };

/** Data for use outside the EU, bought once for a number of days. */
export const DataRoamingPackagesScreen = withSubscriptionSelector((props: OfSubscription) => (
  <ProductScreen {...props} title={useStrings().DataRoamingPackageScreen.title}>
    {(subscription) => <DataRoaming subscription={subscription} />}
  </ProductScreen>
));

/** Null for a plan that can't have such packages. */
async function load({ id }: SubscriptionListItem): Promise<DataRoamingPackageData | null> {
  const { canBuyDataRoamingPackage } = await api.subscriptionInfo(id).GET();
  return canBuyDataRoamingPackage ? getDataRoamingPackageData('dataRoamingPackages', id) : null;
}

const checkBarringServices = ({ id }: SubscriptionListItem) =>
  api.checkBarringServicesForDataRoamingPackage(id, getMappedLanguage()).GET();

function DataRoaming({ subscription }: SubscriptionProps) {
  const texts = useStrings().DataRoamingPackageScreen;
  const { data, error, refetch } = useFreshData(subscription, load);
  // The buttons wait for this: it may say that data abroad is barred, and a package of no use.
  const { data: barring, isLoading: isChecking } = useFreshData(subscription, checkBarringServices);
  const isWaiting = useDecisionWait(isChecking);
  if (error) return <SectionEndpointErrorWithInfoBox error={error} onRetry={refetch} />;
  if (data === null) return <SectionInfoBox text={texts.subscriptionNotSupported} />;
  if (!data) return <LoaderView />;
  if (!data.packages.length) return <SectionInfoBox text={texts.noPackages} />;
  return <Packages subscription={subscription} data={data} barring={barring} isWaiting={isWaiting} />;
}

type PackagesProps = SubscriptionProps & {
  data: DataRoamingPackageData;
  barring?: DataRoamingBarring | null;
  isWaiting: boolean;
};

function Packages({ subscription, data, barring, isWaiting }: PackagesProps) {
  const texts = useStrings().DataRoamingPackageScreen;
  const { packages, packageEnrichment } = data;
  const refusal = getCommonRefusal(packages.map(({ canOrder }) => canOrder));
  const { id: subscriptionId, isBusinessSubscription } = subscription;

  const onOrderDataRoamingPackage = (dataRoamingPackage: DataRoamingPackage) => {
    const orderableContent = findOrderableContent(dataRoamingPackage.sanityId, packageEnrichment?.orderableContents);
    // Never missing: packages without it aren't listed.
    if (!orderableContent) return;
    openRoute('Subscription.Details.ConfirmDataRoamingPackage', {
      subscriptionId,
      isBusinessSubscription,
      dataRoamingPackage,
      orderableContent,
    });
  };
  return (
    <>
      {packageEnrichment?.components && (
        <Section>
          <SectionContent style={styles.info}>
            <SanityComponentFactory id="info" components={packageEnrichment.components} />
          </SectionContent>
        </Section>
      )}
      {refusal && (
        <>
          <PurchaseRefusal
            about="top_ups"
            subscription={subscription}
            verdict={refusal}
            text={getPermissionErrorText(refusal, texts)}
          />
          <SectionBorder />
        </>
      )}
      <Section>
        {barring && !refusal && <BarringServicesInfo subscriptionId={subscriptionId} barringCheckResult={barring} />}
        {packages.map((dataRoamingPackage) => (
          <PackageRow
            key={dataRoamingPackage.id}
            dataRoamingPackage={dataRoamingPackage}
            isBusiness={isBusinessSubscription}
            isWaiting={isWaiting}
            onOrder={() => onOrderDataRoamingPackage(dataRoamingPackage)}
          />
        ))}
      </Section>
    </>
  );
}

function getPermissionErrorText(refusal: Permission, texts: StringTypes['DataRoamingPackageScreen']): string {
  const isOfStatus = refusal === Permission.invalidSubscriptionStatus;
  return isOfStatus ? texts.permissionInvalidSubscriptionStatus : texts.permissionOther;
}

type PackageRowProps = {
  dataRoamingPackage: DataRoamingPackage;
  isBusiness: boolean;
  isWaiting: boolean;
  onOrder: () => unknown;
};

function PackageRow({ dataRoamingPackage, isBusiness, isWaiting, onOrder }: PackageRowProps) {
  const { id, name, price, canOrder } = dataRoamingPackage;
  const { buyButton } = useStrings().DataRoamingPackageScreen;
  return (
    <OrderItemContainer
      label={name}
      price={getPrice(price, isBusiness)}
      buttonType={ButtonType.Secondary}
      buttonLabel={buyButton}
      allowed={canOrder === Permission.allowed}
      loading={isWaiting}
      onOrder={onOrder}
      testID={String(id)}
    />
  );
}

// Less padding below, where the text has a margin of its own.
const styles = StyleSheet.create({ info: { paddingTop: paddingAndMargin.lg, paddingBottom: paddingAndMargin.sm } });
