import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { BlockContentRendererV2 } from '@/cms/RichText';
import { FaqQuestionList } from '@/features/support';
import { formatPrice } from '@/foundation/formatting';
import { getPrice } from '@/foundation/prices';
import { OfferingType, SimBindingToggle, VarededuMood } from '@/foundation/vocabulary';
import type { StringTypes } from '@/localization';
import { Body, Heading, LargeTitle } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { HighlightBox } from '@/ui/boxes/HighlightBox';
import { InfoBox } from '@/ui/boxes/InfoBox';
import { Button, ButtonType } from '@/ui/controls/Button';
import { LinkButton } from '@/ui/controls/links';
import { InfoModal } from '@/ui/sheet/InfoModal';
import { BundleLogos } from './BundleLogos';
import { FeaturesAndLimitations, FeaturesAndLimitationsV2 } from './FeaturesAndLimitations';
import type { FeatureLists } from './features';
import type { Offering } from './offering';
import { getSimBindingOffer } from './offeringRules';
import { ToggleButtons } from './ToggleButtons';

type OfferingDetailsProps = Partial<FeatureLists> & {
  strings: StringTypes;
  offering: Offering;
  /** Stands below the lists of what the offering includes. */
  children?: ReactNode;
  buttonLabel: string;
  canOrder: boolean;
  /** Something that the customer has to know before she goes on is still being loaded. */
  isWaiting?: boolean;
  onConfirmPress: () => unknown;
  cannotOrderText?: string;
  onSimBindingToggle: (option: SimBindingToggle) => unknown;
  selectedSimBindingOption: SimBindingToggle;
  trackReadMore: () => unknown;
  style?: StyleProp<ViewStyle>;
};

/** All about an offering, and the button that orders it. Prices are those with VAT for everybody. */
export function OfferingDetails(props: OfferingDetailsProps) {
  const { strings, offering, canOrder, cannotOrderText, selectedSimBindingOption, style } = props;
  const simBinding = getSimBindingOffer(offering);
  const priceText = (amount: number) => formatPrice(amount) + strings.Commons.post_price_monthly;
  const price = priceText(getPrice(offering.price));
  const priceWithSimBinding = simBinding && priceText(getPrice(offering.price) - simBinding.discount);
  const isWithSimBinding = selectedSimBindingOption !== SimBindingToggle.WithoutSimBinding;
  return (
    <View style={[styles.blocks, style]}>
      <About {...props} />
      {cannotOrderText ? (
        <HighlightBox>
          <Body>{cannotOrderText}</Body>
        </HighlightBox>
      ) : null}
      {simBinding && priceWithSimBinding && canOrder && (
        <SimBindingChoice {...props} {...simBinding} price={price} priceWithSimBinding={priceWithSimBinding} />
      )}
      <View style={styles.order}>
        <LargeTitle accessibilityRole="text" style={styles.price}>
          {(isWithSimBinding && priceWithSimBinding) || price}
        </LargeTitle>
        <Button
          type={ButtonType.Secondary}
          testID="orderSubButton"
          label={props.buttonLabel}
          disabled={!canOrder}
          loading={canOrder && props.isWaiting}
          onPress={props.onConfirmPress}
        />
      </View>
      {offering.offeringType === OfferingType.UnlimitedBundle && (
        <View>
          <Heading>{strings.Faq.cardTitle}</Heading>
          <View style={styles.fullWidth}>
            <FaqQuestionList rootFaqName="maxBundleOffering" baseScreenName={offering.name} />
          </View>
        </View>
      )}
    </View>
  );
}

function About({ strings, offering, tickedItems, lockedItems, children }: OfferingDetailsProps) {
  const { enrichment, bundleInfo } = offering;
  const { callout, description, features, limitations } = enrichment ?? {};
  return (
    <View style={styles.block}>
      {callout && (
        <InfoBox title={callout.title} icon={callout.graphic} text={{ en: callout.body, no: callout.body }} />
      )}
      <BundleLogos bundleInfo={bundleInfo} />
      {description && <BlockContentRendererV2 endsTight blocks={description} />}
      {features || limitations ? (
        <FeaturesAndLimitationsV2 strings={strings.OrderSubscription} features={features} limitations={limitations} />
      ) : (
        <FeaturesAndLimitations tickedItems={tickedItems} lockedItems={lockedItems} />
      )}
      {children}
    </View>
  );
}

type SimBindingChoiceProps = OfferingDetailsProps &
  NonNullable<ReturnType<typeof getSimBindingOffer>> & { price: string; priceWithSimBinding: string };

/** Lets the user save something every month by staying for a while. */
function SimBindingChoice({
  strings,
  capability,
  discount,
  price,
  priceWithSimBinding,
  onSimBindingToggle,
  selectedSimBindingOption,
  trackReadMore,
}: SimBindingChoiceProps) {
  const texts = strings.OrderSubscription.offeringDetails;
  const terms = texts.capability_disclaimer(capability);
  const [isReading, setIsReading] = useState(false);
  const readMore = () => {
    trackReadMore();
    setIsReading(true);
  };
  const segment = (title: string, amount: string, option: SimBindingToggle) => {
    const label = `${title}\n${amount}`;
    return { label, accessibilityLabel: label, onPress: () => onSimBindingToggle(option) };
  };
  return (
    <View style={styles.simBinding}>
      <Body bold accessibilityRole="header">
        {texts.simBinding}
      </Body>
      <Body>{texts.simBindingDescription(discount)}</Body>
      {terms && <LinkButton accessibilityRole="button" label={texts.readMore} onPress={readMore} />}
      <View style={styles.choice}>
        <ToggleButtons
          first={segment(texts.price, price, SimBindingToggle.WithoutSimBinding)}
          second={segment(texts.priceWithSimbinding, priceWithSimBinding, SimBindingToggle.WithSimBinding)}
          selected={selectedSimBindingOption}
        />
      </View>
      <InfoModal
        isVisible={isReading}
        messageNode={terms}
        varededuMood={VarededuMood.Pensive}
        onDismiss={() => setIsReading(false)}
      />
    </View>
  );
}

const { sm, md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  blocks: { gap: lg },
  block: { gap: md },
  simBinding: { gap: sm },
  choice: { marginTop: sm },
  order: { alignItems: 'center', gap: md },
  price: { textAlign: 'center' },
  fullWidth: { marginHorizontal: -lg },
});
