import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ThemedImage } from '@/cms/documents';
import { ThemedSanityImage } from '@/cms/images';
import { getOvrinUsageButtonLabel, usePendingOvrinState } from '@/features/dataproducts';
import { bytesToGb, getUsageCountProps } from '@/foundation/dataAmounts';
import { toDate } from '@/foundation/dates';
import { getPrice } from '@/foundation/prices';
import type { DataRoamingPackageQuota } from '@/foundation/records';
import { useNow } from '@/foundation/useNow';
import { CounterTypes, ProductState } from '@/foundation/vocabulary';
import { type LocalizedText, useStrings, useTranslate } from '@/localization';
import type { OvrinSubscriptionService } from '@/session/queries/generated/subscriptions';
import { useSubscriptionById } from '@/session/store/hooks';
import { AlwaysLightMode } from '@/ui/base/appearance';
import { Body } from '@/ui/base/text';
import { paddingAndMargin, palette } from '@/ui/base/tokens';
import { AnimatedTapView } from '@/ui/controls/AnimatedTapView';
import { Icon } from '@/ui/icons/Icon';
import { StatusBadge } from '@/ui/rows/Badge';
import { TapNavigationButton, type TapNavigationButtonProps } from '@/ui/rows/navigationRow';
import { UsageCount } from './bars';
import { campaignOf } from './cardRules';
import { StatusLabel, UsageIcon, UsageLabels } from './labels';

type ProductRowProps = Pick<TapNavigationButtonProps, 'accessibilityLabel' | 'accessibilityHint' | 'testID'> & {
  onPress?: () => unknown;
  children: ReactNode;
};

/** Spoken as one button, whatever it shows. */
const ProductRow = ({ onPress, children, ...rest }: ProductRowProps) => (
  <TapNavigationButton {...rest} hideBorder iconBottomOffset={paddingAndMargin.md} onPress={() => onPress?.()}>
    <View aria-hidden>{children}</View>
  </TapNavigationButton>
);

type DataRoamingPackageUsageButtonProps = {
  dataRoamingPackage: DataRoamingPackageQuota;
  onPress?: () => unknown;
  testID?: string;
};

export function DataRoamingPackageUsageButton({ dataRoamingPackage, ...rest }: DataRoamingPackageUsageButtonProps) {
  const texts = useStrings().DataRoamingPackageUsage;
  const { name, initialRoamingPackageData, remainingRoamingPackageData, activeTo, ...verdicts } = dataRoamingPackage;
  const { isExpired, isEmpty, isSoonExpiring } = verdicts;
  const isActive = !isExpired && !isEmpty;
  const now = useNow(toDate(activeTo).getTime());
  const { max, to, postfix } = getUsageCountProps(
    initialRoamingPackageData,
    remainingRoamingPackageData,
    [1],
    CounterTypes.Data,
  );
  return (
    <ProductRow
      {...rest}
      accessibilityLabel={texts.detailsButtonAccessibilityLabel(
        name,
        remainingRoamingPackageData,
        initialRoamingPackageData,
        activeTo,
        now,
      )}
      accessibilityHint={texts.detailsButtonAccessibilityHint}
    >
      <UsageIcon label={name} iconType="DataRoamingPackage" active={isActive} />
      <UsageCount total={max} remaining={to} postfix={postfix} suffix={texts.usageSuffix} />
      <UsageLabels
        active={isActive}
        leftLabel={isEmpty ? texts.dataEmpty : texts.totalData(initialRoamingPackageData)}
        leftLabelAlert={isEmpty}
        rightLabel={texts.timeLeft(activeTo, now)}
        rightLabelAlert={isSoonExpiring}
      />
    </ProductRow>
  );
}

type OvrinUsageButtonProps = {
  subscriptionId: number;
  label?: string;
  /** Bytes; 0 while that isn't known. */
  total?: number;
  remaining?: number;
  ovrinSubscriptionService: OvrinSubscriptionService | null | undefined;
  onPress?: () => unknown;
  testID?: string;
};

/** Unlike the rest of the card, this counts what has been used and not what is left. */
export function OvrinUsageButton({
  subscriptionId,
  label,
  total = 0,
  remaining,
  ovrinSubscriptionService,
  ...rest
}: OvrinUsageButtonProps) {
  const strings = useStrings();
  const texts = strings.OvrinUsageButton;
  const name = label ?? texts.productLabel;
  const used = Math.max(0, total - (remaining ?? total));
  const { max, to, postfix } = getUsageCountProps(0, used, [1], CounterTypes.Data);
  const pendingState = usePendingOvrinState(subscriptionId, ovrinSubscriptionService);
  const isBusiness = !!useSubscriptionById(subscriptionId)?.isBusinessSubscription;
  const now = useNow();
  const product = ovrinSubscriptionService?.product;
  const campaign = pendingState ? undefined : campaignOf(product, now);
  const badge = getOvrinUsageButtonLabel(pendingState, campaign?.endDate ?? product?.endDate, strings, now);
  const badgeText = campaign ? `${texts.campaignLabel}: ${badge.label}` : badge.label;
  const price = getPrice(campaign?.priceAfter, isBusiness);
  const priceAfter = price > 0 && texts.priceAfterCampaign(price, isBusiness);
  const totalGb = bytesToGb(total);
  const spoken = total > 0 ? texts.accessibilityLabel(to, postfix, totalGb) : name;
  return (
    <ProductRow
      {...rest}
      accessibilityLabel={[spoken, badgeText, priceAfter].filter(Boolean).join('. ')}
      accessibilityHint={texts.hint}
    >
      <UsageIcon label={name} iconType="Ovrin" />
      {total > 0 && <UsageCount total={max} remaining={to} postfix={postfix} suffix={texts.usageSuffix} />}
      <UsageLabels leftLabel={total > 0 ? texts.totalLabel(totalGb) : undefined}>
        {badgeText ? (
          <StatusBadge small isActive={pendingState !== ProductState.Terminating} text={badgeText}>
            {badge.showDaysLeft && <BadgeClock />}
          </StatusBadge>
        ) : null}
      </UsageLabels>
      {priceAfter && <StatusLabel text={priceAfter} />}
    </ProductRow>
  );
}

const BadgeClock = () => (
  <View style={styles.clock}>
    <AlwaysLightMode>
      <Icon type="Clock" scale={0.7} />
    </AlwaysLightMode>
  </View>
);

/** The editors' picture and texts for an Ovrin campaign. */
export type CampaignEnrichment = {
  iconImage?: ThemedImage | null;
  title?: LocalizedText | null;
  subtitle?: LocalizedText | null;
};

type OvrinCampaignNavigationButtonProps = {
  enrichment: CampaignEnrichment;
  onPress: () => unknown;
  testID?: string;
};

export function OvrinCampaignNavigationButton({ enrichment, onPress, testID }: OvrinCampaignNavigationButtonProps) {
  const translate = useTranslate();
  const { label } = useStrings().OvrinAddProductButton;
  return (
    <AnimatedTapView testID={testID} accessibilityLabel={label} onPress={() => onPress()}>
      <AlwaysLightMode>
        <View style={styles.campaign}>
          <ThemedSanityImage image={enrichment.iconImage} width={40} height={40} />
          <View style={styles.campaignTexts}>
            <Body bold>{translate(enrichment.title)}</Body>
            <Body style={styles.subtitle}>{translate(enrichment.subtitle)}</Body>
          </View>
          <Icon type="Arrow" size={24} />
        </View>
      </AlwaysLightMode>
    </AnimatedTapView>
  );
}

const { xs, sm, md } = paddingAndMargin;

const styles = StyleSheet.create({
  clock: { marginRight: xs },
  campaign: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: sm,
    padding: md,
    borderRadius: 4,
    backgroundColor: palette.green80,
  },
  campaignTexts: { flex: 1 },
  subtitle: { fontSize: 14, lineHeight: 20 },
});
