import { StyleSheet, View } from 'react-native';
import { UsageBar, UsageFooter } from '@/features/feed';
import { formatCost } from '@/foundation/formatting';
import { openRoute } from '@/foundation/navigation';
import { getPrice } from '@/foundation/prices';
import type { SubscriptionListItem } from '@/foundation/records';
import { CounterTypes, ServiceStatus } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import {
  type SubscriptionDataQuota,
  useGetV2SubscriptionsBySubscriptionIdDataquotaQuery as useDataQuota,
  useGetSubscriptionsBySubscriptionIdRoamingpackagesQuery as useRoamingPackages,
  type VoiceRoamingPackage,
} from '@/session/queries/generated/subscriptions';
import { retryMissing, whyMissing } from '@/session/requests/whyMissing';
import { useSubscriptionById } from '@/session/store/hooks';
import { SubHeading } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { SectionEndpointErrorWithInfoBox, SectionInfoBox } from '@/ui/boxes/InfoBox';
import { Loader } from '@/ui/controls/Loader';
import { IconScale } from '@/ui/icons/Icon';
import { ListRow } from '@/ui/rows/ListRow';
import { TapNavigationButton } from '@/ui/rows/navigationRow';
import { Section, SectionBorder, SectionContent } from '@/ui/rows/sections';
import { MarkdownBody } from '@/ui/text/MarkdownBody';
import { ProductScreen } from '../ProductScreen';
import type { DataProductScreenProps } from '../screens';

/** What is left of the minutes and texts for use abroad. */
export function VoiceRoamingUsageScreen({
  navigation,
  route,
}: DataProductScreenProps<'Subscription.Details.VoiceRoamingUsageScreen'>) {
  const { subscriptionId } = route.params;
  const subscription = useSubscriptionById(subscriptionId);
  const { title_existing_package, title_add, button_change } = useStrings().VoiceRoamingPackages;
  const navigateToRoamingPackage = () => openRoute('Subscription.Details.VoiceRoamingPackages', { subscriptionId });
  return (
    <ProductScreen
      navigation={navigation}
      subscription={subscription}
      title={subscription?.hasRoamingPackage ? title_existing_package : title_add}
    >
      {(own) => (
        <>
          <Section>
            <TapNavigationButton
              hideBorder
              label={button_change}
              leftIcon="VoiceRoamingPackage"
              iconScale={IconScale.Small}
              onPress={navigateToRoamingPackage}
            />
          </Section>
          <CurrentVoiceRoamingPackage subscription={own} />
        </>
      )}
    </ProductScreen>
  );
}

const anew = { refetchOnMountOrArgChange: true };
const isCurrent = ({ status }: VoiceRoamingPackage) =>
  status === ServiceStatus.active || status === ServiceStatus.terminating;

function CurrentVoiceRoamingPackage({ subscription }: { subscription: SubscriptionListItem }) {
  const { general_error } = useStrings().Errors;
  const packages = useRoamingPackages(subscription.id, anew);
  const quota = useDataQuota(subscription.id, anew);
  const error = whyMissing(packages, quota);
  if (error) return <SectionEndpointErrorWithInfoBox error={error} onRetry={() => retryMissing(packages, quota)} />;
  if (!packages.data || !quota.data) return <Loader size="large" />;
  const current = packages.data.find(isCurrent);
  if (!current) return <SectionInfoBox text={general_error} />;
  return (
    <>
      <Counters quota={quota.data} />
      <PackageFacts voiceRoamingPackage={current} quota={quota.data} isBusiness={subscription.isBusinessSubscription} />
      {current.description ? (
        <Section>
          <SectionContent style={styles.block}>
            <MarkdownBody>{current.description}</MarkdownBody>
          </SectionContent>
        </Section>
      ) : null}
    </>
  );
}

function Counters({ quota }: { quota: SubscriptionDataQuota }) {
  const { sms, minutes } = useStrings().ActiveVoiceRoamingPackage;
  return (
    <Section>
      <Counter
        total={quota.initialRoamingSms ?? 0}
        remaining={quota.remainingRoamingSms ?? 0}
        type={CounterTypes.Sms}
        texts={sms}
      />
      <SectionBorder />
      <Counter
        total={quota.initialRoamingVoiceMinutes ?? 0}
        remaining={quota.remainingRoamingVoiceMinutes ?? 0}
        type={CounterTypes.Minutes}
        texts={minutes}
      />
    </Section>
  );
}

type CounterProps = {
  total: number;
  remaining: number;
  type: CounterTypes;
  texts: { percentageSuffix: string; totalSuffix: string };
};

function Counter({ total, remaining, type, texts: { percentageSuffix, totalSuffix } }: CounterProps) {
  const { totalPrefix, accessibilityLabel } = useStrings().ActiveVoiceRoamingPackage;
  return (
    <SectionContent style={styles.block}>
      <View
        accessible
        role="group"
        aria-label={accessibilityLabel(String(remaining), percentageSuffix, String(total), totalSuffix)}
      >
        <UsageBar total={total} remaining={remaining} type={type} suffix={percentageSuffix}>
          <UsageFooter
            onlyTotal
            accessible={false}
            total={String(total)}
            totalPrefix={totalPrefix}
            totalSuffix={totalSuffix}
          />
        </UsageBar>
      </View>
    </SectionContent>
  );
}

type PackageFactsProps = {
  voiceRoamingPackage: VoiceRoamingPackage;
  quota: SubscriptionDataQuota;
  isBusiness: boolean;
};

function PackageFacts({ voiceRoamingPackage: { name, monthlyFee }, quota, isBusiness }: PackageFactsProps) {
  const texts = useStrings().ActiveVoiceRoamingPackage;
  return (
    <Section>
      <SectionContent style={styles.block}>
        <SubHeading>{name}</SubHeading>
        <ListRow label={texts.monthlyFee} value={formatCost(getPrice(monthlyFee, isBusiness))} />
        <ListRow label={texts.includedMinutes} value={String(quota.initialRoamingVoiceMinutes ?? 0)} />
        <ListRow label={texts.includedSms} value={String(quota.initialRoamingSms ?? 0)} />
      </SectionContent>
    </Section>
  );
}

const styles = StyleSheet.create({ block: { paddingVertical: paddingAndMargin.lg } });
