/*
 * Offers new subscriptions in a panel below a picture, with a box of texts laid across the border
 * between the two. Nothing is drawn without plans to offer. The box floats outside the normal
 * layout, so its height is measured once it is laid out, kept as state, and used to push the list
 * of plans down below it. Pressing a plan, or the button for the whole list, first reports the
 * step to tracking and then opens the sale.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ThemedSanityImage } from '@/cms/images';
import { type Offering, OfferingItem } from '@/features/plans';
import { openRoute } from '@/foundation/navigation';
import { useStrings } from '@/localization';
import type { ShopSubscriptionOfferings as OfferingsReply } from '@/session/queries/generated/subscriptions';
import { AlwaysLightMode, useDarkMode } from '@/ui/base/appearance';
import { Body, Headline5 } from '@/ui/base/text';
import { paddingAndMargin, palette } from '@/ui/base/tokens';
import { Button, ButtonType } from '@/ui/controls/Button';
import { useShopWidth } from './ShopItemWrapper';
import { trackFromShopToOfferingDetail, trackFromShopToOfferingList } from './tracking';

/**
 * Both ways into the sale end on the same list screen; offeringId alone tells a chosen plan from
 * the whole list.
 */
const openSale = (params: { offeringId?: string }) =>
  openRoute('NewSubSaleStack', { screen: 'New.Subscription.Sale.OfferingListScreen', params });

export type ShopSubscriptionOfferings = Omit<OfferingsReply, 'offerings'> & { offerings: Offering[] };

type Props = { newSubscriptionOfferings: ShopSubscriptionOfferings };

/** The plans to order, under a picture with a floating box about them. */
export function NewSubscriptionOfferings({ newSubscriptionOfferings }: Props) {
  const { image, icon, title, description, offerings } = newSubscriptionOfferings;
  const { allSubscriptionOfferings } = useStrings().Shop;
  const dark = useDarkMode();
  const width = useShopWidth() - 2 * md;
  // Undefined until the box reports its layout; a spacer of 60 holds the place meanwhile. After
  // that a box 150 high gives 150 - 64 + 10 = 96: the 86 that hang down into the panel and a gap
  // of 10. Without the spacer the box would cover the first plans.
  const [boxHeight, setBoxHeight] = useState<number>();
  // Hooks have to run in the same order at each render, so this return stays below them.
  if (!offerings?.length) return null;

  const openOffering = ({ id, name }: Offering) => {
    trackFromShopToOfferingDetail(name, id);
    openSale({ offeringId: id });
  };
  const openList = () => {
    trackFromShopToOfferingList();
    openSale({});
  };
  return (
    <View style={styles.block}>
      <View style={styles.picture}>
        <ThemedSanityImage image={image} width={width} />
      </View>
      <View style={[styles.panel, { backgroundColor: dark ? palette.grey10 : palette.grey100 }]}>
        <View
          onLayout={({ nativeEvent }) => setBoxHeight(nativeEvent.layout.height)}
          style={[styles.box, { backgroundColor: dark ? palette.beige70 : palette.beige90 }]}
        >
          <ThemedSanityImage image={icon} width={70} />
          <AlwaysLightMode>
            <View style={styles.boxTexts}>
              <Headline5>{title}</Headline5>
              <Body>{description}</Body>
            </View>
          </AlwaysLightMode>
        </View>
        <View style={{ height: boxHeight === undefined ? 60 : boxHeight - boxRise + 10 }} />
        {offerings.map((offering, index) => (
          <OfferingItem
            key={offering.id}
            offering={offering}
            offeringSelected={openOffering}
            noBorderBottom={index === offerings.length - 1}
          />
        ))}
        <Button
          type={ButtonType.Secondary}
          fullWidth
          testID="allSubscriptionOfferings"
          label={allSubscriptionOfferings}
          onPress={openList}
          style={styles.button}
        />
      </View>
    </View>
  );
}

/** How far the box reaches up from the panel, over the picture, however high that is. */
const boxRise = 64;
const { md, lg } = paddingAndMargin;

/**
 * The box rises 64 above the panel and the panel's top margin takes lg of that, so the picture's
 * place needs at least the rest.
 */
const styles = StyleSheet.create({
  block: { marginHorizontal: md, marginBottom: md },
  // Without a picture the box must not cover what stands above.
  picture: { minHeight: boxRise - lg },
  panel: { marginTop: lg, paddingHorizontal: md },
  button: { marginVertical: lg },
  box: {
    position: 'absolute',
    top: -boxRise,
    left: 25,
    right: 25,
    flexDirection: 'row',
    alignItems: 'center',
    gap: md,
    padding: md,
    borderRadius: 8,
  },
  boxTexts: { flex: 1 },
});
