import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { normalizePhoneNumber } from '../../../foundation/formatting';
import { openRoute } from '../../../foundation/navigation';
import type { SubscriptionListItem } from '../../../foundation/records';
import { isEligibleForChangeOwnershipMerge } from '../../../foundation/subscriptions';
import { InfoBoxType, VarededuMood } from '../../../foundation/vocabulary';
import { useStrings } from '../../../localization';
import type { Customer } from '../../../session/api/generated/customer';
import { type LoginUser, useGetUserQuery } from '../../../session/api/generated/user';
import { getErrorWithFallback } from '../../../session/endpointApi';
import { Body } from '../../../ui/base/text';
import { paddingAndMargin } from '../../../ui/base/tokens';
import { DoubleLoaderView } from '../../../ui/cards';
import { FormError } from '../../../ui/forms/FormInput';
import { isValidNorwegianMobileNumber } from '../../../ui/forms/rules';
import { DefaultInput } from '../../../ui/forms/TextInput';
import { InfoBox, SectionErrorWithInfoBox, SectionInfoBox } from '../../../ui/infoBox';
import { Button, ButtonType } from '../../../ui/press';
import { Section, SectionContent } from '../../../ui/sections';
import { withSubscriptionSelector } from '../../../ui/sheet/withSubscriptionSelector';
import { type OfSubscription, SubscriptionScaffold } from '../../../ui/subscriptionScaffold';
import { isShownWrong, numberLength, type TypedNumber } from './newOwnerNumber';
import type { OwnerOrder } from './screens';
import { ChangeOwnershipSubscriptionInfoRows, DefaultSection, useNumberLabel } from './sections';
import type { ChangeOwnershipCostItem } from './transfer';
import { failureOf, useOwnCustomer } from './useOwnCustomer';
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
  const { OwnerInitChangeOwnership: texts, Errors } = useStrings();
  const start = useOwnershipStart(props.subscription.id);
  const { customer, isLoading } = useOwnCustomer();
  const userQuery = useGetUserQuery();
  const user = userQuery.data;
  const error = failureOf(userQuery);
  if (start.step === 'failed') return <SectionErrorWithInfoBox error={start.text || Errors.general_error} />;
  if (start.step === 'inProgress') {
    return <SectionInfoBox varededuMood={VarededuMood.Smiling} text={texts.pendingChange} />;
  }
  if (error) return <SectionErrorWithInfoBox error={getErrorWithFallback(error).data.detail} />;
  if (start.step === 'loading' || isLoading || !user) return <DoubleLoaderView />;
  return <Invitation {...props} costs={start.details.allCosts ?? []} customer={customer} user={user} />;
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
        label={mobileNumber}
        value={newOwner.msisdn}
        filterText={normalizePhoneNumber}
        maxLength={numberLength}
        keyboardType="phone-pad"
        autoComplete="tel"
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
