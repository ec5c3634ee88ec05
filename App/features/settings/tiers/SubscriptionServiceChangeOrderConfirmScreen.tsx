import { StyleSheet, View } from 'react-native';
import { OrderConfirm, OrderSuccessTitleAndDescription, useTermsCheck } from '@/features/ordering';
import { getSubscriptionDisplayNameWithPhoneNumber } from '@/foundation/subscriptions';
import { useStrings } from '@/localization';
import { useGetSettingsQuery } from '@/session/queries/generated/settings';
import { api } from '@/session/requests/endpoints';
import { Heading, LargeTitle, Title } from '@/ui/base/text';
import { FontWeight, paddingAndMargin } from '@/ui/base/tokens';
import { Illustration } from '@/ui/icons/Illustration';
import { SectionBorder } from '@/ui/rows/sections';
import { MarkdownBody } from '@/ui/text/MarkdownBody';
import type { SettingsScreenProps, SettingsScreens } from '../screens';
import { AcceptTermsUnlimitedBundle } from './AcceptTermsUnlimitedBundle';
import { describePriceChange, getTierChangePrices } from './tierPrices';
import { usePendingTierChange } from './usePendingTierChange';

type Params = SettingsScreens['SubscriptionServiceChangeOrderConfirmScreen'];

/** The last step to another tier of a service: what it costs, the terms, and the order. */
export function SubscriptionServiceChangeOrderConfirmScreen({
  navigation,
  route: { params },
}: SettingsScreenProps<'SubscriptionServiceChangeOrderConfirmScreen'>) {
  const { subscription, subscriptionService, serviceOfferingItem } = params;
  const { confirm, close } = useStrings().Commons;
  const termsCheck = useTermsCheck();
  const { noteOrder } = usePendingTierChange(subscription.id, subscriptionService.id);
  return (
    <OrderConfirm
      navigation={navigation}
      url={api.subscriptionServiceOrder(subscription.id, subscriptionService.id, serviceOfferingItem.id).url}
      confirmContent={() => (
        <View style={styles.content}>
          <NewTier {...params} />
          <SectionBorder style={styles.line} />
          <AcceptTermsUnlimitedBundle {...termsCheck.box} />
        </View>
      )}
      successContent={() => <Ordered {...params} />}
      handleOrderSuccess={() => noteOrder(serviceOfferingItem.id)}
      {...termsCheck.button}
      confirmButtonLabel={confirm}
      closeButtonLabel={close}
    />
  );
}

function NewTier({ subscription, currentSubscriptionService, serviceOfferingItem, subscriptionMonthlyPrice }: Params) {
  const { SubscriptionService, OrderSubscription } = useStrings();
  const { increase, total } = getTierChangePrices(
    { from: currentSubscriptionService, to: serviceOfferingItem, planPrice: subscriptionMonthlyPrice },
    subscription.isBusinessSubscription,
  );
  return (
    <>
      <Title style={styles.centered}>{SubscriptionService.confirm.title}</Title>
      <LargeTitle style={[styles.centered, styles.tier]}>{serviceOfferingItem.name}</LargeTitle>
      <MarkdownBody style={{ paragraph: styles.centered }}>
        {describePriceChange(increase, OrderSubscription.confirm)}
      </MarkdownBody>
      <Heading style={styles.centered}>{SubscriptionService.confirm.price(total)}</Heading>
    </>
  );
}

function Ordered({ subscription, subscriptionService }: Params) {
  const { title, content } = useStrings().SubscriptionService.success;
  const { data: settings } = useGetSettingsQuery();
  const label = getSubscriptionDisplayNameWithPhoneNumber(settings?.subscriptions, subscription);
  return (
    <OrderSuccessTitleAndDescription
      title={title}
      description={content(subscriptionService.name, label)}
      graphics={<Illustration type="Perfection" />}
    />
  );
}

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  content: { padding: lg, gap: md },
  centered: { textAlign: 'center' },
  tier: { fontWeight: FontWeight.Bold },
  line: { marginVertical: md },
});
