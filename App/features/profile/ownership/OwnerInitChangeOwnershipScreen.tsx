import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { openRoute } from '@/foundation/navigation';
import type { SubscriptionListItem } from '@/foundation/records';
import { isEligibleForChangeOwnershipMerge } from '@/foundation/subscriptions';
import { InfoBoxType, VarededuMood } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import type { Customer } from '@/session/queries/generated/customer';
import { type LoginUser, useGetUserQuery } from '@/session/queries/generated/user';
import { retryMissing, whyMissing } from '@/session/requests/whyMissing';
import { Body } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { DoubleLoaderView } from '@/ui/boxes/cards';
import { InfoBox, SectionEndpointErrorWithInfoBox, SectionInfoBox } from '@/ui/boxes/InfoBox';
import { Button, ButtonType } from '@/ui/controls/Button';
import { DefaultInput } from '@/ui/forms/DefaultInput';
import { phoneEntry } from '@/ui/forms/entries';
import { FormError } from '@/ui/forms/FormGroupInput';
import { isValidNorwegianMobileNumber } from '@/ui/forms/rules';
import { Section, SectionContent } from '@/ui/rows/sections';
import { type OfSubscription, SubscriptionScaffold } from '@/ui/screen/SubscriptionScaffold';
import { withSubscriptionSelector } from '@/ui/sheet/withSubscriptionSelector';
import { isShownWrong, type TypedNumber } from './newOwnerNumber';
import type { OwnerOrder } from './screens';
import { ChangeOwnershipSubscriptionInfoRows, DefaultSection, useNumberLabel } from './sections';
import { TransferReview } from './TransferReview';
import { type ChangeOwnershipCostItem, describeStage } from './transfer';
import { useOwnCustomer } from './useOwnCustomer';
import { useOwnershipStart } from './useOwnershipStart';

/** Lets the owner name somebody to hand a subscription over to. */
export const OwnerInitChangeOwnershipScreen = withSubscriptionSelector(
  ({ navigation, subscription, ...selector }: OfSubscription) => {
    const { title } = useStrings().OwnerInitChangeOwnership;
    // Stays when the owner chooses another subscription.
    const [newOwner, setNewOwner] = useState<TypedNumber>({ msisdn: '', isLeft: false });
    return (
      <SubscriptionScaffold
        navigation={navigation}
        title={title}
        subscriptionId={subscription?.id}
        selector={selector}
        render={() =>
          subscription && (
            <Start key={subscription.id} subscription={subscription} newOwner={newOwner} onChange={setNewOwner} />
          )
        }
      />
    );
  },
  isEligibleForChangeOwnershipMerge,
);

type NewOwnerProps = { newOwner: TypedNumber; onChange: (newOwner: TypedNumber) => void };
type StartProps = NewOwnerProps & { subscription: SubscriptionListItem };

function Start(props: StartProps) {
  const strings = useStrings();
  const start = useOwnershipStart(props.subscription.id);
  const customer = useOwnCustomer();
  const user = useGetUserQuery();
  const error = whyMissing(customer, user);
  if (start.step === 'failed') return <SectionEndpointErrorWithInfoBox error={start.error} onRetry={start.refetch} />;
  if (start.step === 'inProgress') {
    const { stage, transfer } = start;
    // The owner can answer here, too, as the notice on the feed that asks her may have been dismissed.
    return stage === 'asksOwner' && transfer ? (
      <TransferReview transfer={transfer} subscriptionId={props.subscription.id} />
    ) : (
      <SectionInfoBox varededuMood={VarededuMood.Smiling} text={describeStage(stage, strings)} />
    );
  }
  if (error) return <SectionEndpointErrorWithInfoBox error={error} onRetry={() => retryMissing(customer, user)} />;
  if (start.step === 'loading' || customer.isLoading || !user.data) return <DoubleLoaderView />;
  const people = { customer: customer.data ?? undefined, user: user.data };
  return <Invitation {...props} {...people} costs={start.details.allCosts ?? []} />;
}

type InvitationProps = StartProps & { costs: ChangeOwnershipCostItem[]; customer?: Customer; user: LoginUser };

function Invitation({ subscription, newOwner, onChange, costs, customer, user }: InvitationProps) {
  const { OwnerInitChangeOwnership: texts, ChangeOwnership } = useStrings();
  const invite = () => {
    Keyboard.dismiss();
    const order: OwnerOrder = {
      subscriptionId: subscription.id,
      subscriptionName: subscription.name,
      subscriptionMsisdn: subscription.msisdn,
      customer,
      user,
      newOwnerMsisdn: newOwner.msisdn,
    };
    openRoute('Subscription.OwnerInitChangeOwnershipConfirm', order);
  };
  return (
    <>
      <DefaultSection title={texts.subscriptionInfoTitle} subtitle={useNumberLabel(subscription.msisdn)}>
        <ChangeOwnershipSubscriptionInfoRows costs={costs} />
        <Body bold accessibilityRole="header">
          {texts.newOwnerTitle}
        </Body>
        <NumberField newOwner={newOwner} onChange={onChange} />
        <InfoBox type={InfoBoxType.Grey} text={ChangeOwnership.changeInfoDisclaimer} />
      </DefaultSection>
      <Section seperator={false} fullHeight>
        <SectionContent style={styles.decision}>
          <InfoBox text={texts.newOwnerDisclaimer} />
          <Button
            type={ButtonType.Primary}
            fullWidth
            label={texts.confirmButton}
            disabled={!isValidNorwegianMobileNumber(newOwner.msisdn)}
            onPress={invite}
            testID="confirmChangeOwnership"
          />
        </SectionContent>
      </Section>
    </>
  );
}

function NumberField({ newOwner, onChange }: NewOwnerProps) {
  const { mobileNumber, invalidMobileNumber } = useStrings().OwnerInitChangeOwnership;
  const isWrong = isShownWrong(newOwner);
  return (
    <View>
      <DefaultInput
        {...phoneEntry}
        label={mobileNumber}
        value={newOwner.msisdn}
        returnKeyType="done"
        isInvalid={isWrong}
        onChangeText={(msisdn) => onChange({ msisdn, isLeft: false })}
        onBlur={() => onChange({ ...newOwner, isLeft: true })}
        testID="newOwnerMsisdn"
      />
      <FormError error={isWrong ? invalidMobileNumber : undefined} />
    </View>
  );
}

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({ decision: { paddingVertical: lg, gap: md } });
