import { StyleSheet, View } from 'react-native';
import { useStrings } from '@/localization';
import type { SubscriptionCustomer } from '@/session/queries/generated/subscriptions';
import { api } from '@/session/requests/endpoints';
import { Heading } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { InfoBox, SectionEndpointErrorWithInfoBox } from '@/ui/boxes/InfoBox';
import { Button, ButtonType } from '@/ui/controls/Button';
import { Loader } from '@/ui/controls/Loader';
import { Section, SectionContent } from '@/ui/rows/sections';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import {
  DeliveryAddressChoice,
  RegisteredAddress,
  useDeliveryAddress,
  useLegalAddress,
} from '../DeliveryAddressChoice';
import type { SimScreenProps } from '../screens';
import { isMainSim } from '../simCards/simCard';

type Props = SimScreenProps<'OrderReplacementSIMScreen'>;

/** A new card by post. */
export function OrderReplacementSIMScreen(props: Props) {
  const { navbarTitle } = useStrings().ReplacementSIM;
  return (
    <ContentWrapper
      navigation={props.navigation}
      firstNavbarTitle={navbarTitle}
      titleInContent
      render={() => <Content key={props.route.params.subscription.id} {...props} />}
    />
  );
}

function Content(props: Props) {
  const { state: customer, busy, error, refresh } = api.customerSubInfo(props.route.params.subscription.id).useGet();
  if (customer) return <Order {...props} customer={customer} />;
  if (busy) return <Loader size="large" />;
  return <SectionEndpointErrorWithInfoBox error={error} onRetry={refresh} />;
}

function Order({ navigation, route, customer }: Props & { customer: SubscriptionCustomer }) {
  const { subscription, simCard } = route.params;
  const { OrderReplacementSIM: texts, OrderSecondarySim } = useStrings();
  const name = texts.simTypeFromServiceType(simCard.simServiceType);
  const { choice, isComplete, getCustomAddress } = useDeliveryAddress();
  const { isPrioritySubscription, isSubscriptionUser, isSubscriptionOwner, isBusinessSubscription } = subscription;
  const mayChooseAddress = isSubscriptionUser || isSubscriptionOwner || isBusinessSubscription;
  const legalAddress = useLegalAddress(subscription, customer.legalAddress);

  const order = () => {
    const customAddress = getCustomAddress();
    const isCustomAddress = customAddress !== undefined;
    const subscriptionId = subscription.id;
    navigation.navigate('OrderReplacementSimConfirm', { subscriptionId, simCard, customAddress, isCustomAddress });
  };
  return (
    <Section>
      <SectionContent style={styles.content}>
        <Heading>{texts.order_header(name)}</Heading>
        {isPrioritySubscription && (
          <InfoBox
            text={isMainSim(simCard) ? texts.is_priority : OrderSecondarySim.prohibitReasons.mobilePriority(name)}
          />
        )}
        {!isPrioritySubscription && mayChooseAddress && (
          <DeliveryAddressChoice choice={choice} legalAddress={legalAddress} title={texts.pick_address} />
        )}
        {!isPrioritySubscription && !mayChooseAddress && (
          <RegisteredAddress label={texts.address_header} address={legalAddress} />
        )}
        <View style={styles.buttons}>
          {!isPrioritySubscription && (
            <Button
              testID="order-button"
              type={ButtonType.Secondary}
              fullWidth
              label={texts.confirm_text}
              disabled={!isComplete}
              onPress={order}
            />
          )}
          <Button type={ButtonType.Outline} fullWidth label={texts.cancel_text} onPress={() => navigation.goBack()} />
        </View>
      </SectionContent>
    </Section>
  );
}

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({ content: { gap: lg, paddingVertical: lg }, buttons: { gap: md } });
