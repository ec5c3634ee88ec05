import { StyleSheet } from 'react-native';
import { Event, eventTracker } from '@/foundation/analytics';
import { getRoleString, getSubscriptionTypeString } from '@/foundation/subscriptions';
import { useStrings } from '@/localization';
import { api } from '@/session/requests/endpoints';
import { createBankIdHeader } from '@/session/requests/request';
import { useHasValidBankIDToken } from '@/session/store/hooks';
import { askForCustomerHappiness } from '@/shell/customerHappiness';
import { paddingAndMargin } from '@/ui/base/tokens';
import { InfoBox } from '@/ui/boxes/InfoBox';
import { useChange } from '@/ui/changes/useChange';
import { Section, SectionContent } from '@/ui/rows/sections';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import { noteReplaced } from '../esimOrders';
import type { SimScreenProps } from '../screens';
import { noteSimOrder, replacedIcc } from '../simOrders';
import { getActivationErrorText } from './activation';
import { ReplacementSIMForm } from './ReplacementSIMForm';

/** For a card that the user has in hand. */
export function ActivateReplacementPsimScreen({ navigation, route }: SimScreenProps<'ActivateReplacementPsimScreen'>) {
  const { simCard, selectedSubscription, nickname } = route.params;
  const texts = useStrings().ReplacementSIM;
  const { bankIDAccessToken } = useHasValidBankIDToken();
  const activate = async (icc: string) => {
    eventTracker.track(Event.ActivateReplacementSim, {
      subscription_type: getSubscriptionTypeString(selectedSubscription),
      subscription_role: getRoleString(selectedSubscription),
    });
    await api.activateSIM(icc, simCard.msisdn).withHeaders(createBankIdHeader(bankIDAccessToken)).POST();
  };
  const { step, args, error, run } = useChange(activate, {
    holds: true,
    unanswered: texts.simcardActivationResponses.unanswered,
    describeFailure: (failure) => getActivationErrorText(failure, texts),
    onDone: () => {
      const { simServiceType, msisdn, icc } = simCard;
      noteSimOrder(selectedSubscription.id, { simType: 'simFromStore', simServiceType, msisdn, listed: [icc] });
      noteReplaced(replacedIcc(simCard), 'card');
      askForCustomerHappiness();
    },
  });
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={texts.navbarTitle}
      titleInContent
      testID="simContentWrapper"
      render={() => (
        <Section>
          <SectionContent style={styles.content}>
            {step === 'done' ? (
              <InfoBox isOutcome centered text={texts.successView.infoText(args?.[0] ?? '', simCard.msisdn)} />
            ) : (
              <ReplacementSIMForm
                simCard={simCard}
                subscription={selectedSubscription}
                nickname={nickname}
                errorMessage={error}
                onSubmit={run}
              />
            )}
          </SectionContent>
        </Section>
      )}
    />
  );
}

const styles = StyleSheet.create({ content: { paddingVertical: paddingAndMargin.lg } });
