import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Event, eventTracker } from '../../../foundation/analytics';
import { openRoute } from '../../../foundation/navigation';
import { getRoleString, getSubscriptionTypeString } from '../../../foundation/subscriptions';
import { useStrings } from '../../../localization';
import { apiUrls } from '../../../session/apiUrls';
import { isAskForCustomerHappinessToggleOn, shouldAskForCustomerHappiness } from '../../../session/customerHappiness';
import { useHasValidBankIDToken } from '../../../session/hooks';
import { apiRequest, createBankIdHeader } from '../../../session/request';
import { useAppSelector } from '../../../session/store';
import { paddingAndMargin } from '../../../ui/base/tokens';
import { InfoBox } from '../../../ui/infoBox';
import { ContentWrapper } from '../../../ui/scaffold';
import { Section, SectionContent } from '../../../ui/sections';
import type { SimScreenProps } from '../screens';
import { getActivationErrorText } from './activation';
import { ReplacementSIMForm } from './ReplacementSIMForm';

/** For a card that the user has in hand. */
export function ActivateReplacementPsimScreen({ navigation, route }: SimScreenProps<'ActivateReplacementPsimScreen'>) {
  const { simCard, selectedSubscription, nickname } = route.params;
  const texts = useStrings().ReplacementSIM;
  const { bankIDAccessToken } = useHasValidBankIDToken();
  const askForHappiness = useAskForHappiness();
  const [activatedIcc, setActivatedIcc] = useState<string>();
  const [errorMessage, setErrorMessage] = useState('');

  const activate = async (icc: string) => {
    setErrorMessage('');
    eventTracker.track(Event.ActivateReplacementSim, {
      subscription_type: getSubscriptionTypeString(selectedSubscription),
      subscription_role: getRoleString(selectedSubscription),
    });
    const url = apiUrls.activateSIM(icc, simCard.msisdn);
    const headers = createBankIdHeader(bankIDAccessToken);
    try {
      await apiRequest({ options: { url, method: 'POST', headers }, secure: true });
    } catch (error) {
      setErrorMessage(getActivationErrorText(error, texts));
      return;
    }
    setActivatedIcc(icc);
    if (navigation.isFocused()) askForHappiness();
  };
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={texts.navbarTitle}
      testID="simContentWrapper"
      render={() => (
        <Section>
          <SectionContent style={styles.content}>
            {activatedIcc ? (
              <InfoBox centered text={texts.successView.infoText(activatedIcc, simCard.msisdn)} />
            ) : (
              <ReplacementSIMForm
                simCard={simCard}
                nickname={nickname}
                errorMessage={errorMessage}
                onSubmit={activate}
              />
            )}
          </SectionContent>
        </Section>
      )}
    />
  );
}

function useAskForHappiness() {
  const lastAsked = useAppSelector(({ userSettings }) => userSettings.lastCustomerHappinessTimestamp);
  return async () => {
    const asks = shouldAskForCustomerHappiness(lastAsked) && (await isAskForCustomerHappinessToggleOn());
    if (asks) openRoute('CustomerSatisfactionModal');
  };
}

const styles = StyleSheet.create({ content: { paddingVertical: paddingAndMargin.lg } });
