import { StyleSheet, View } from 'react-native';
import { formatPrice } from '@/foundation/formatting';
import { openRoute } from '@/foundation/navigation';
import { getPrice } from '@/foundation/prices';
import { InfoBoxType, Permission } from '@/foundation/vocabulary';
import { type StringTypes, useStrings } from '@/localization';
import type { FreeVoiceProduct } from '@/session/queries/generated/subscriptions';
import { useSubscriptionById } from '@/session/store/hooks';
import { Body, Title } from '@/ui/base/text';
import { FontWeight, paddingAndMargin, palette } from '@/ui/base/tokens';
import { InfoBox } from '@/ui/boxes/InfoBox';
import { useStatusNotice } from '@/ui/boxes/useStatusNotice';
import { ButtonType } from '@/ui/controls/Button';
import { Icon, IconScale } from '@/ui/icons/Icon';
import { OrderItemContainer } from '@/ui/rows/orderRow';
import { SectionBorder } from '@/ui/rows/sections';

type LuskoActivatedProps = {
  lusko: FreeVoiceProduct;
  isBusinessSubscription: boolean;
  withExtraDescription?: boolean;
  isProcessing?: boolean;
};

/** Tells that a child can call everybody in Norway. */
export function LuskoActivated({
  lusko,
  isBusinessSubscription,
  withExtraDescription,
  isProcessing,
}: LuskoActivatedProps) {
  const { LuskoSection, Commons } = useStrings();
  return (
    <View style={styles.block}>
      <LuskoHeader name={lusko.name} caption={lusko.description} />
      {withExtraDescription && <Body>{LuskoSection.description_activated}</Body>}
      <SectionBorder />
      <View style={styles.state}>
        {isProcessing ? (
          <Body>{LuskoSection.orderInProgress}</Body>
        ) : (
          <View style={styles.activated}>
            <Icon type="Tick" color={palette.green50} />
            <Body>{LuskoSection.activated}</Body>
          </View>
        )}
        <Body bold>{formatPrice(getPrice(lusko.monthlyFee, isBusinessSubscription)) + Commons.post_price_monthly}</Body>
      </View>
      {withExtraDescription && <Body>{LuskoSection.additional_info}</Body>}
    </View>
  );
}

type LuskoProps = {
  lusko: FreeVoiceProduct;
  subscriptionId: number;
  ownername?: string | null;
  subscriptionName: string;
  isBusinessSubscription: boolean;
  isProcessing: boolean;
};

/** Tells the parent that the child can call everybody, and leads to turning that off. */
export function Lusko({ lusko, subscriptionId, subscriptionName, isProcessing, ...subscription }: LuskoProps) {
  const { LuskoSection, Commons } = useStrings();
  const { isBusinessSubscription } = subscription;
  const statusNotice = useStatusNotice(useSubscriptionById(subscriptionId));
  const refusal = getCannotOrderOrCancelReason(lusko.canOrderOrCancel, subscription, LuskoSection, statusNotice);
  return (
    <View style={styles.block}>
      <LuskoHeader name={lusko.name} caption={LuskoSection.body(subscriptionName)} />
      <Body>{LuskoSection.description}</Body>
      {refusal && <InfoBox type={InfoBoxType.Grey} text={refusal} />}
      <OrderItemContainer
        standalone
        price={getPrice(lusko.monthlyFee, isBusinessSubscription)}
        pricePostFix={Commons.post_price_monthly}
        buttonType={ButtonType.Outline}
        buttonLabel={isProcessing ? LuskoSection.orderInProgress : Commons.turn_off}
        allowed={!refusal && !isProcessing}
        onOrder={() => openRoute('LuskoConfirm', { lusko, subscriptionId, isBusinessSubscription })}
        testID="turnOffLusko"
      />
    </View>
  );
}

/** Why the parent can't turn it off; nothing when that is allowed. */
export function getCannotOrderOrCancelReason(
  permission: string,
  { isBusinessSubscription, ownername }: { isBusinessSubscription: boolean; ownername?: string | null },
  { errors, operation }: StringTypes['LuskoSection'],
  statusNotice?: string,
): string | undefined {
  if (permission === Permission.allowed) return undefined;
  if (permission === Permission.invalidSubscriptionStatus && statusNotice) return statusNotice;
  if (permission === Permission.missingRole && !isBusinessSubscription && ownername) {
    return errors.notOwner(operation.cancel, ownername);
  }
  if (permission === Permission.insufficientRemainingCredit) return errors.insufficientRemainingCredit;
  return errors.default(operation.cancel);
}

const LuskoHeader = ({ name, caption }: { name: string; caption: string }) => (
  <View style={styles.header}>
    <Icon type="Lusko" scale={IconScale.Small} />
    <View style={styles.texts}>
      <Title style={styles.name}>{name}</Title>
      <Body dimmed style={styles.caption}>
        {caption}
      </Body>
    </View>
  </View>
);

const { sm, md } = paddingAndMargin;

const styles = StyleSheet.create({
  block: { gap: md },
  header: { flexDirection: 'row', alignItems: 'center', gap: md },
  texts: { flexShrink: 1 },
  name: { fontWeight: FontWeight.SemiBold },
  caption: { fontSize: 14, lineHeight: 20 },
  state: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: sm },
  activated: { flexDirection: 'row', alignItems: 'center', gap: sm },
});
