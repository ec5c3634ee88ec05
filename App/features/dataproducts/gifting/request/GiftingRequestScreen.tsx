import type { NavigationProp } from '@react-navigation/native';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import type { SubscriptionListItem } from '@/foundation/records';
import { findSubscriptionById, isSubscriptionFrozen } from '@/foundation/subscriptions';
import { GiftingContext, VarededuMood } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { useGetV2SubscriptionlistQuery } from '@/session/queries/generated/subscriptions';
import { usePromise } from '@/session/requests/requestHooks';
import { setHasSeenGiftingOnboarding } from '@/session/state/internalFlags';
import { useEmojiFromUserSettings } from '@/session/store/hooks';
import { useAppDispatch, useAppSelector } from '@/session/store/store';
import { paddingAndMargin } from '@/ui/base/tokens';
import { InfoBox, SectionEndpointErrorWithInfoBox, SectionErrorWithInfoBox } from '@/ui/boxes/InfoBox';
import { Loader } from '@/ui/controls/Loader';
import { useKeptRecord } from '@/ui/forms/useKeptRecord';
import { Section, SectionContent } from '@/ui/rows/sections';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import { InfoModal } from '@/ui/sheet/InfoModal';
import { subscriptionIdOf } from '@/ui/sheet/subscriptionChoice';
import { canReceiveGift } from '../giftChecks';
import { MsisdnSelector } from '../number/MsisdnSelector';
import type { GiftingScreenProps, GiftingScreens } from '../screens';
import { useSubscriptionInTelemetry } from '../useSubscriptionInTelemetry';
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
  const { data: subscriptions, isError, error, refetch } = useGetV2SubscriptionlistQuery();
  const requester = useKeptRecord(findSubscriptionById(subscriptions, subscriptionId), subscriptionId);
  useSubscriptionInTelemetry(subscriptionId);

  const render = () => {
    if (subscriptions) {
      return <Request {...{ navigation, requester, subscriptions }} />;
    }
    if (!isError) return <Loader size="large" />;
    return <SectionEndpointErrorWithInfoBox error={error} onRetry={refetch} />;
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
      {/* Lies over the page, which is loading meanwhile. */}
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
  const id = requester?.id;
  const { state: isAllowed, error, busy, refresh } = usePromise(() => canReceiveGift({ subscriptionId: id }), [id]);
  if (isSubscriptionFrozen(requester)) return <SectionErrorWithInfoBox error={GiftingRequest.subIsFrozen} />;
  if (isAllowed === undefined) {
    if (busy) return <Loader size="large" />;
    return <SectionEndpointErrorWithInfoBox error={error} onRetry={refresh} />;
  }
  if (!requester || !isAllowed) return <SectionErrorWithInfoBox error={Errors.permission_error.message} />;
  return <DonorSelection {...rest} requester={requester} />;
}

function DonorSelection({ navigation, requester, subscriptions }: RequestProps & { requester: SubscriptionListItem }) {
  const texts = useStrings().GiftingRequest;
  const [number, setNumber] = useState('');
  const { asked, error, obstacle, request, forgetObstacle } = useDonorRequest(requester, subscriptions, () =>
    navigation.navigate('GiftingRequestSuccessScreen'),
  );
  const requestFrom = (context: GiftingContext) => ({
    subscriptionId: requester.id,
    loadingMsisdn: asked?.context === context ? asked.numbers[0] : undefined,
    onPress: (msisdn: string) => request({ context, numbers: [msisdn] }),
  });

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
            request({ context: GiftingContext.number, numbers: [number] });
          }}
          isInputLoading={asked?.context === GiftingContext.number}
          buttonAccessibilityLabel={texts.buttonSelectRecipientAccessibilityLabel}
          contactsString={texts.contacts}
          isContactsLoading={asked?.context === GiftingContext.phonebook}
          onContactSelected={(contact) => request({ context: GiftingContext.phonebook, ...contact })}
        />
        {obstacle && 'isNobodyAllowed' in obstacle && (
          <SectionContent style={{ paddingBottom: paddingAndMargin.lg }}>
            <InfoBox isOutcome text={texts.invalidNumber} varededuMood={VarededuMood.Nervous} />
          </SectionContent>
        )}
      </Section>
      {error && <SectionErrorWithInfoBox isOutcome error={error} />}
      <OwnerDonorRow {...requestFrom(GiftingContext.owner)} />
      <SuggestedContacts {...requestFrom(GiftingContext.history)} />
      <InfoModal
        isVisible={obstacle?.unopenedMsisdn !== undefined}
        title={texts.openSmsErrorTitle}
        message={texts.openSmsErrorBody(obstacle?.unopenedMsisdn)}
        onDismiss={forgetObstacle}
      />
    </>
  );
}
