import type { NavigationProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { usePlanOrder } from '@/features/plans';
import { formatTavikDate, tavikDateToDate } from '@/foundation/dates';
import { formatPhoneNumber, formatPrice } from '@/foundation/formatting';
import { getPrice } from '@/foundation/prices';
import type { SubscriptionListItem } from '@/foundation/records';
import { InfoBoxType } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import {
  type SimBindingInfo,
  useGetSubscriptionsBySubscriptionIdZurezeradaQuery,
} from '@/session/queries/generated/subscriptions';
import { useEmojiFromUserSettings } from '@/session/store/hooks';
import { Body, Heading } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { HighlightBox } from '@/ui/boxes/HighlightBox';
import { InfoBox, SectionEndpointErrorWithInfoBox, SectionInfoBox } from '@/ui/boxes/InfoBox';
import { Button, ButtonType } from '@/ui/controls/Button';
import { Loader } from '@/ui/controls/Loader';
import { StatusBadge } from '@/ui/rows/Badge';
import { Section, SectionContent } from '@/ui/rows/sections';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import { type WithSubscriptionSelectorProps, withSubscriptionSelector } from '@/ui/sheet/withSubscriptionSelector';
import type { SimScreens } from '../screens';

type Navigation = NavigationProp<SimScreens>;

function SimBindingOfSubscription({
  navigation,
  subscription,
  openSubscriptionSelector,
  openSubscriptionSelectorAccessibilityHint,
}: Partial<WithSubscriptionSelectorProps> & { navigation: Navigation }) {
  const { title, noSimBindingFound } = useStrings().SimBinding;
  const emoji = useEmojiFromUserSettings(subscription?.id);
  const query = useGetSubscriptionsBySubscriptionIdZurezeradaQuery(subscription?.id ?? 0, { skip: !subscription });
  const { currentData: simBinding, isFetching, error, refetch } = query;

  const render = () => {
    if (subscription && simBinding) {
      return <Agreement subscription={subscription} simBinding={simBinding} navigation={navigation} />;
    }
    if (simBinding === null) return <SectionInfoBox text={noSimBindingFound} />;
    if (!subscription || isFetching) return <Loader size="large" />;
    return <SectionEndpointErrorWithInfoBox error={error} onRetry={refetch} />;
  };
  return (
    <ContentWrapper
      testID="SimBinding"
      navigation={navigation}
      firstNavbarTitle={formatPhoneNumber(subscription?.msisdn)}
      firstTitle={title}
      emoji={emoji}
      onFirstNavbarTitlePress={openSubscriptionSelector}
      firstNavbarAccessibilityHint={openSubscriptionSelectorAccessibilityHint}
      refresh={subscription && refetch}
      render={render}
    />
  );
}

/** The annual agreement that gives a subscription its discount, and its renewal. */
export const SimBindingScreen = withSubscriptionSelector(SimBindingOfSubscription);

type AgreementProps = { subscription: SubscriptionListItem; simBinding: SimBindingInfo; navigation: Navigation };

const isOnOldPortfolio = ({ availableZurezeradaOfferings }: SimBindingInfo): boolean =>
  !!availableZurezeradaOfferings?.length;

const Agreement = (props: AgreementProps) => (
  <Section fullHeight>
    <SectionContent style={styles.content}>
      <SimBindingHeader {...props} />
      {isOnOldPortfolio(props.simBinding) ? (
        <SimBindingOldToNewPortfolio {...props} />
      ) : (
        <SimBindingRebind {...props} />
      )}
    </SectionContent>
  </Section>
);

function SimBindingHeader({ simBinding }: Pick<AgreementProps, 'simBinding'>) {
  const { subscriptionName, bindingExpirationDate } = simBinding;
  const texts = useStrings().SimBinding;
  const name = `${subscriptionName} ${texts.order.name_postfix}`;
  return (
    <HighlightBox style={styles.header}>
      <View style={styles.headerTexts}>
        <Heading>{name}</Heading>
        {bindingExpirationDate && texts.commitment_period(formatTavikDate(bindingExpirationDate))}
      </View>
      <StatusBadge isActive small text={texts.active} />
    </HighlightBox>
  );
}

/** The plan is no longer sold, so the agreement goes on with another one. */
function SimBindingOldToNewPortfolio({ subscription, simBinding, navigation }: AgreementProps) {
  const texts = useStrings().SimBinding.oldToNewPortfolio;
  const { bindingExpirationDate: endDate } = simBinding;
  const discount = formatPrice(getPrice(simBinding.discount, subscription.isBusinessSubscription));
  return (
    <>
      {endDate && <Heading>{texts.subtitle(tavikDateToDate(endDate).toISOString())}</Heading>}
      <Body>{texts.info}</Body>
      <Body>{texts.discountInfo(discount)}</Body>
      <Renewal
        subscription={subscription}
        simBinding={simBinding}
        pendingChange={texts.pendingChange}
        button={{ type: ButtonType.Secondary, label: texts.chooseNewSubscription }}
        onPress={() => navigation.navigate('SimBindingSelectOfferingToRebindScreen', { subscription, simBinding })}
      />
    </>
  );
}

function SimBindingRebind({ subscription, simBinding, navigation }: AgreementProps) {
  const texts = useStrings().SimBinding.rebind;
  const { subscriptionName: planName, price, rebindOfferingId: offeringId } = simBinding;
  return (
    <>
      <Heading>{texts.title}</Heading>
      <Body>{texts.information}</Body>
      <Renewal
        subscription={subscription}
        simBinding={simBinding}
        pendingChange={texts.pendingChange}
        button={{ type: ButtonType.Primary, label: texts.buttonLabel }}
        onPress={() =>
          navigation.navigate('SimBindingRebindConfirmScreen', { subscription, planName, price, offeringId })
        }
      />
    </>
  );
}

type RenewalProps = Omit<AgreementProps, 'navigation'> & {
  pendingChange: { title: string; info: string };
  button: { type: ButtonType; label: string };
  onPress: () => void;
};

function Renewal({ subscription, simBinding, pendingChange, button, onPress }: RenewalProps) {
  const { order, planChangePending } = useStrings().SimBinding;
  const { pending } = usePlanOrder(subscription.id);
  const { title, info } = pendingChange;
  const { allowed, cannotReason } = simBinding.userAction;
  return (
    <>
      {!allowed && !!cannotReason && <InfoBox type={InfoBoxType.Yellow} text={cannotReason} />}
      {allowed && pending && (
        <InfoBox
          type={InfoBoxType.Yellow}
          title={title}
          text={`${pending === 'renewal' ? info : planChangePending} ${order.success_info}`}
        />
      )}
      <Button {...button} disabled={!allowed || pending !== undefined} onPress={onPress} />
    </>
  );
}

const { sm, md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  content: { gap: md, paddingVertical: lg },
  header: { flexDirection: 'row', alignItems: 'flex-start', gap: sm, paddingHorizontal: md },
  headerTexts: { flex: 1 },
});
