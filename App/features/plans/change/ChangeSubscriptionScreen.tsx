import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { formatPhoneNumber } from '@/foundation/formatting';
import { useTrackOTPUserShownFullLoginPrompt } from '@/foundation/loginTracking';
import { openRoute } from '@/foundation/navigation';
import { useBriefWait } from '@/foundation/useBriefWait';
import { useStrings } from '@/localization';
import { usePromise } from '@/session/requests/requestHooks';
import { useEmojiFromUserSettings, useIsFullLoginOffered } from '@/session/store/hooks';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import { subscriptionIdOf } from '@/ui/sheet/subscriptionChoice';
import { type WithSubscriptionSelectorProps, withSubscriptionSelector } from '@/ui/sheet/withSubscriptionSelector';
import type { Offering } from '../offerings/offering';
import { CurrentPlan } from './CurrentPlan';
import { PlanChoiceContent } from './PlanChoiceContent';
import { fetchTip, hasSimBinding, loadPlanChoice } from './planRequests';
import type { ChangePlanScreens } from './screens';
import { trackChangeSubscriptionImpression } from './tracking';

type Props = NativeStackScreenProps<ChangePlanScreens, 'ChangeSubscription'> & Partial<WithSubscriptionSelectorProps>;

/** The plans that a subscription can be changed to. Without the key, those of the first would stay for another. */
export const ChangeSubscriptionScreen = withSubscriptionSelector((props: Props) => {
  const isFullLoginOffered = useIsFullLoginOffered();
  useTrackOTPUserShownFullLoginPrompt(isFullLoginOffered && !props.subscription?.isBusinessSubscription);
  return <ChangeSubscription key={props.subscription?.id} {...props} />;
});

/** Loads nothing for a company's subscription: companies change their plans elsewhere. */
const usePlanData = <Value,>(subscription: Props['subscription'], load: (id: number) => Promise<Value>) =>
  usePromise(() => (subscription && !subscription.isBusinessSubscription ? load(subscription.id) : undefined));

function ChangeSubscription({ route, navigation, subscription, ...selector }: Props) {
  const { title } = useStrings().ChangeSubscription;
  const emoji = useEmojiFromUserSettings(subscriptionIdOf(route.params));
  const plans = usePlanData(subscription, loadPlanChoice);
  // These two stand above the plans and would push them down if they came later, so the page waits for them briefly.
  const tip = usePlanData(subscription, fetchTip);
  const simBinding = usePlanData(subscription, hasSimBinding);
  const { state: choice } = plans;
  const areExtrasAwaited = useBriefWait(tip.isLoading || simBinding.isLoading);
  const isLoading = areExtrasAwaited || (plans.busy && !choice);
  const isLoaded = choice !== undefined;
  useEffect(() => {
    if (isLoaded) return navigation.addListener('focus', () => void trackChangeSubscriptionImpression());
  }, [isLoaded, navigation]);

  const selectOffering = (changeToOffering: Offering, extraMetaData?: { data: { personalizedTipId: string } }) => {
    if (!subscription) return;
    openRoute('ChangeSubscriptionDetail', { subscriptionId: subscription.id, changeToOffering, extraMetaData });
  };
  return (
    <ContentWrapper
      navigation={navigation}
      testID="changeSubscriptionScrollView"
      emoji={emoji}
      firstNavbarTitle={formatPhoneNumber(subscription?.msisdn)}
      onFirstNavbarTitlePress={selector.openSubscriptionSelector}
      firstNavbarAccessibilityHint={selector.openSubscriptionSelectorAccessibilityHint}
      secondNavbarTitle={title}
      firstTitle={title}
      navBarRender={() =>
        subscription &&
        !isLoading &&
        !subscription.isBusinessSubscription && <CurrentPlan subscription={subscription} choice={choice} />
      }
      render={() =>
        subscription && (
          <PlanChoiceContent
            subscription={subscription}
            choice={choice}
            personalizedTip={tip.state}
            // If that can't be loaded, the warning speaks of a contract period, and not of an annual agreement.
            isSimBindingActive={simBinding.error ? false : simBinding.state}
            isLoading={isLoading}
            error={plans.error}
            onRetry={() => {
              tip.refresh();
              simBinding.refresh();
              return plans.refresh();
            }}
            selectOffering={selectOffering}
          />
        )
      }
    />
  );
}
