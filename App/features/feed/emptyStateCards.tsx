import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  trackEsimSubscriptionWithNewNumberOrderCardVisited,
  trackEsimSubscriptionWithPortingOrderCardVisited,
} from '@/features/sim';
import { openRoute } from '@/foundation/navigation';
import { useStrings } from '@/localization';
import type { SubscriptionOrder } from '@/session/state/subscriptionList';
import { Body, Title } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { Card, CardContent } from '@/ui/boxes/cards';
import { Button, ButtonType } from '@/ui/controls/Button';
import { SubscriptionReceiptCard } from './subscription/receiptCards';

type WideButtonProps = { label: string; testID: string; onPress: () => unknown };

const WideButton = (props: WideButtonProps) => (
  <Button {...props} type={ButtonType.Secondary} fullWidth style={styles.button} />
);

export const TitleAndText = ({ title, text, children }: { title: string; text: string; children?: ReactNode }) => (
  <View style={styles.content}>
    <Title style={styles.title}>{title}</Title>
    <Body>{text}</Body>
    {children}
  </View>
);

export function NoSubscriptionContent() {
  const { NoSubscriptionCard: texts, Tabs } = useStrings();
  return (
    <TitleAndText title={texts.title} text={texts.infoText}>
      <WideButton
        testID="addExistingButton"
        label={texts.addSubscriptionText}
        onPress={() => openRoute('Subscription.Add', { backLabel: Tabs.home })}
      />
    </TitleAndText>
  );
}

export function OrderSubscriptionContent() {
  const texts = useStrings().OrderSubscriptionCard;
  const buy = (buyToOther: boolean) => () =>
    openRoute('NewSubSaleStack', { screen: 'New.Subscription.Sale.OfferingListScreen', params: { buyToOther } });
  return (
    <TitleAndText title={texts.title} text={texts.subtitle}>
      <WideButton testID="buyToMyselfButton" label={texts.buy} onPress={buy(false)} />
      <WideButton testID="buyToAnotherButton" label={texts.buyToAnother} onPress={buy(true)} />
    </TitleAndText>
  );
}

export const NoSubscriptionCard = () => (
  <Card>
    <CardContent>
      <NoSubscriptionContent />
    </CardContent>
  </Card>
);

export const OrderSubscriptionCard = () => (
  <Card>
    <CardContent>
      <OrderSubscriptionContent />
    </CardContent>
  </Card>
);

/** A subscription that was ordered in the app and that the server does not list yet. */
export function WaitingForInitialOrderCard({ subscriptionOrder }: { subscriptionOrder: SubscriptionOrder }) {
  const { isEsim, isPortin, productName, phoneNumber = null, portingTimeUtc = null } = subscriptionOrder;

  useEffect(() => {
    if (!isEsim) return;
    if (isPortin) trackEsimSubscriptionWithPortingOrderCardVisited();
    else trackEsimSubscriptionWithNewNumberOrderCardVisited();
  }, [isEsim, isPortin]);

  return (
    <SubscriptionReceiptCard
      subscriptionName={productName}
      hasEsim={isEsim}
      portingMsisdn={portingTimeUtc ? phoneNumber : null}
      portingTimeUtc={portingTimeUtc}
      navigateToPorting={() => openRoute('ChangePortingTimeNotReady')}
    />
  );
}

const { sm, md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  content: { paddingVertical: lg },
  title: { marginBottom: sm },
  button: { marginTop: md },
});
