import { useEffect } from 'react';
import { type Offering, RecommendedOffering } from '@/features/plans';
import { formatPhoneNumber, getFirstName } from '@/foundation/formatting';
import { openRoute } from '@/foundation/navigation';
import type { SubscriptionListItem } from '@/foundation/records';
import { isTavikJuniorSubscription } from '@/foundation/subscriptions';
import { useStrings } from '@/localization';
import { useEmojiFromUserSettings, useSubscriptionById } from '@/session/store/hooks';
import { Body } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { DoubleLoaderView } from '@/ui/boxes/cards';
import { SectionEndpointErrorWithInfoBox } from '@/ui/boxes/InfoBox';
import { Section, SectionContent, SectionHeader } from '@/ui/rows/sections';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import { type WithSubscriptionSelectorProps, withSubscriptionSelector } from '@/ui/sheet/withSubscriptionSelector';
import type { SettingsScreenProps } from '../screens';
import { AdditionalFreeNumbers } from './AdditionalFreeNumbers';
import { AllowedNumberList } from './AllowedNumberList';
import { Lusko, LuskoActivated } from './Lusko';
import { type JuniorData, useJuniorData } from './useJuniorData';

type Props = SettingsScreenProps<'TavikJuniorScreen'> & Partial<WithSubscriptionSelectorProps>;

/** A child's plan: whom it can call, and helplines for the child. */
export const TavikJuniorScreen = withSubscriptionSelector(
  function TavikJuniorScreen({ navigation, subscription: chosen, ...selector }: Props) {
    const texts = useStrings().TavikJunior;
    const known = useSubscriptionById(chosen?.id);
    const subscription = isTavikJuniorSubscription(known?.subscriptionType) ? known : undefined;
    const otherId = subscription ? undefined : known?.id;
    useEffect(() => {
      // A link may name a subscription that is not a child's: that one's settings open instead.
      if (otherId) navigation.replace('SubscriptionSettings', { subscriptionId: otherId });
    }, [otherId, navigation]);
    const emoji = useEmojiFromUserSettings(subscription?.id);
    const data = useJuniorData(subscription);
    const title = getTitle(subscription, texts);
    const callsEverybody = subscription?.isSubscriptionUser && !subscription.isWhitelistActive;
    return (
      <ContentWrapper
        navigation={navigation}
        firstNavbarTitle={formatPhoneNumber(subscription?.msisdn)}
        secondNavbarTitle={title}
        firstTitle={title}
        secondTitle={callsEverybody ? texts.user.sub_title : undefined}
        emoji={emoji}
        onFirstNavbarTitlePress={selector.openSubscriptionSelector}
        firstNavbarAccessibilityHint={selector.openSubscriptionSelectorAccessibilityHint}
        refresh={subscription && data.refetch}
        testID="tavikJunior"
        render={() => subscription && <Content subscription={subscription} data={data} />}
      />
    );
  },
  ({ subscriptionType }) => isTavikJuniorSubscription(subscriptionType),
);

type Texts = ReturnType<typeof useStrings>['TavikJunior'];

function getTitle(subscription: SubscriptionListItem | undefined, texts: Texts): string {
  if (!subscription) return texts.tavikJunior;
  return subscription.isSubscriptionOwner ? subscription.name : texts.user.title;
}

type ContentProps = { subscription: SubscriptionListItem; data: JuniorData };

function Content({ subscription, data }: ContentProps) {
  const { isLoading, error, isActive, premium, voiceWhitelist } = data;
  if (isLoading) return <DoubleLoaderView />;
  if (error) return <SectionEndpointErrorWithInfoBox error={error} onRetry={data.refetch} />;

  const goToRecommendedOfferingDetail = (changeToOffering: Offering) =>
    openRoute('ChangeSubscriptionDetail', { subscriptionId: subscription.id, changeToOffering });
  return (
    <>
      {!isActive && voiceWhitelist && <AllowedNumberList subscription={subscription} voiceWhitelist={voiceWhitelist} />}
      {isActive && <FreeTalk subscription={subscription} data={data} />}
      {!subscription.isSubscriptionOwner && <AdditionalFreeNumbers />}
      {premium && (
        <Section>
          <SectionContent>
            <RecommendedOffering offering={premium} offeringSelected={goToRecommendedOfferingDetail} />
          </SectionContent>
        </Section>
      )}
    </>
  );
}

function FreeTalk({ subscription, data: { lusko, isProcessing } }: ContentProps) {
  const { title, description } = useStrings().TavikJunior.owner.luskoActive;
  const { id, msisdn, name, username, ownername, isSubscriptionOwner, isBusinessSubscription } = subscription;
  if (!lusko) return null;
  if (!isSubscriptionOwner) {
    return (
      <Section>
        <SectionContent style={roomy}>
          <LuskoActivated withExtraDescription {...{ lusko, isBusinessSubscription, isProcessing }} />
        </SectionContent>
      </Section>
    );
  }
  return (
    <>
      <Section>
        <SectionContent style={{ paddingBottom: paddingAndMargin.lg }}>
          <SectionHeader heading={title} />
          <Body>{description(getFirstName(username) || formatPhoneNumber(msisdn))}</Body>
        </SectionContent>
      </Section>
      <Section>
        <SectionContent style={roomy}>
          <Lusko
            subscriptionId={id}
            subscriptionName={name}
            {...{ lusko, ownername, isBusinessSubscription, isProcessing }}
          />
        </SectionContent>
      </Section>
    </>
  );
}

const roomy = { paddingVertical: paddingAndMargin.lg };
