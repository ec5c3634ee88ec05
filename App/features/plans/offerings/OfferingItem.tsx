import { StyleSheet, View } from 'react-native';
import { getPrice } from '@/foundation/prices';
import type { SubscriptionListItem } from '@/foundation/records';
import { OfferingVariantType } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { useColors } from '@/ui/base/appearance';
import { Body, Body3 } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { AnimatedTapView } from '@/ui/controls/AnimatedTapView';
import { Icon, IconScale } from '@/ui/icons/Icon';
import { StrikethroughText } from '@/ui/rows/orderRow';
import { SectionBorder } from '@/ui/rows/sections';
import { getOfferingAccessibilityLabel } from './accessibilityLabel';
import { BundleLogos } from './BundleLogos';
import { badgeOf, OfferingBadge } from './OfferingBadge';
import type { Offering } from './offering';
import {
  getPriceAfterCampaign,
  getSimBindingOffer,
  getTerminationFee,
  hasCampaignDiscount,
  mayCostElseAfterCampaign,
} from './offeringRules';

type CurrentSubscription = Pick<SubscriptionListItem, 'isBusinessSubscription'>;

export type OfferingItemProps = {
  offering: Offering;
  offeringSelected: (offering: Offering) => unknown;
  /** What the offering would replace; none when a new subscription is ordered. */
  currentSubscription?: CurrentSubscription | null;
  noBorderBottom?: boolean;
  testID?: string;
};

export function OfferingItem({
  offering,
  offeringSelected,
  currentSubscription,
  noBorderBottom,
  testID,
}: OfferingItemProps) {
  const strings = useStrings();
  const excludeVat = Boolean(currentSubscription?.isBusinessSubscription);
  const editorsBadge = offering.enrichment?.badge ? `${badgeOf(offering, strings)?.label}. ` : '';
  const label = getOfferingAccessibilityLabel(
    [editorsBadge, nameOf(offering), String(getPrice(offering.price, excludeVat))],
    offering,
    strings,
    mayCostElseAfterCampaign(offering),
  );
  return (
    <>
      <AnimatedTapView
        accessibilityLabel={label}
        testID={testID}
        onPress={() => offeringSelected(offering)}
        style={styles.row}
      >
        <View style={styles.lines}>
          <Heading offering={offering} />
          <Prices offering={offering} excludeVat={excludeVat} />
          {offering.enrichment?.shortDescription ? <Body3>{offering.enrichment.shortDescription}</Body3> : null}
          <BundleLogos bundleInfo={offering.bundleInfo} style={styles.logos} />
          {currentSubscription && <TerminationFee fee={getTerminationFee(offering, excludeVat)} />}
        </View>
        <Icon type="Arrow" />
      </AnimatedTapView>
      {!noBorderBottom && <SectionBorder />}
    </>
  );
}

const nameOf = ({ enrichment, name }: Offering) => enrichment?.name || name;

function Heading({ offering }: { offering: Offering }) {
  const badge = badgeOf(offering, useStrings());
  return (
    <>
      {badge && <OfferingBadge {...badge} />}
      <Body big bold>
        {nameOf(offering)}
      </Body>
    </>
  );
}

function Prices({ offering, excludeVat }: { offering: Offering; excludeVat: boolean }) {
  const texts = useStrings().OrderSubscription.offeringList;
  const { price, bundleInfo, variantInfo } = offering;
  const amount = getPrice(price, excludeVat);
  const isWithSimBinding = variantInfo?.variantType === OfferingVariantType.SimBinding;
  const simBinding = getSimBindingOffer(offering);
  return (
    <>
      {bundleInfo ? texts.bundlePriceFrom(amount) : texts.price(amount, isWithSimBinding)}
      {simBinding && texts.withSimBinding(amount - simBinding.discount)}
      {hasCampaignDiscount(offering) && (
        <StrikethroughText>{texts.price(getPriceAfterCampaign(offering), isWithSimBinding)}</StrikethroughText>
      )}
    </>
  );
}

function TerminationFee({ fee }: { fee?: number }) {
  const { terminationFee } = useStrings().OrderSubscription.offeringList;
  const { dimmed } = useColors();
  if (!fee) return null;
  return (
    <View style={styles.fee}>
      <Icon type="Warning2" scale={IconScale.Tiny} />
      <Body3 style={[styles.feeText, { color: dimmed }]}>{terminationFee(fee)}</Body3>
    </View>
  );
}

const { xs, sm, md } = paddingAndMargin;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: md },
  lines: { flex: 1, marginRight: md },
  logos: { marginTop: sm },
  fee: { flexDirection: 'row', alignItems: 'center', marginTop: xs },
  feeText: { marginLeft: xs, flexShrink: 1 },
});
