import { StyleSheet } from 'react-native';
import { AgreementBox, OrderConfirm, OrderSuccessTitleAndDescription, useTermsCheck } from '@/features/ordering';
import { formatPhoneNumber } from '@/foundation/formatting';
import { popToFeed } from '@/foundation/navigation';
import { openUrl } from '@/foundation/openUrl';
import { useStrings } from '@/localization';
import { ConfigHandler } from '@/session/configuration/configuration';
import { Body, Heading } from '@/ui/base/text';
import { LinkButton } from '@/ui/controls/links';
import { noteAnswer, noteStage } from '../knownStage';
import type { OwnershipScreenProps } from '../screens';
import {
  trackNewOwnerApprovedChangeOwnership,
  trackNewOwnerChangeOwnershipOrderFailed,
  trackNewOwnerRequestedChangeOwnership,
} from '../tracking';
import { Question } from './Question';
import { newOwnerRequest } from './requests';

/** The last step of the new owner, with terms and BankID. */
export function NewOwnerChangeOwnershipConfirmScreen({
  navigation,
  route,
}: OwnershipScreenProps<'NewOwnerChangeOwnershipConfirm'>) {
  const order = route.params;
  const { transferType, subscriptionName, subscriptionMsisdn } = order;
  const texts = useStrings().NewOwnerChangeOwnership.confirm;
  const termsCheck = useTermsCheck();
  return (
    <OrderConfirm
      withBankId
      navigation={navigation}
      isChange
      endpoint={newOwnerRequest(order)}
      confirmContent={(isLoading) => (
        <Question title={texts.confirmTitle}>
          <Body style={styles.centered}>{subscriptionName}</Body>
          <Heading style={styles.centered}>{formatPhoneNumber(subscriptionMsisdn)}</Heading>
          <AgreementBox description={texts.terms} {...termsCheck.box} disabled={isLoading} testID="agreementBox" />
          <TermsLink label={texts.termsLink} />
        </Question>
      )}
      successContent={() => (
        <OrderSuccessTitleAndDescription title={texts.successTitle} infoMessage={texts.successBody} />
      )}
      {...termsCheck.button}
      trackOrderSuccess={() =>
        transferType === 'merge'
          ? trackNewOwnerApprovedChangeOwnership(order)
          : trackNewOwnerRequestedChangeOwnership(order)
      }
      handleOrderSuccess={() =>
        transferType === 'merge'
          ? noteAnswer(order.subscriptionId, 'asksNewOwner', 'asksOwner')
          : noteStage(order.subscriptionId, 'none', 'asksOwner')
      }
      onError={(text, responseCode) => trackNewOwnerChangeOwnershipOrderFailed(transferType, text, responseCode, order)}
      onSuccessClose={popToFeed}
    />
  );
}

const TermsLink = ({ label }: { label: string }) => (
  <LinkButton withIcon label={label} onPress={() => openUrl(ConfigHandler.getDefault().termsPrivate)} />
);

const styles = StyleSheet.create({ centered: { textAlign: 'center' } });
