/*
 * Draws a call to action from the CMS in the shop, as a card with a text and a button. The deep
 * link of the item decides what happens: whether the card is shown at all, whether a list of
 * offerings takes its place, and what the button opens. CallToActionCard makes these decisions and
 * handles the tracking, while CallToActionUI only lays out the translated texts.
 */
import { StyleSheet, View } from 'react-native';
import { openRoute } from '@/foundation/navigation';
import { useTranslate } from '@/localization';
import { getAddress } from '@/session/configuration/toggles';
import { useAppSelector } from '@/session/store/store';
import { Body, SubHeading } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { Card } from '@/ui/boxes/cards';
import { Button, ButtonType } from '@/ui/controls/Button';
import { ExternalLinkButton, useLinkOpener } from '@/ui/controls/links';
import { CallToActions, canRenderCtaSection } from './callToActions';
import { NewSubscriptionOfferings } from './NewSubscriptionOfferings';
import type { ShopItemContext } from './SanityShopItemRenderer';
import { itemMargin, ShopItemWrapper, useShopWidth } from './ShopItemWrapper';
import type { CallToActionSection } from './shopContent';
import { trackCallToAction, trackFromShopToAddNewSubscription } from './tracking';

type Props = Omit<ShopItemContext, 'pan'> & { item: CallToActionSection };

export function CallToActionCard({ item, newSubscriptionOfferings, config }: Props) {
  const { deepLinkUri, title, subTitle, callToActionTitle } = item;
  const translate = useTranslate();
  const hasSubscriptions = useAppSelector(({ subscriptionList }) => subscriptionList.subscriptions.length > 0);
  const openStoreMap = useLinkOpener(() => getAddress('storeMapUrl'));
  // The hooks above have to run on each render, so this exit can't be moved in front of them.
  if (!canRenderCtaSection(deepLinkUri, hasSubscriptions)) return null;
  // When the configuration allows it, the offerings themselves replace the button that would lead
  // to them. Until they are there, nothing is drawn.
  if (deepLinkUri === CallToActions.orderSubscription && config.enableOfferingsInShop) {
    return newSubscriptionOfferings && <NewSubscriptionOfferings newSubscriptionOfferings={newSubscriptionOfferings} />;
  }

  // The Record type demands a handler for each kind of call to action, so a new kind doesn't
  // compile until it gets one here.
  const actions: Record<CallToActions, () => unknown> = {
    changeSubscription: () => openRoute('ChangeSubscription'),
    orderSubscription: () => {
      trackFromShopToAddNewSubscription();
      openRoute('AddSubscriptionScreen');
    },
    openStoreMap,
    orderDataRoamingPackage: () => openRoute('Subscription.Details.DataRoamingPackages'),
  };
  // The press is tracked before the action opens something else. Ordering a subscription sends a
  // second, more specific event from its own handler.
  const act = () => {
    trackCallToAction(deepLinkUri);
    actions[deepLinkUri]();
  };
  return (
    <ShopItemWrapper style={styles.section}>
      <CallToActionUI
        title={translate(title)}
        text={translate(subTitle)}
        label={translate(callToActionTitle)}
        isLink={deepLinkUri === CallToActions.openStoreMap}
        onPress={act}
      />
    </ShopItemWrapper>
  );
}

type CallToActionUIProps = { title: string; text?: string; label: string; isLink: boolean; onPress: () => unknown };

function CallToActionUI({ title, text, label, isLink, onPress }: CallToActionUIProps) {
  // Sets the least width of the texts in proportion to the shop: a shop width of 380 gives 0.65 *
  // 300 = 195. Where the button doesn't fit beside that, the wrapping row moves it below the
  // texts.
  const minWidth = 0.65 * (useShopWidth() - 80);
  // The store map opens through a link opener and so gets the external link button; the other
  // actions use the ordinary one.
  const LabelledButton = isLink ? ExternalLinkButton : Button;
  return (
    <Card style={styles.card}>
      <View style={[styles.texts, { minWidth }]}>
        <SubHeading>{title}</SubHeading>
        {text ? <Body>{text}</Body> : null}
      </View>
      <LabelledButton type={ButtonType.Primary} label={label} onPress={onPress} style={styles.button} />
    </Card>
  );
}

const { md, xl } = paddingAndMargin;

const styles = StyleSheet.create({
  section: { marginHorizontal: md },
  card: { flexDirection: 'row', flexWrap: 'wrap', padding: itemMargin, marginBottom: 0 },
  texts: { flexGrow: 1, flexShrink: 1, flexBasis: 0, marginRight: md },
  button: { marginTop: xl },
});
