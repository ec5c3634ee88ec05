import type { NavigationProp } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import type { SubscriptionListItem } from '../../../../foundation/records';
import { findSubscriptionById, isSubscriptionFrozen } from '../../../../foundation/subscriptions';
import { telemetry } from '../../../../foundation/telemetry';
import { GiftingContext, VarededuMood } from '../../../../foundation/vocabulary';
import { useStrings } from '../../../../localization';
import { useGetV2SubscriptionlistQuery } from '../../../../session/api/generated/subscriptions';
import { useEmojiFromUserSettings } from '../../../../session/hooks';
import { usePromise } from '../../../../session/requestHooks';
import { setHasSeenGiftingOnboarding } from '../../../../session/state/internalFlags';
import { addGiftingContacts } from '../../../../session/state/userSettings';
import { useAppDispatch, useAppSelector } from '../../../../session/store';
import { paddingAndMargin } from '../../../../ui/base/tokens';
import { InfoBox, SectionEndpointErrorWithInfoBox, SectionErrorWithInfoBox } from '../../../../ui/infoBox';
import { Loader } from '../../../../ui/Loader';
import { ContentWrapper } from '../../../../ui/scaffold';
import { Section, SectionContent } from '../../../../ui/sections';
import { InfoModal } from '../../../../ui/sheet/InfoModal';
import { subscriptionIdOf } from '../../../../ui/sheet/subscriptionChoice';
import { isSubscriptionValidGiftRecipient } from '../giftChecks';
import { MsisdnSelector } from '../number/MsisdnSelector';
import type { GiftingScreenProps, GiftingScreens } from '../screens';
import { OwnerDonorRow, SuggestedContacts } from './donors';
import { GiftingRequestOnboarding } from './GiftingRequestOnboarding';
import { useDonorRequest } from './useDonorRequest';

/** Asks somebody else for data, in an SMS that the user sends. */
export function GiftingRequestScreen({ navigation, route }: GiftingScreenProps<'GiftingRequest'>) {
  const subscriptionId = subscriptionIdOf(route.params);
  const { navHeader } = useStrings().GiftingRequest;
  const emoji = useEmojiFromUserSettings(subscriptionId);
  const dispatch = useAppDispatch();
  const hasSeenOnboarding = useAppSelector(({ internalFlags }) => internalFlags.requestGiftingOnboarding);
  const { data: subscriptions, isError, error } = useGetV2SubscriptionlistQuery();
  useEffect(() => {
    if (subscriptionId) telemetry.setCurrentSubscriptionId(subscriptionId);
  }, [subscriptionId]);

  const render = () => {
    if (subscriptions) {
      const requester = findSubscriptionById(subscriptions, subscriptionId);
      return <Request {...{ navigation, requester, subscriptions }} />;
    }
    return isError ? <SectionEndpointErrorWithInfoBox error={error} /> : <Loader animating size="large" />;
  };
  return (
    <>
      <ContentWrapper
        testID="GiftingRequest"
        navigation={navigation}
        firstTitle={navHeader}
        emoji={emoji}
        render={render}
      />
      {/* What the screen has to ask first is answered in the meantime. */}
      {!hasSeenOnboarding && <GiftingRequestOnboarding onConfirm={() => dispatch(setHasSeenGiftingOnboarding())} />}
    </>
  );
}

type RequestProps = {
  navigation: NavigationProp<GiftingScreens>;
  requester?: SubscriptionListItem;
  subscriptions: readonly SubscriptionListItem[];
};

/** Only who may receive data can ask for it. */
function Request({ requester, ...rest }: RequestProps) {
  const { GiftingRequest, Errors } = useStrings();
  const { state: check } = usePromise(() => isSubscriptionValidGiftRecipient(requester?.id), [requester?.id]);
  if (isSubscriptionFrozen(requester)) return <SectionErrorWithInfoBox error={GiftingRequest.subIsFrozen} />;
  if (!check) return <Loader animating size="large" />;
  if (!requester || !check.isValid) {
    return <SectionErrorWithInfoBox error={check.error ?? Errors.permission_error.message} />;
  }
  return <DonorSelection {...rest} requester={requester} />;
}

function DonorSelection({ navigation, requester, subscriptions }: RequestProps & { requester: SubscriptionListItem }) {
  const texts = useStrings().GiftingRequest;
  const [number, setNumber] = useState('');
  const { ask, running, outcome, forgetOutcome } = useDonorRequest(requester, subscriptions);
  const dispatch = useAppDispatch();

  const request = async (candidates: readonly string[], context: GiftingContext, name?: string) => {
    const msisdn = await ask(candidates, context);
    if (!msisdn) return;
    if (context === GiftingContext.phonebook) dispatch(addGiftingContacts([{ name, msisdn }]));
    navigation.navigate('GiftingRequestSuccessScreen');
  };
  const requestFrom = (context: GiftingContext) => ({
    subscriptionId: requester.id,
    loadingMsisdn: running?.context === context ? running.candidates[0] : undefined,
    onPress: (msisdn: string) => request([msisdn], context),
  });

  if (outcome && 'error' in outcome) return <SectionErrorWithInfoBox error={outcome.error} />;
  const unopenedMsisdn = outcome && 'unopenedMsisdn' in outcome ? outcome.unopenedMsisdn : undefined;
  return (
    <>
      <Section>
        <MsisdnSelector
          title={texts.title}
          placeholder={texts.placeholder}
          inputValue={number}
          onChangeText={setNumber}
          onInputConfirm={() => {
            Keyboard.dismiss();
            return request([number], GiftingContext.number);
          }}
          isInputLoading={running?.context === GiftingContext.number}
          buttonAccessibilityLabel={texts.buttonSelectRecipientAccessibilityLabel}
          contactsString={texts.contacts}
          isContactsLoading={running?.context === GiftingContext.phonebook}
          onContactSelected={({ numbers, name }) => request(numbers, GiftingContext.phonebook, name)}
        />
        {outcome && 'isNobodyAllowed' in outcome && (
          <SectionContent style={{ paddingBottom: paddingAndMargin.lg }}>
            <InfoBox text={texts.invalidNumber} varededuMood={VarededuMood.Nervous} />
          </SectionContent>
        )}
      </Section>
      <OwnerDonorRow {...requestFrom(GiftingContext.owner)} />
      <SuggestedContacts {...requestFrom(GiftingContext.history)} />
      <InfoModal
        isVisible={unopenedMsisdn !== undefined}
        title={texts.openSmsErrorTitle}
        message={texts.openSmsErrorBody(unopenedMsisdn)}
        onDismiss={forgetOutcome}
      />
    </>
  );
}
