import { useEffect } from 'react';
import { FaqQuestionList } from '@/features/support';
import { preventBreakOnWhitespace } from '@/foundation/formatting';
import { openRoute } from '@/foundation/navigation';
import { getPrice } from '@/foundation/prices';
import type { SubscriptionListItem } from '@/foundation/records';
import { canHaveVoiceRoamingPackage } from '@/foundation/subscriptions';
import { VoiceRoamingPackageOperation } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import {
  useGetSubscriptionsBySubscriptionIdRoamingpackagesQuery as useRoamingPackages,
  type VoiceRoamingPackage,
} from '@/session/queries/generated/subscriptions';
import { CardHeader } from '@/ui/boxes/cards';
import { SectionEndpointErrorWithInfoBox, SectionInfoBox } from '@/ui/boxes/InfoBox';
import { ButtonType } from '@/ui/controls/Button';
import { Loader } from '@/ui/controls/Loader';
import { OrderItemContainer } from '@/ui/rows/orderRow';
import { Section, SectionBorder } from '@/ui/rows/sections';
import type { OfSubscription } from '@/ui/screen/SubscriptionScaffold';
import { withSubscriptionSelector } from '@/ui/sheet/withSubscriptionSelector';
import { ProductScreen } from '../ProductScreen';
import { getCommonRefusal, PurchaseRefusal } from '../PurchaseRefusal';
import { trackVoiceRoamingPackagesImpression } from '../tracking';
import { canChoose, findActivating, getOperation, isChanging } from './packageChoices';

/** Minutes and texts for use abroad, paid by the month. */
export const VoiceRoamingPackagesScreen = withSubscriptionSelector((props: OfSubscription) => {
  const { subscription } = props;
  const { title_change, title_add, subscriptionNotSupported } = useStrings().VoiceRoamingPackages;
  const title = subscription?.hasRoamingPackage ? title_change : title_add;
  const isSupported = canHaveVoiceRoamingPackage(subscription);
  const { currentData, isFetching, error, refetch } = useRoamingPackages(subscription?.id ?? 0, {
    skip: !subscription || !isSupported,
  });
  useEffect(() => {
    trackVoiceRoamingPackagesImpression();
  }, []);

  return (
    <ProductScreen {...props} title={title} refresh={subscription && isSupported ? refetch : undefined}>
      {(chosen) => {
        if (!isSupported) return <SectionInfoBox text={subscriptionNotSupported} />;
        if (currentData) return <Packages subscription={chosen} packages={currentData} screenTitle={title} />;
        if (isFetching) return <Loader size="large" />;
        return <SectionEndpointErrorWithInfoBox error={error} onRetry={refetch} />;
      }}
    </ProductScreen>
  );
});

type PackagesProps = { subscription: SubscriptionListItem; packages: VoiceRoamingPackage[] };

function Packages({ screenTitle, ...props }: PackagesProps & { screenTitle: string }) {
  const { readMore } = useStrings().OrderSubscription.offeringDetails;
  return (
    <>
      <State {...props} />
      <Section>
        <CardHeader title={readMore} />
        <SectionBorder />
        <FaqQuestionList rootFaqName="voiceRoaming" baseScreenName={screenTitle} />
      </Section>
      <Section>
        {props.packages.map((voiceRoamingPackage) => (
          <PackageRow key={voiceRoamingPackage.id} {...props} voiceRoamingPackage={voiceRoamingPackage} />
        ))}
      </Section>
    </>
  );
}

/** What keeps the user from choosing, if anything does. */
function State({ subscription, packages }: PackagesProps) {
  const { VoiceRoamingPackages: texts, OrdersAndActivations } = useStrings();
  if (!packages.length) return <SectionInfoBox text={texts.notAvailable} />;
  if (isChanging(packages)) {
    const activating = findActivating(packages);
    const { terminating } = OrdersAndActivations.prohibitReasons;
    return (
      <SectionInfoBox
        text={
          activating
            ? texts.processing_message(activating.name || undefined)
            : terminating(texts.title_existing_package)
        }
      />
    );
  }
  const verdict = getCommonRefusal(packages.map(({ canOrderOrCancel }) => canOrderOrCancel));
  return verdict && <PurchaseRefusal about="voice_packages" subscription={subscription} verdict={verdict} />;
}

function PackageRow({
  subscription,
  packages,
  voiceRoamingPackage,
}: PackagesProps & { voiceRoamingPackage: VoiceRoamingPackage }) {
  const { VoiceRoamingPackages: texts, Globals } = useStrings();
  const { id: subscriptionId, isBusinessSubscription } = subscription;
  const { id, name, productContentDescription, monthlyFee } = voiceRoamingPackage;
  const operation = getOperation(voiceRoamingPackage, packages);
  const labels = {
    [VoiceRoamingPackageOperation.Order]: texts.order_button_label,
    [VoiceRoamingPackageOperation.Switch]: texts.switch_to_button_label,
    [VoiceRoamingPackageOperation.Cancel]: texts.cancel_button_label,
  };
  const order = () =>
    operation &&
    openRoute('Subscription.Details.ConfirmVoiceRoamingPackage', {
      voiceRoamingPackage,
      subscriptionId,
      isBusinessSubscription,
      operation,
    });
  return (
    <OrderItemContainer
      label={name || productContentDescription}
      description={name && productContentDescription}
      price={getPrice(monthlyFee, isBusinessSubscription)}
      pricePostFix={isBusinessSubscription ? ` ${preventBreakOnWhitespace(Globals.ex_vat)}` : undefined}
      buttonType={ButtonType.Secondary}
      buttonLabel={operation ? labels[operation] : texts.processing_button_label}
      allowed={canChoose(voiceRoamingPackage, packages)}
      onOrder={order}
      testID={String(id)}
    />
  );
}
