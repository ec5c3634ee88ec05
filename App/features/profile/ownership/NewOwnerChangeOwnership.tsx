import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { openRoute } from '@/foundation/navigation';
import { InfoBoxType } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { useGetConfigQuery } from '@/session/queries/generated/config';
import type { Customer } from '@/session/queries/generated/customer';
import { type LoginUser, useGetUserQuery } from '@/session/queries/generated/user';
import { retryMissing, whyMissing } from '@/session/requests/whyMissing';
import { Body } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { DoubleLoaderView } from '@/ui/boxes/cards';
import { InfoBox, SectionEndpointErrorWithInfoBox } from '@/ui/boxes/InfoBox';
import { Button, ButtonType } from '@/ui/controls/Button';
import { useKeptQuery } from '@/ui/forms/useKeptRecord';
import { Section, SectionContent } from '@/ui/rows/sections';
import { ChangeOwnershipInvoiceInfo } from './ChangeOwnershipInvoiceInfo';
import type { NewOwnerOrder } from './screens';
import {
  ChangeOwnershipBindingSection,
  ChangeOwnershipSubscriptionInfoRows,
  DefaultSection,
  useNumberLabel,
} from './sections';
import { type ChangeOwnershipBinding, type ChangeOwnershipCostItem, isZurezerada } from './transfer';
import { useOwnCustomer } from './useOwnCustomer';

type NewOwnerChangeOwnershipProps = Pick<
  NewOwnerOrder,
  'transferType' | 'subscriptionId' | 'subscriptionName' | 'subscriptionMsisdn'
> & {
  /** Of the link that has led here. */
  encodedid?: string;
  /** The current owner's name. */
  subscriptionOwner: string;
  subscriptionCosts: readonly ChangeOwnershipCostItem[];
  binding?: ChangeOwnershipBinding | null;
};

/** What somebody takes over with a subscription, and their yes or no. */
export function NewOwnerChangeOwnership(props: NewOwnerChangeOwnershipProps) {
  const customer = useOwnCustomer();
  const config = useKeptQuery(useGetConfigQuery());
  const user = useKeptQuery(useGetUserQuery());
  const error = whyMissing(customer, config, user);
  if (error) {
    return <SectionEndpointErrorWithInfoBox error={error} onRetry={() => retryMissing(customer, config, user)} />;
  }
  if (customer.isLoading || !config.data || !user.data) return <DoubleLoaderView />;
  return (
    <Review
      {...props}
      customer={customer.data ?? undefined}
      user={user.data}
      paperInvoicePrice={config.data.paperInvoicePrice?.includingVAT}
    />
  );
}

type ReviewProps = NewOwnerChangeOwnershipProps & { customer?: Customer; user: LoginUser; paperInvoicePrice?: number };

function Review({ customer, user, paperInvoicePrice, ...props }: ReviewProps) {
  const { transferType, subscriptionId, encodedid, subscriptionName, subscriptionMsisdn } = props;
  const { subscriptionOwner, subscriptionCosts, binding } = props;
  const { NewOwnerChangeOwnership: texts, ChangeOwnership } = useStrings();
  const [terminateBindings, setTerminateBindings] = useState<boolean | null>(null);

  const accept = () => {
    const order: NewOwnerOrder = {
      subscriptionId,
      subscriptionName,
      subscriptionMsisdn,
      transferType,
      newOwnerName: user.fullName,
      newOwnerMsisdn: customer?.customerPhoneNumber || user.registeredWithPhoneNumber || '',
      customerNumber: customer?.customerNumber,
      terminateBindings,
      commitmentType: binding?.commitmentType,
    };
    openRoute('Subscription.NewOwnerChangeOwnershipConfirm', order);
  };
  return (
    <>
      <DefaultSection title={texts.subscriptionInfoTitle} subtitle={useNumberLabel(subscriptionMsisdn)}>
        <ChangeOwnershipSubscriptionInfoRows costs={subscriptionCosts} terminateBinding={terminateBindings} />
        <InfoBox type={InfoBoxType.Grey} text={ChangeOwnership.changeInfoDisclaimerForNewOwner} />
      </DefaultSection>
      {binding && (
        <ChangeOwnershipBindingSection
          binding={binding}
          allCosts={subscriptionCosts}
          ownerName={subscriptionOwner}
          terminateBinding={terminateBindings}
          onPressKeepBinding={() => setTerminateBindings(false)}
          onPressTerminateBinding={() => setTerminateBindings(true)}
        />
      )}
      <DefaultSection title={texts.creditCheckTitle}>
        <Body>{texts.creditCheckInfo}</Body>
      </DefaultSection>
      <DefaultSection title={texts.invoice.title}>
        <ChangeOwnershipInvoiceInfo customer={customer} paperInvoicePrice={paperInvoicePrice} />
      </DefaultSection>
      <Section seperator={false} fullHeight>
        <SectionContent style={styles.decision}>
          <InfoBox type={InfoBoxType.Grey} text={texts.currentOwnerLogin} />
          <Button
            type={ButtonType.Primary}
            fullWidth
            label={texts.confirmButton}
            disabled={isZurezerada(binding) && terminateBindings === null}
            onPress={accept}
            testID="confirmChangeOwnership"
          />
          {transferType === 'merge' && (
            <Button
              type={ButtonType.Outline}
              fullWidth
              label={texts.declineButton}
              onPress={() =>
                openRoute('Subscription.DeclineChangeOwnershipConfirm', { subscriptionId, encodedid, isOwner: false })
              }
              testID="declineChangeOwnership"
            />
          )}
        </SectionContent>
      </Section>
    </>
  );
}

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({ decision: { paddingVertical: lg, gap: md } });
