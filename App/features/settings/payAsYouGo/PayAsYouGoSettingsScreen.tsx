import { StyleSheet } from 'react-native';
import { SanityComponentFactory } from '@/cms/componentPage';
import { useFetchComponentPage } from '@/cms/fetchHooks';
import { Event, eventTracker } from '@/foundation/analytics';
import { formatPhoneNumber } from '@/foundation/formatting';
import { FeatureCategory, telemetry } from '@/foundation/telemetry';
import { useStrings } from '@/localization';
import { acceptInQuery } from '@/session/accepted/acceptInQuery';
import {
  enhancedApi,
  useGetSubscriptionsBySubscriptionIdPayasyougoQuery,
} from '@/session/queries/generated/subscriptions';
import { api } from '@/session/requests/endpoints';
import { useSubscriptionById } from '@/session/store/hooks';
import { Body } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { ErrorText } from '@/ui/boxes/ErrorText';
import { InfoBox } from '@/ui/boxes/InfoBox';
import { useChange } from '@/ui/changes/useChange';
import { Button, ButtonType } from '@/ui/controls/Button';
import { Loader } from '@/ui/controls/Loader';
import { Section, SectionContent } from '@/ui/rows/sections';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import type { SettingsScreenProps, SettingsScreens } from '../screens';

type Params = SettingsScreens['Subscription.Details.PayAsYouGo'];

/** Explains paying for each use, and turns it on or off. */
export function PayAsYouGoSettingsScreen({
  navigation,
  route,
}: SettingsScreenProps<'Subscription.Details.PayAsYouGo'>) {
  const msisdn = useSubscriptionById(route.params.subscriptionId)?.msisdn;
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={formatPhoneNumber(msisdn)}
      testID="payAsYouGoSettings"
      render={() => <PayAsYouGo {...route.params} />}
    />
  );
}

function PayAsYouGo({ subscriptionId, payAsYouGo }: Params) {
  const { page, isLoading } = useFetchComponentPage('payAsYouGoScreen');
  // Asked anew: by an outdated status the button would turn on what is on already, or off what is off.
  const query = useGetSubscriptionsBySubscriptionIdPayasyougoQuery(subscriptionId, { refetchOnMountOrArgChange: true });
  if (isLoading || query.isLoading) return <Loader />;
  const { isActive } = query.currentData ?? payAsYouGo;
  return <Choice subscriptionId={subscriptionId} isActive={isActive} components={page?.components} />;
}

type ChoiceProps = {
  subscriptionId: number;
  isActive: boolean;
  components: Parameters<typeof SanityComponentFactory>[0]['components'];
};

function Choice({ subscriptionId, isActive: isOn, components }: ChoiceProps) {
  const { PayAsYouGo: texts, Settings, SettingsDetail } = useStrings();
  const { step, args, isSending, error, run } = useToggle(subscriptionId);
  const isDone = step === 'done';
  // `isOn` changes as soon as the order is accepted. The texts about the order go by the state before it.
  const isActive = isDone && args ? args[0] : isOn;
  const label = isActive ? texts.button_turn_off : texts.button_turn_on;
  return (
    <Section>
      <SectionContent style={styles.content}>
        {isDone && <InfoBox isOutcome text={isActive ? Settings.deactivating : Settings.activating} />}
        <SanityComponentFactory id="payAsYouGoTextBlock" components={components} />
        <ErrorText text={error} />
        {isDone ? (
          <Body emphasize>{isActive ? SettingsDetail.terminating : SettingsDetail.activating}</Body>
        ) : (
          <Button
            type={isActive ? ButtonType.Outline : ButtonType.Secondary}
            label={isSending ? texts.button_waiting : label}
            loading={isSending}
            onPress={() => run(isActive)}
          />
        )}
      </SectionContent>
    </Section>
  );
}

function useToggle(subscriptionId: number) {
  const { PayAsYouGo: texts, Errors } = useStrings();
  const endpoint = api.payasYouGo(subscriptionId);
  return useChange((wasActive: boolean) => (wasActive ? endpoint.DELETE() : endpoint.POST()), {
    conflict: texts.conflict,
    unanswered: Errors.unanswered_once,
    onDone(_answer, wasActive) {
      const { getSubscriptionsBySubscriptionIdPayasyougo: status } = enhancedApi.endpoints;
      acceptInQuery(status, subscriptionId, { isActive: !wasActive });
      telemetry.trackPerformed({
        feature: wasActive ? 'DisabledPayAsYouGo' : 'EnabledPayAsYouGo',
        featureCategory: FeatureCategory.Subscription,
      });
      eventTracker.track(Event.PayAsYouGoOrdered, { is_active: wasActive ? 'no' : 'yes' });
    },
  });
}

const styles = StyleSheet.create({ content: { paddingVertical: paddingAndMargin.lg, gap: paddingAndMargin.md } });
