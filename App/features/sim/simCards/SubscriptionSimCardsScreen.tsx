import type { NavigationProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { formatPhoneNumber } from '../../../foundation/formatting';
import type { SubscriptionListItem } from '../../../foundation/records';
import { isSubscriptionFrozen } from '../../../foundation/subscriptions';
import { useStrings } from '../../../localization';
import { useEmojiFromUserSettings, useIsOtpLogin } from '../../../session/hooks';
import { useFreshData } from '../../../session/useFreshData';
import { useColors } from '../../../ui/base/appearance';
import { ThemeText } from '../../../ui/base/themeText';
import { paddingAndMargin } from '../../../ui/base/tokens';
import { SectionInfoBox } from '../../../ui/infoBox';
import { LinkBox } from '../../../ui/linkBox';
import { Loader } from '../../../ui/press';
import { ContentWrapper } from '../../../ui/scaffold';
import { Section, SectionContent, SectionError } from '../../../ui/sections';
import {
  type WithSubscriptionSelectorProps,
  withSubscriptionSelector,
} from '../../../ui/sheet/withSubscriptionSelector';
import type { SimScreens } from '../screens';
import { SecondarySimActivationCard } from './SecondarySimActivationCard';
import { SimCardDetails } from './SimCardDetails';
import {
  createSecondarySimNumbers,
  getWaitingEsim,
  isMainSim,
  loadSecondarySimAvailability,
  loadSecondarySimServices,
  loadSimCards,
  loadSimNicknames,
  type SimCardInfo,
} from './simCard';

type Navigation = NavigationProp<SimScreens>;
type SimCardsProps = { subscription: SubscriptionListItem; navigation: Navigation };

function SimCardsScreen({
  navigation,
  subscription,
  openSubscriptionSelector,
  openSubscriptionSelectorAccessibilityHint,
}: Partial<WithSubscriptionSelectorProps> & { navigation: Navigation }) {
  const title = useStrings().SubscriptionDetails.info.sim_settings;
  const emoji = useEmojiFromUserSettings(subscription?.id);
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={formatPhoneNumber(subscription?.msisdn)}
      secondNavbarTitle={title}
      firstTitle={title}
      emoji={emoji}
      onFirstNavbarTitlePress={openSubscriptionSelector}
      firstNavbarAccessibilityHint={openSubscriptionSelectorAccessibilityHint}
      render={() => {
        if (!subscription) return null;
        if (isSubscriptionFrozen(subscription)) return <FrozenNotice subscription={subscription} />;
        return <SimCards subscription={subscription} navigation={navigation} />;
      }}
    />
  );
}

/** The SIM cards of a subscription, with their codes and all that can be done about them. */
export const SubscriptionSimCardsScreen = withSubscriptionSelector(SimCardsScreen);

function FrozenNotice({ subscription }: { subscription: SubscriptionListItem }) {
  const { frozen_message_detail } = useStrings().SubscriptionDetails.inactive;
  return <SectionInfoBox text={frozen_message_detail(subscription.isBusinessSubscription)} />;
}

const loadAll = (subscription: SubscriptionListItem) =>
  Promise.all([
    loadSimCards(subscription),
    loadSecondarySimServices(subscription),
    loadSimNicknames(),
    loadSecondarySimAvailability(subscription),
  ]);

function SimCards({ subscription, navigation }: SimCardsProps) {
  const { SubscriptionSimCard: texts, SubscriptionDetails, Errors } = useStrings();
  const { value, hasFailed } = useFreshData(subscription, loadAll);
  const { fill } = useColors();
  const isOtpLogin = useIsOtpLogin();
  if (hasFailed) return <SectionError title={SubscriptionDetails.info.sim_settings} content={Errors.network_error} />;
  if (!value) return <Loader animating size="large" />;

  const [simCards, secondarySimServices, nicknames, secondarySimAvailability] = value;
  const numbers = createSecondarySimNumbers(simCards.map(({ simCard }) => simCard));
  const typeNameOf = ({ simServiceType, icc }: SimCardInfo) =>
    texts.typeName(simServiceType, subscription.isBusinessSubscription, numbers.get(icc));
  const nicknameOf = ({ msisdn }: SimCardInfo) => nicknames.find((entry) => entry.msisdn === msisdn)?.nickname;
  const { secondarySimLimitText } = secondarySimAvailability;

  return (
    <>
      {simCards
        .filter(({ simCard }) => isMainSim(simCard))
        .map(({ simCard, codes }) => (
          <SimCardDetails
            key={simCard.icc}
            simCard={simCard}
            codes={codes}
            typeName={typeNameOf(simCard)}
            nickname={nicknameOf(simCard)}
            selectedSubscription={subscription}
          />
        ))}
      <Section>
        <SectionContent style={styles.secondary}>
          <ThemeText variant="heading-s" accessibilityRole="header">
            {texts.secondarySimTitle}
          </ThemeText>
          <ThemeText variant="paragraph-m">{texts.secondarySimDescription}</ThemeText>
          {simCards
            .filter(({ simCard }) => !isMainSim(simCard))
            .map(({ simCard }) => (
              <SecondarySim
                key={simCard.icc}
                subscription={subscription}
                simCard={simCard}
                typeName={typeNameOf(simCard)}
                nickname={nicknameOf(simCard)}
                navigation={navigation}
              />
            ))}
          {!!secondarySimLimitText && (
            <View testID="secondarySimLimit" style={[styles.limit, { backgroundColor: fill }]}>
              <ThemeText>{secondarySimLimitText}</ThemeText>
            </View>
          )}
          {!secondarySimLimitText && !isOtpLogin && (
            <LinkBox
              title={texts.addSecondarySim}
              destination="new"
              onPress={() =>
                navigation.navigate('OrderSecondarySimChooseSimTypeScreen', {
                  subscription,
                  secondarySimServices,
                  secondarySimAvailability,
                })
              }
            />
          )}
        </SectionContent>
      </Section>
    </>
  );
}

type SecondarySimProps = SimCardsProps & { simCard: SimCardInfo; typeName: string; nickname?: string };

function SecondarySim({ subscription, simCard, typeName, nickname, navigation }: SecondarySimProps) {
  if (getWaitingEsim(simCard)) {
    return (
      <SecondarySimActivationCard
        name={typeName}
        simCard={simCard}
        subscription={subscription}
        navigation={navigation}
      />
    );
  }
  return (
    <LinkBox
      title={typeName}
      description={nickname}
      onPress={() => navigation.navigate('SecondarySimInfoScreen', { simCard, subscription, typeName, nickname })}
    />
  );
}

const { sm, md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  secondary: { gap: md, paddingVertical: lg },
  limit: { padding: md, borderRadius: sm },
});
