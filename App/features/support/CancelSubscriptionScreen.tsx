import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import { SanityComponentFactory } from '@/cms/componentPage';
import { useFetchComponentPage } from '@/cms/fetchHooks';
import { formatPhoneNumber } from '@/foundation/formatting';
import { ContactPoint, InfoBoxType } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { useGetSubscriptionsBySubscriptionIdRemainingterminationfeeQuery } from '@/session/queries/generated/subscriptions';
import { useEmojiFromUserSettings, useSubscriptionById } from '@/session/store/hooks';
import { Body, TextStyles } from '@/ui/base/text';
import { FontWeight, paddingAndMargin } from '@/ui/base/tokens';
import { LoaderView } from '@/ui/boxes/cards';
import { InfoBox, InfoBoxWithRetryButton } from '@/ui/boxes/InfoBox';
import { PersonalEmojiView } from '@/ui/emoji/PersonalEmojiView';
import { RowLayout } from '@/ui/rows/RowLayout';
import { Section, SectionContent } from '@/ui/rows/sections';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import { ContactChatOrPhone } from './contact/ContactChatOrPhone';
import {
  trackContactAntichurnByChat,
  trackContactAntichurnByChatWhenClosed,
  trackContactAntichurnByPhone,
  trackContactAntichurnByPhoneWhenClosed,
} from './contact/tracking';
import type { SupportScreens } from './screens';

type Props = NativeStackScreenProps<SupportScreens, 'Subscription.CancelSubscription'>;

/** Tells what it takes to end a subscription, which only customer care can do. */
export function CancelSubscriptionScreen({ navigation, route }: Props) {
  const { subscriptionId } = route.params;
  const { title } = useStrings().CancelSubscription;
  const subscription = useSubscriptionById(subscriptionId);
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={formatPhoneNumber(subscription?.msisdn)}
      secondNavbarTitle={title}
      firstTitle={title}
      testID="cancelSubscriptionScrollView"
      render={() => (
        <>
          <Section>
            <SectionContent style={styles.content}>
              <SubscriptionHeader subscriptionId={subscriptionId} />
              <Terms subscriptionId={subscriptionId} />
            </SectionContent>
          </Section>
          {subscription?.isSubscriptionOwner && (
            <ContactChatOrPhone
              contactPoint={ContactPoint.Antichurn}
              introducesUser
              customChatTags={chatTags}
              trackContactByPhone={trackContactAntichurnByPhone}
              trackContactByPhoneWhenClosed={trackContactAntichurnByPhoneWhenClosed}
              trackContactByChat={trackContactAntichurnByChat}
              trackContactByChatWhenClosed={trackContactAntichurnByChatWhenClosed}
            />
          )}
        </>
      )}
    />
  );
}

const chatTags = ['antichurn'];

function SubscriptionHeader({ subscriptionId }: { subscriptionId: number }) {
  const subscription = useSubscriptionById(subscriptionId);
  const emoji = useEmojiFromUserSettings(subscriptionId);
  return (
    <RowLayout leading={<PersonalEmojiView emoji={emoji} style={styles.emoji} />}>
      <Body bold>{subscription?.name}</Body>
      <Body>{subscription?.msisdn}</Body>
    </RowLayout>
  );
}

/** What the operator says about cancelling, who may do it, and what it costs. */
function Terms({ subscriptionId }: { subscriptionId: number }) {
  const { CancelSubscription: texts, Commons } = useStrings();
  const { page, isLoading } = useFetchComponentPage('cancelSubscription');
  const subscription = useSubscriptionById(subscriptionId);
  const fee = useGetSubscriptionsBySubscriptionIdRemainingterminationfeeQuery(subscriptionId);
  const amount = fee.currentData?.includingVAT;

  if (isLoading || (fee.isFetching && fee.currentData === undefined)) {
    return (
      <View style={styles.skeleton}>
        <LoaderView />
      </View>
    );
  }
  return (
    <>
      {page && (
        <View>
          <SanityComponentFactory id="title" components={page.components} textStyle={styles.title} />
          <SanityComponentFactory id="body" components={page.components} />
        </View>
      )}
      {subscription && !subscription.isSubscriptionOwner && (
        <InfoBox type={InfoBoxType.Grey} text={texts.notOwner(subscription.ownername)} />
      )}
      {amount ? <InfoBox text={texts.terminationFee(amount)} /> : null}
      {fee.currentData === undefined && (
        <InfoBoxWithRetryButton
          strings={{ text: texts.unknownTerminationFee, retryButton: Commons.try_again }}
          onRetry={fee.refetch}
        />
      )}
    </>
  );
}

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  content: { paddingVertical: lg, gap: lg },
  emoji: { marginRight: md },
  // `LoaderView` has its own space beside its bars.
  skeleton: { marginHorizontal: -lg },
  title: { ...TextStyles.headline6, fontWeight: FontWeight.Bold, marginBottom: md },
});
