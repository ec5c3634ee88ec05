import { StyleSheet, View } from 'react-native';
import { usePendingOvrinState } from '@/features/dataproducts';
import { openRoute, type ScreenFor } from '@/foundation/navigation';
import { isMbbSubscription, isUnlimitedSubscription } from '@/foundation/subscriptions';
import { ProductState, SubscriptionType } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import type {
  OvrinSubscriptionService,
  SubscriptionListItem,
  SubscriptionListService,
} from '@/session/queries/generated/subscriptions';
import { useSubscriptionById } from '@/session/store/hooks';
import { Body } from '@/ui/base/text';
import { paddingAndMargin, palette } from '@/ui/base/tokens';
import { Card, CardContent, CardHeader, InnerCardBorder } from '@/ui/boxes/cards';
import { Button, type ButtonProps, ButtonType } from '@/ui/controls/Button';
import { IconScale } from '@/ui/icons/Icon';
import { TapNavigationButton } from '@/ui/rows/navigationRow';
import { hasFreeData, usageCardParts } from './cardRules';
import { Tag, ThemedSanityIcon } from './labels';
import {
  type CampaignEnrichment,
  DataRoamingPackageUsageButton,
  OvrinCampaignNavigationButton,
  OvrinUsageButton,
} from './productRows';
import { SubscriptionUsageContent, SubscriptionUsageMbbWeeklyContent } from './SubscriptionUsageContent';

export type SubscriptionUsageCardProps = {
  subscriptionId: number;
  showTopUpButton: boolean;
  /** Null when there is none, and undefined while that isn't known. */
  ovrinSubscriptionService: OvrinSubscriptionService | null | undefined;
  cardEnrichment?: CampaignEnrichment | null;
};

export function SubscriptionUsageCard({ subscriptionId, ...rest }: SubscriptionUsageCardProps) {
  const subscription = useSubscriptionById(subscriptionId);
  return subscription ? <UsageCardOf subscription={subscription} {...rest} /> : null;
}

type UsageCardOfProps = Omit<SubscriptionUsageCardProps, 'subscriptionId'> & { subscription: SubscriptionListItem };

function UsageCardOf({ subscription, showTopUpButton, ovrinSubscriptionService, cardEnrichment }: UsageCardOfProps) {
  const strings = useStrings();
  const { id: subscriptionId, subscriptionType, dataRoamingPackages, services } = subscription;
  const open = (route: ScreenFor<{ subscriptionId: number }>) => () => openRoute(route, { subscriptionId });
  const isOvrinOrdered = usePendingOvrinState(subscriptionId, ovrinSubscriptionService) === ProductState.Assigning;
  const shows = usageCardParts(subscription, ovrinSubscriptionService, {
    showTopUpButton,
    hasEnrichment: !!cardEnrichment && !isOvrinOrdered,
  });
  const openDetails = shows.details ? open('UsageDetails') : undefined;
  const product = ovrinSubscriptionService?.product;

  return (
    <Card>
      <CardHeader
        title={strings.SubscriptionUsage.title}
        onPress={openDetails}
        onPressAccessibilityLabel={strings.SubscriptionDetails.usage.showUsageAccessibilityLabel}
        testID="navigateToSubscriptionUsage"
      />
      <CardContent>
        <View testID="subscriptionUsageCard" style={styles.content}>
          {subscriptionType === SubscriptionType.Weekly ? (
            <SubscriptionUsageMbbWeeklyContent subscription={subscription} />
          ) : (
            <SubscriptionUsageContent
              subscription={subscription}
              hasActiveOvrin={hasFreeData(subscription, ovrinSubscriptionService)}
            />
          )}
        </View>
      </CardContent>
      {dataRoamingPackages?.map((dataRoamingPackage, index) => (
        <View key={index}>
          <InnerCardBorder />
          <DataRoamingPackageUsageButton dataRoamingPackage={dataRoamingPackage} onPress={openDetails} />
        </View>
      ))}
      {shows.ovrin && (
        <>
          <InnerCardBorder />
          <OvrinUsageButton
            subscriptionId={subscriptionId}
            label={product?.name}
            total={subscription.initialOvrinData}
            remaining={subscription.remainingOvrinData}
            ovrinSubscriptionService={ovrinSubscriptionService}
            onPress={open('OvrinScreen')}
            testID="ovrinUsageButton"
          />
        </>
      )}
      {shows.voiceRoaming && (
        <>
          <InnerCardBorder />
          <TapNavigationButton
            hideBorder
            label={strings.VoiceRoamingPackages.button_show_existing_package}
            leftIcon="VoiceRoamingPackage"
            iconScale={IconScale.Small}
            showLeftIconOutline
            onPress={open('Subscription.Details.VoiceRoamingUsageScreen')}
            testID="navigateToVoiceRoamingPackage"
            style={styles.voiceRoaming}
          />
        </>
      )}
      {shows.separator && <InnerCardBorder style={styles.separator} />}
      {services?.length ? (
        <View style={styles.services}>
          <InnerCardBorder />
          {services.map((service) => (
            <ServiceRow
              key={service.id}
              service={service}
              onPress={() =>
                openRoute('SubscriptionServiceScreen', { subscriptionId, subscriptionServiceId: service.id })
              }
            />
          ))}
        </View>
      ) : null}
      {shows.campaign && cardEnrichment && (
        <View style={styles.button}>
          <OvrinCampaignNavigationButton
            enrichment={cardEnrichment}
            onPress={open('OvrinScreen')}
            testID="AddOvrinCampaignButton"
          />
        </View>
      )}
      {shows.addOvrin && (
        <CardButton
          leftIcon="Ovrin"
          label={
            isOvrinOrdered
              ? `${strings.OvrinUsageButton.productLabel}: ${strings.Commons.activating}`
              : strings.OvrinAddProductButton.label
          }
          onPress={open('OvrinScreen')}
          testID="navigateToOvrin"
        />
      )}
      {shows.topUp && <TopUpButton subscription={subscription} onPress={open('Subscription.Details.TopUp')} />}
      {shows.gifting && <GiftingButton subscription={subscription} onPress={open('Gifting')} />}
      {shows.askForData && (
        <CardButton
          leftIcon="AskHand"
          label={strings.SubscriptionUsage.request_gifting_button}
          onPress={open('GiftingRequest')}
          testID="navigateToRequestGifting"
        />
      )}
    </Card>
  );
}

function ServiceRow({ service, onPress }: { service: SubscriptionListService; onPress: () => unknown }) {
  const { notActive } = useStrings().SubscriptionService;
  const { icon, name, isActive, tier } = service;
  const tag = isActive ? { label: tier, backgroundColor: palette.green80 } : { label: notActive };
  return (
    <>
      <TapNavigationButton hideBorder onPress={onPress}>
        <View style={styles.service}>
          <View style={styles.serviceName}>
            {icon && <ThemedSanityIcon image={icon} />}
            <Body highlight style={styles.shrinking}>
              {name}
            </Body>
          </View>
          {tag.label ? <Tag {...tag} /> : null}
        </View>
      </TapNavigationButton>
      <InnerCardBorder />
    </>
  );
}

const CardButton = (props: Omit<ButtonProps, 'type'>) => (
  <Button type={ButtonType.Tertiary} fullWidth iconScale={IconScale.Small} style={styles.button} {...props} />
);

type PlanButtonProps = { subscription: SubscriptionListItem; onPress: () => unknown };

function TopUpButton({ subscription, onPress }: PlanButtonProps) {
  const { top_up_button_speed, top_up_button_mbb, top_up_button } = useStrings().SubscriptionUsage;
  const look = isUnlimitedSubscription(subscription.subscriptionType)
    ? ({ leftIcon: 'Speedometer', label: top_up_button_speed } as const)
    : ({ leftIcon: 'Coverage', label: isMbbSubscription(subscription) ? top_up_button_mbb : top_up_button } as const);
  return <CardButton {...look} onPress={onPress} testID="navigateToTopUps" />;
}

function GiftingButton({ subscription, onPress }: PlanButtonProps) {
  const { gifting_button, rollover_gifting_button } = useStrings().SubscriptionUsage;
  const look = isUnlimitedSubscription(subscription.subscriptionType)
    ? ({ leftIcon: 'Gift', iconScale: IconScale.Normal, label: gifting_button } as const)
    : ({ leftIcon: 'Rollover', label: rollover_gifting_button } as const);
  return <CardButton {...look} onPress={onPress} testID="navigateToGifting" />;
}

const { xs, sm, md } = paddingAndMargin;

const styles = StyleSheet.create({
  content: { marginBottom: md },
  voiceRoaming: { marginVertical: xs },
  separator: { marginBottom: md },
  button: { marginHorizontal: md, marginBottom: md },
  services: { marginBottom: md },
  service: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: sm },
  serviceName: { flexDirection: 'row', alignItems: 'center', gap: sm, flexGrow: 1, flexShrink: 1 },
  shrinking: { flexShrink: 1 },
});
