import { StyleSheet } from 'react-native';
import { getOvrinFlags } from '@/features/dataproducts';
import { DataUsageBar, OvrinUsageButton, UnlimitedUsage } from '@/features/feed';
import { formatBytes } from '@/foundation/dataAmounts';
import { openRoute, type ScreenFor } from '@/foundation/navigation';
import {
  canHaveVoiceRoamingPackage,
  isMbbSubscription,
  isSubscriptionActive,
  isTavikJuniorSubscription,
  isUnlimitedSubscription,
} from '@/foundation/subscriptions';
import { RolloverGiftingCapabilities } from '@/foundation/vocabulary';
import { type StringTypes, useStrings } from '@/localization';
import type {
  OvrinSubscriptionService,
  PayAsYouGoStatus,
  SubscriptionDataQuota,
  SubscriptionInfo,
} from '@/session/queries/generated/subscriptions';
import { Title } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { IconScale } from '@/ui/icons/Icon';
import { ListRow } from '@/ui/rows/ListRow';
import { TapNavigationButton } from '@/ui/rows/navigationRow';
import { Section, SectionBorder, SectionContent } from '@/ui/rows/sections';
import { GiftingButton } from './GiftingButton';
import { PayAsYouGoButton } from './PayAsYouGoButton';
import { hasActiveDataRoamingPackage } from './roamingPackages';
import { TavikJuniorInformationSection } from './TavikJuniorInformationSection';

type DataQuotaProps = {
  subscription: SubscriptionInfo;
  dataquota: SubscriptionDataQuota;
  hasVoiceRoamingPackage: boolean;
  payAsYouGo?: PayAsYouGoStatus | null;
  ovrinOfferingAndProduct: OvrinSubscriptionService | null;
};

/** The data of the period, where it came from, and the ways to more. */
export function DataQuota({
  subscription,
  dataquota,
  hasVoiceRoamingPackage,
  payAsYouGo,
  ovrinOfferingAndProduct: ovrin,
}: DataQuotaProps) {
  const strings = useStrings();
  const texts = strings.SubscriptionUsage.dataquota;
  const { id: subscriptionId, subscriptionType } = subscription;
  const isMbb = isMbbSubscription(subscription);
  const isUnlimited = isUnlimitedSubscription(subscriptionType);
  const open = (route: ScreenFor<{ subscriptionId: number }>) => () => openRoute(route, { subscriptionId });
  const hasOvrin = isSubscriptionActive(subscription) && getOvrinFlags(ovrin).hasActiveOvrin;

  return (
    <Section>
      <SectionContent style={styles.quota}>
        <Title style={styles.title}>{texts.title}</Title>
        {isUnlimited ? (
          <UnlimitedUsage dataQuota={dataquota} />
        ) : (
          <>
            <DataUsageBar dataQuota={dataquota} isMbb={isMbb} />
            <SectionBorder style={styles.border} />
            {breakdownRows(subscription, dataquota, strings).map(([label, value]) => (
              <ListRow key={label} label={label} value={value} />
            ))}
          </>
        )}
      </SectionContent>
      {isTavikJuniorSubscription(subscriptionType) && (
        <TavikJuniorInformationSection subscription={subscription} dataquota={dataquota} />
      )}
      {hasOvrin && (
        <>
          <SectionBorder />
          <OvrinUsageButton
            subscriptionId={subscriptionId}
            label={ovrin?.product?.name}
            total={dataquota.initialOvrinData}
            remaining={dataquota.remainingOvrinData}
            ovrinSubscriptionService={ovrin}
            onPress={open('OvrinScreen')}
          />
        </>
      )}
      {subscription.rolloverGiftingCapabilities !== RolloverGiftingCapabilities.None && (
        <GiftingButton subscription={subscription} />
      )}
      {subscription.canBuyTopUps && (
        <TapNavigationButton
          label={isMbb ? texts.top_up_button_mbb_label : texts.top_up_button_label}
          leftIcon="Coverage"
          iconScale={IconScale.Small}
          onPress={open('Subscription.Details.TopUp')}
          testID="topUpButton"
        />
      )}
      {subscription.canBuyDataRoamingPackage && (
        <TapNavigationButton
          label={texts.button_data_roaming_package}
          leftIcon="DataRoamingPackage"
          iconScale={IconScale.Small}
          showLeftIconOutline={hasActiveDataRoamingPackage(dataquota.dataRoamingPackages)}
          onPress={open('Subscription.Details.DataRoamingPackages')}
        />
      )}
      {canHaveVoiceRoamingPackage(subscription) && (
        <TapNavigationButton
          label={
            hasVoiceRoamingPackage
              ? strings.VoiceRoamingPackages.button_show_existing_package
              : strings.VoiceRoamingPackages.button_add
          }
          leftIcon="VoiceRoamingPackage"
          iconScale={IconScale.Small}
          showLeftIconOutline={dataquota.hasRoamingPackage}
          onPress={open('Subscription.Details.VoiceRoamingPackages')}
        />
      )}
      <TapNavigationButton
        label={strings.SubscriptionUsage.detailedButton}
        leftIcon="Document"
        onPress={open('DetailedUsageScreen')}
        testID="detailedUsageButton"
      />
      {payAsYouGo && (payAsYouGo.canBeActivated || payAsYouGo.isActive) && (
        <PayAsYouGoButton subscription={subscription} payAsYouGo={payAsYouGo} />
      )}
    </Section>
  );
}

/** Where the data of a plan with a fixed amount came from. */
export function breakdownRows(
  subscription: SubscriptionInfo,
  quota: SubscriptionDataQuota,
  { Commons, SubscriptionUsage }: Pick<StringTypes, 'Commons' | 'SubscriptionUsage'>,
): [label: string, value: string][] {
  const { included_data, rollover_data, topup_data, gifted_data } = SubscriptionUsage.dataquota;
  const { initialSubscriptionData = 0, initialTopupData = 0, initialReceivedGiftedData = 0 } = quota;
  const isOwnNetworkOnly = !isMbbSubscription(subscription) && quota.initialOffNetData === 0;
  const planData = formatBytes(initialSubscriptionData) + (isOwnNetworkOnly ? ` ${Commons.tavik_pluss}` : '');
  const rollover = subscription.isRolloverEnabled ? formatBytes(quota.initialRolloverData) : Commons.not_included;
  const rows: [string, string, boolean][] = [
    [included_data, planData, initialSubscriptionData > 0],
    [rollover_data, rollover, true],
    [topup_data, formatBytes(initialTopupData), initialTopupData > 0],
    [gifted_data, formatBytes(initialReceivedGiftedData), initialReceivedGiftedData > 0],
  ];
  return rows.filter(([, , isShown]) => isShown).map(([label, value]) => [label, value]);
}

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  quota: { paddingVertical: lg },
  title: { marginBottom: md },
  border: { marginVertical: md },
});
