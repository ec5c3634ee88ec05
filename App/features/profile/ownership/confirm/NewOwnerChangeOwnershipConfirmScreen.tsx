import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { formatPhoneNumber } from '../../../../foundation/formatting';
import { openUrl } from '../../../../foundation/openUrl';
import { useStrings } from '../../../../localization';
import { ConfigHandler } from '../../../../session/configuration';
import { Body, Heading } from '../../../../ui/base/text';
import { LinkButton } from '../../../../ui/links';
import { AgreementBox, OrderConfirm, OrderSuccessTitleAndDescription } from '../../../ordering';
import type { OwnershipScreenProps } from '../screens';
import {
  trackNewOwnerApprovedChangeOwnership,
  trackNewOwnerChangeOwnershipOrderFailed,
  trackNewOwnerRequestedChangeOwnership,
} from '../tracking';
import { popToFeed, Question, useLeaveAnswered } from './ownershipSheet';
import { newOwnerRequest } from './requests';

/** The last step of the new owner, with terms and BankID. */
export function NewOwnerChangeOwnershipConfirmScreen({
  navigation,
  route,
}: OwnershipScreenProps<'NewOwnerChangeOwnershipConfirm'>) {
  const order = route.params;
  const { transferType, subscriptionName, subscriptionMsisdn } = order;
  const texts = useStrings().NewOwnerChangeOwnership.confirm;
  const leaveAnswered = useLeaveAnswered();
  const [hasAcceptedTerms, setHasAcceptedTerms] = useState(false);
  const [shouldHighlight, setShouldHighlight] = useState(false);
  return (
    <OrderConfirm
      withBankId
      navigation={navigation}
      endpoint={newOwnerRequest(order)}
      confirmContent={(isLoading) => (
        <Question title={texts.confirmTitle}>
          <Body style={styles.centered}>{subscriptionName}</Body>
          <Heading style={styles.centered}>{formatPhoneNumber(subscriptionMsisdn)}</Heading>
          <AgreementBox
            description={texts.terms}
            hasAcceptedTerms={hasAcceptedTerms}
            onAcceptTerms={setHasAcceptedTerms}
            disabled={isLoading}
            shouldHighlight={shouldHighlight}
            onHighlightFinished={() => setShouldHighlight(false)}
            testID="agreementBox"
          />
          <TermsLink label={texts.termsLink} />
        </Question>
      )}
      successContent={() => (
        <OrderSuccessTitleAndDescription title={texts.successTitle} infoMessage={texts.successBody} />
      )}
      disabledConfirmButton={!hasAcceptedTerms}
      onDisabledPress={() => setShouldHighlight(true)}
      trackOrderSuccess={() =>
        transferType === 'merge'
          ? trackNewOwnerApprovedChangeOwnership(order)
          : trackNewOwnerRequestedChangeOwnership(order)
      }
      onError={(text, responseCode) => trackNewOwnerChangeOwnershipOrderFailed(transferType, text, responseCode, order)}
      onSuccessClose={transferType === 'merge' ? leaveAnswered : popToFeed}
    />
  );
}

const TermsLink = ({ label }: { label: string }) => (
  <LinkButton withIcon label={label} onPress={() => openUrl(ConfigHandler.getDefault().termsPrivate)} />
);

const styles = StyleSheet.create({ centered: { textAlign: 'center' } });
