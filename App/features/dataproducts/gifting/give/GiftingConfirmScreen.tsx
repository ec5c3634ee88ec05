import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { OrderConfirm, OrderConfirmContent, OrderSuccessTitleAndDescription } from '@/features/ordering';
import { Event, eventTracker } from '@/foundation/analytics';
import { bytesToMb, formatBytes } from '@/foundation/dataAmounts';
import { FeatureCategory, telemetry } from '@/foundation/telemetry';
import { FontWeight, type GiftingContext, VarededuMood } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { api } from '@/session/requests/endpoints';
import { addPendingOrder } from '@/session/state/pendingOrders';
import { useSubscriptionById } from '@/session/store/hooks';
import { useAppDispatch, useAppSelector } from '@/session/store/store';
import { Body, Heading } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { InfoBox } from '@/ui/boxes/InfoBox';
import {
  findRecentGift,
  GIFT_DATA,
  type GiftOrder,
  getGiftObstacle,
  getRecipientName,
  smallestGift,
} from '../giftingRules';
import type { GiftingScreenProps, GiftingScreens } from '../screens';
import { GiftingSelector } from './GiftingSelector';

type Gift = GiftingScreens['GiftingConfirm'];

/** The last step of a gift: how much it is to be. */
export function GiftingConfirmScreen({ navigation, route: { params: gift } }: GiftingScreenProps<'GiftingConfirm'>) {
  const { GiftingConfirm: texts } = useStrings();
  const { donorSubscriptionId, recipientMsisdn, recipientSubscriptionId } = gift;
  const [amount, setAmount] = useState(smallestGift);
  const obstacle = useObstacle(gift);
  const { repeated, allowRepeat } = useRepeatGuard(gift);
  const recipient = getRecipientName(gift);
  const dispatch = useAppDispatch();
  useEffect(() => Keyboard.dismiss(), []);

  const noteOrder = () => {
    const data = { amount, donorSubscriptionId, recipientMsisdn, recipientSubscriptionId };
    dispatch(addPendingOrder({ name: GIFT_DATA, orderTime: Date.now(), data }));
  };
  const confirmContent = (isLoading: boolean) => {
    if (obstacle) return <Obstacle text={obstacle} />;
    if (repeated) return <RepeatQuestion order={repeated} />;
    return (
      <OrderConfirmContent iconType="Gift" title={texts.confirmTitle}>
        <GiftingSelector
          recipient={recipient}
          howMuchLabel={gift.howMuchLabel}
          amount={amount}
          remainingGiftableData={gift.remainingGiftableData}
          onChange={setAmount}
          disabled={isLoading}
        />
      </OrderConfirmContent>
    );
  };
  return (
    <OrderConfirm
      navigation={navigation}
      endpoint={api.giftData(amount, donorSubscriptionId, recipientMsisdn, recipientSubscriptionId).withMethod('POST')}
      withConfetti
      shouldAskForCustomerSatisfaction
      confirmContent={confirmContent}
      successContent={() => <GiftOnItsWay gift={gift} amount={amount} />}
      confirmButtonLabel={repeated && texts.repeatGift.confirm}
      cancelButtonLabel={repeated && texts.repeatGift.cancel}
      onConfirmPress={repeated && allowRepeat}
      unanswered={texts.unanswered}
      orderAgainLabel={texts.giveAgain}
      disabledConfirmButton={Boolean(obstacle)}
      confirmButtonAccessibilityHint={texts.button_gift_data_hint(recipient, formatBytes(amount))}
      trackOrderSuccess={() => trackGift(amount, gift.giftingChoiceType)}
      handleOrderSuccess={noteOrder}
    />
  );
}

async function trackGift(bytes: number, choice: GiftingContext | undefined): Promise<void> {
  const parameters = { amount: bytesToMb(bytes), ...(choice && { gifting_choice_type: choice }) };
  await eventTracker.track(Event.GiftData, parameters);
  telemetry.trackPerformed({ featureCategory: FeatureCategory.Subscription, feature: 'GiftedData' });
}

function useObstacle(gift: Gift): string | undefined {
  const { GiftingConfirm } = useStrings();
  const donor = useSubscriptionById(gift.donorSubscriptionId);
  const [obstacle] = useState(() => getGiftObstacle(gift, donor, GiftingConfirm));
  return obstacle;
}

/**
 * A customer who has given to the same person less than a minute ago is first asked whether to give again. Decided when
 * the sheet opens: if the question vanished after that minute, a press meant for it would send the gift.
 */
function useRepeatGuard(gift: Gift) {
  const orders = useAppSelector(({ pendingOrders }) => pendingOrders.orderItems);
  const [repeated, setRepeated] = useState(() => findRecentGift(orders, gift, Date.now()));
  return { repeated, allowRepeat: () => setRepeated(undefined) };
}

const Obstacle = ({ text }: { text: string }) => (
  <View style={styles.block}>
    <InfoBox centered testID="invalidNumber" text={text} />
  </View>
);

function RepeatQuestion({ order: { data } }: { order: GiftOrder }) {
  const { youRecentlySent, areYouSure } = useStrings().GiftingConfirm.repeatGift;
  return (
    <View style={styles.block}>
      <Heading style={styles.centered}>{youRecentlySent(data?.amount ?? 0, data?.recipientMsisdn ?? '')}</Heading>
      <Body style={styles.centered}>{areYouSure}</Body>
    </View>
  );
}

function GiftOnItsWay({ gift, amount }: { gift: Gift; amount: number }) {
  const { confirm_info, includeDonorFor } = useStrings().GiftingConfirm;
  return (
    <OrderSuccessTitleAndDescription title={confirm_info} varededuMood={VarededuMood.Grinning}>
      <Body highlight>{getRecipientName(gift)}</Body>
      <Body testID="dataAmount" style={styles.amount}>
        {formatBytes(amount)}
      </Body>
      <InfoBox centered text={includeDonorFor.extra_info(gift.donorName)} style={{ marginTop: paddingAndMargin.xl }} />
    </OrderSuccessTitleAndDescription>
  );
}

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  block: { padding: lg, gap: md },
  centered: { textAlign: 'center' },
  amount: { fontSize: 24, lineHeight: 32, fontWeight: FontWeight.ExtraBold },
});
