import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { formatPrice } from '@/foundation/formatting';
import { getPrice } from '@/foundation/prices';
import type { SubscriptionServiceOffering, SubscriptionServiceOfferingItem } from '@/foundation/records';
import { useStrings } from '@/localization';
import { Body, Headline5, Label } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { Button, ButtonType } from '@/ui/controls/Button';
import { RadioButtonBox } from '@/ui/rows/radio';
import { SectionBorder } from '@/ui/rows/sections';
import type { Offering } from './offering';
import { findTier, getTieredSubscriptionServiceOffering } from './offeringRules';

const priceOf = ({ priceInformation }: SubscriptionServiceOfferingItem, excludeVat: boolean) =>
  getPrice(priceInformation?.price, excludeVat);

export type TierSelectorProps = {
  offering: Offering;
  gotoNext: (tier: SubscriptionServiceOfferingItem) => unknown;
  nextButtonText: string;
  isBusinessSubscription?: boolean;
  /** What was chosen here before. */
  chosenTier?: SubscriptionServiceOfferingItem | null;
};

/** Lets the user choose a tier of the service that a plan comes with, and tells what both cost together. */
export function TierSelector({
  offering,
  gotoNext,
  nextButtonText,
  isBusinessSubscription = false,
  chosenTier,
}: TierSelectorProps) {
  const { tierPriceTotalTitle } = useStrings().SubscriptionService;
  const [tierId, setTierId] = useState(chosenTier?.id);
  const tier = findTier(offering, tierId);
  const service = getTieredSubscriptionServiceOffering(offering);
  const base = getPrice(offering.price, isBusinessSubscription);
  const tierPrice = tier ? priceOf(tier, isBusinessSubscription) : 0;
  return (
    <View style={styles.selector}>
      {service && (
        <TierSelectorRadioGroup
          offering={service}
          isBusinessSubscription={isBusinessSubscription}
          selectedItem={tier}
          onSelectItem={({ id }) => setTierId(id)}
          style={styles.group}
        />
      )}
      <TierPriceRow label={offering.name} price={base} />
      {tier && <TierPriceRow label={tier.name} price={tierPrice} />}
      <SectionBorder />
      <TierPriceRow isTotal label={tierPriceTotalTitle} price={base + tierPrice} />
      <View style={styles.next}>
        <Button
          type={ButtonType.Secondary}
          testID="changeSubTier"
          label={nextButtonText}
          disabled={!tier}
          onPress={() => tier && gotoNext(tier)}
        />
      </View>
    </View>
  );
}

type TierSelectorRadioGroupProps = {
  offering: SubscriptionServiceOffering;
  isBusinessSubscription?: boolean;
  selectedItem?: SubscriptionServiceOfferingItem | null;
  onSelectItem: (tier: SubscriptionServiceOfferingItem) => unknown;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function TierSelectorRadioGroup({
  offering,
  isBusinessSubscription = false,
  selectedItem,
  onSelectItem,
  disabled = false,
  style,
}: TierSelectorRadioGroupProps) {
  const { SubscriptionService, ChangeSubscription } = useStrings();
  const priceText = (price: number) =>
    price === 0 ? SubscriptionService.included : `+ ${formatPrice(price)}${ChangeSubscription.post_price_in_listing}`;
  return (
    <View role="radiogroup" aria-label={offering.name} style={[styles.tiers, style]}>
      {(offering.subscriptionServiceOfferings ?? []).map((tier) => (
        <RadioButtonBox
          key={tier.id}
          testID={`tier_${tier.id}`}
          radioButtonLabel={tier.name}
          radioButtonLabelSuffix={priceText(priceOf(tier, isBusinessSubscription))}
          checked={tier === selectedItem}
          disabled={disabled}
          badgeText={tier.isAssigned && !disabled ? SubscriptionService.selectedPlan : undefined}
          smallBadgeText
          fullWidthDescription
          description={tier.enrichment?.shortDescription || tier.description}
          onPress={() => onSelectItem(tier)}
        />
      ))}
    </View>
  );
}

type TierPriceRowProps = { label: string; price: number; isTotal?: boolean; style?: StyleProp<ViewStyle> };

export function TierPriceRow({ label, price, isTotal = false, style }: TierPriceRowProps) {
  const priceText = formatPrice(price) + useStrings().ChangeSubscription.post_price_in_listing;
  const [LabelText, PriceText] = isTotal ? [Headline5, Headline5] : [Body, Label];
  return (
    <View style={[styles.priceRow, style]}>
      <LabelText style={styles.shrinks}>{label}</LabelText>
      <PriceText>{priceText}</PriceText>
    </View>
  );
}

const { sm, md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  selector: { gap: sm },
  group: { marginBottom: md },
  tiers: { gap: md },
  priceRow: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'baseline', gap: md },
  shrinks: { flexShrink: 1 },
  next: { alignItems: 'center', marginTop: lg },
});
