import { StyleSheet, View } from 'react-native';
import { useFamilyCheck } from '@/features/plans';
import { formatPhoneNumber, formatPrice, getFirstName } from '@/foundation/formatting';
import { openRoute } from '@/foundation/navigation';
import { useStrings } from '@/localization';
import { useSubscriptionById } from '@/session/store/hooks';
import { Body, Label } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { InfoBox } from '@/ui/boxes/InfoBox';
import { Button, ButtonType } from '@/ui/controls/Button';
import { ListRow } from '@/ui/rows/ListRow';
import { Section, SectionContent } from '@/ui/rows/sections';
import { ChangeOwnershipSubscriptionInfoRows, DefaultSection } from './sections';
import { type ChangeOwnershipBinding, formatExpirationDate, isZurezerada, type OwnershipTransfer } from './transfer';

type TransferProps = { transfer: OwnershipTransfer };
type TransferReviewProps = TransferProps & { subscriptionId: number };

/** What the owner hands over and to whom, and her yes or no. */
export function TransferReview({ transfer, subscriptionId }: TransferReviewProps) {
  const customerNumber = useSubscriptionById(subscriptionId)?.customerNumber;
  const family = useFamilyCheck({ customerNumber, terminatingSubscriptionIds: [subscriptionId] });
  return (
    <>
      <Section seperator={false}>
        <SectionContent>{family.warning && <InfoBox text={family.warning} style={styles.family} />}</SectionContent>
      </Section>
      <Handover transfer={transfer} />
      <EndedCommitment transfer={transfer} />
      <Decision transfer={transfer} subscriptionId={subscriptionId} isWaiting={family.isAwaited} />
    </>
  );
}

function Handover({ transfer }: TransferProps) {
  const texts = useStrings().OwnerApproveChangeOwnership;
  const { newOwnerName, newOwnerMsisdn, commitmentPeriod, terminateBindings, costs } = transfer;
  const newOwner = [newOwnerName, formatPhoneNumber(newOwnerMsisdn)].filter(Boolean).join(' - ');
  return (
    <DefaultSection title={texts.subscriptionInfoTitle} subtitle={newOwner}>
      {terminateBindings === false && commitmentPeriod && isZurezerada(commitmentPeriod) && (
        <>
          <Label>{texts.hasSimBinding}</Label>
          <EndDate binding={commitmentPeriod} />
        </>
      )}
      <Body bold accessibilityRole="header">
        {texts.subscription}
      </Body>
      <ChangeOwnershipSubscriptionInfoRows costs={costs ?? []} terminateBinding={terminateBindings} />
    </DefaultSection>
  );
}

const EndDate = ({ binding }: { binding: ChangeOwnershipBinding }) => (
  <ListRow label={useStrings().OwnerApproveChangeOwnership.endDate} value={formatExpirationDate(binding)} />
);

function EndedCommitment({ transfer: { commitmentPeriod, terminateBindings, newOwnerName } }: TransferProps) {
  const texts = useStrings().OwnerApproveChangeOwnership;
  if (!terminateBindings || !commitmentPeriod?.commitmentType) return null;
  const hasDiscount = isZurezerada(commitmentPeriod);
  const fee = commitmentPeriod.remainingTerminationFee?.includingVAT;
  return (
    <DefaultSection
      title={texts.terminateBindingTitle(hasDiscount)}
      subtitle={
        newOwnerName ? texts.terminateBindingDescription(hasDiscount, getFirstName(newOwnerName)) : texts.newOwner
      }
    >
      <View>
        <EndDate binding={commitmentPeriod} />
        {fee !== undefined && <ListRow label={texts.terminationFee} value={formatPrice(fee)} />}
      </View>
    </DefaultSection>
  );
}

type DecisionProps = TransferReviewProps & { isWaiting: boolean };

function Decision({ transfer, subscriptionId, isWaiting }: DecisionProps) {
  const texts = useStrings().OwnerApproveChangeOwnership;
  const { subscriptionMsisdn } = transfer;
  const newOwnerName = transfer.newOwnerName || texts.newOwner;
  return (
    <Section seperator={false} fullHeight>
      <SectionContent style={styles.decision}>
        <Button
          type={ButtonType.Primary}
          fullWidth
          label={texts.confirmButton}
          loading={isWaiting}
          onPress={() =>
            openRoute('Subscription.OwnerApproveChangeOwnershipConfirm', {
              subscriptionId,
              subscriptionMsisdn,
              newOwnerName,
            })
          }
          testID="confirmChangeOwnership"
        />
        <Button
          type={ButtonType.Outline}
          fullWidth
          label={texts.declineButton}
          onPress={() =>
            openRoute('Subscription.DeclineChangeOwnershipConfirm', { subscriptionId, isOwner: true, newOwnerName })
          }
          testID="declineChangeOwnership"
        />
      </SectionContent>
    </Section>
  );
}

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  family: { marginTop: lg },
  decision: { paddingVertical: lg, gap: md },
});
