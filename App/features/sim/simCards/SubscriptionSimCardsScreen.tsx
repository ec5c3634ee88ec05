import type { NavigationProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { SubscriptionListItem } from '@/foundation/records';
import { useStrings } from '@/localization';
import { useFreshData } from '@/session/requests/useFreshData';
import { usePendingEsimOrders } from '@/session/store/hooks';
import { useColors } from '@/ui/base/appearance';
import { ThemeText } from '@/ui/base/themeText';
import { paddingAndMargin } from '@/ui/base/tokens';
import { HighlightBox } from '@/ui/boxes/HighlightBox';
import { SectionEndpointErrorWithInfoBox, SectionInfoBox } from '@/ui/boxes/InfoBox';
import { LinkBox } from '@/ui/boxes/LinkBox';
import { useFrozenNotice } from '@/ui/boxes/useStatusNotice';
import { Loader } from '@/ui/controls/Loader';
import { Section, SectionContent } from '@/ui/rows/sections';
import { SubscriptionScaffold } from '@/ui/screen/SubscriptionScaffold';
import { type WithSubscriptionSelectorProps, withSubscriptionSelector } from '@/ui/sheet/withSubscriptionSelector';
import type { SimScreens } from '../screens';
import { useExtraSims, useReplacements } from '../simOrders';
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
  nicknameOf,
  type SimCardInfo,
} from './simCard';
import { useSimNickname } from './useSimNickname';
import { useSimStatus } from './useSimStatus';

type Navigation = NavigationProp<SimScreens>;
type SimCardsProps = { subscription: SubscriptionListItem; navigation: Navigation };

function SimCardsScreen({
  navigation,
  subscription,
  ...selector
}: Partial<WithSubscriptionSelectorProps> & { navigation: Navigation }) {
  const title = useStrings().SubscriptionDetails.info.sim_settings;
  const frozenNotice = useFrozenNotice(subscription);
  return (
    <SubscriptionScaffold
      navigation={navigation}
      title={title}
      subscriptionId={subscription?.id}
      selector={selector}
      render={() => {
        if (!subscription) return null;
        if (frozenNotice) return <SectionInfoBox text={frozenNotice} />;
        return <SimCards subscription={subscription} navigation={navigation} />;
      }}
    />
  );
}

/** The SIM cards of a subscription, with their codes and all that can be done about them. */
export const SubscriptionSimCardsScreen = withSubscriptionSelector(SimCardsScreen);

const loadCards = (subscription: SubscriptionListItem) => Promise.all([loadSimCards(subscription), loadSimNicknames()]);

/**
 * What it takes to order another SIM. Loaded apart from the cards, so that a customer who needs her PIN or PUK doesn't
 * wait for it.
 */
async function loadOffer(subscription: SubscriptionListItem) {
  const [secondarySimServices, secondarySimAvailability] = await Promise.all([
    loadSecondarySimServices(subscription),
    loadSecondarySimAvailability(subscription),
  ]);
  return secondarySimAvailability && { secondarySimServices, secondarySimAvailability };
}

function SimCards({ subscription, navigation }: SimCardsProps) {
  const texts = useStrings().SubscriptionSimCard;
  // Loads the cards anew when this number changes: the feed behind keeps asking for eSIMs on their way, and ends their
  // orders when they have come.
  const pendingOrders = usePendingEsimOrders(subscription.id)?.length;
  const { data, error, refetch } = useFreshData(subscription, loadCards, pendingOrders);
  const { data: offer, ...further } = useFreshData(subscription, loadOffer, pendingOrders);
  if (error) return <SectionEndpointErrorWithInfoBox error={error} onRetry={refetch} />;
  if (!data) return <Loader size="large" />;

  const [loaded, nicknames] = data;
  const simCards = loaded.map(({ simCard }) => simCard);
  const numbers = createSecondarySimNumbers(simCards);
  const cards = loaded.map(({ simCard, codes }) => ({
    simCard,
    codes,
    typeName: texts.typeName(simCard.simServiceType, subscription.isBusinessSubscription, numbers.get(simCard.icc)),
    nickname: nicknameOf(simCard, nicknames),
  }));
  return (
    <>
      {cards
        .filter(({ simCard }) => isMainSim(simCard))
        .map((card) => (
          <SimCardDetails key={card.simCard.icc} {...card} selectedSubscription={subscription} />
        ))}
      <SecondarySims
        cards={cards.filter(({ simCard }) => !isMainSim(simCard))}
        subscription={subscription}
        limitText={offer?.secondarySimAvailability.secondarySimLimitText}
        add={
          offer &&
          (() => navigation.navigate('OrderSecondarySimChooseSimTypeScreen', { subscription, simCards, ...offer }))
        }
        navigation={navigation}
      />
      {further.error && <SectionEndpointErrorWithInfoBox error={further.error} onRetry={further.refetch} />}
    </>
  );
}

type NamedSimCard = { simCard: SimCardInfo; typeName: string; nickname?: string };
type SecondarySimsProps = SimCardsProps & {
  cards: NamedSimCard[];
  /** Why there can't be one more. */
  limitText?: string | null;
  /** Missing while it isn't known whether there can be one more. */
  add?: (() => void) | null;
};

function SecondarySims({ cards, limitText, add, ...rest }: SecondarySimsProps) {
  const texts = useStrings().SubscriptionSimCard;
  const coming = useExtraSims(
    rest.subscription.id,
    cards.map(({ simCard }) => simCard),
  );
  const { surface } = useColors();
  return (
    <Section>
      <SectionContent style={styles.content}>
        <HighlightBox style={styles.secondary}>
          <ThemeText variant="heading-s" accessibilityRole="header">
            {texts.secondarySimTitle}
          </ThemeText>
          <ThemeText variant="paragraph-m">{texts.secondarySimDescription}</ThemeText>
          {cards.map((card) => (
            <SecondarySim key={card.simCard.icc} {...card} {...rest} />
          ))}
          {coming.map(({ id, typeName, text }) => (
            <LinkBox key={id} disabled title={typeName} description={text} />
          ))}
          {limitText ? (
            <View testID="secondarySimLimit" style={[styles.limit, { backgroundColor: surface }]}>
              <ThemeText>{limitText}</ThemeText>
            </View>
          ) : (
            add && <LinkBox title={texts.addSecondarySim} destination="new" onPress={add} />
          )}
        </HighlightBox>
      </SectionContent>
    </Section>
  );
}

function SecondarySim({ subscription, simCard: shown, typeName, navigation, ...props }: SimCardsProps & NamedSimCard) {
  const { isTerminating } = useStrings().SubscriptionSimCard;
  const { value: status } = useSimStatus(shown.icc, shown.status);
  const simCard = { ...shown, status };
  const { value: nickname } = useSimNickname(simCard.msisdn, props.nickname);
  const replacements = useReplacements(subscription.id, simCard);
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
  const news = status === 'terminating' ? [isTerminating(typeName)] : replacements;
  return (
    <LinkBox
      title={typeName}
      description={[nickname, ...news].filter(Boolean).join('\n')}
      onPress={() => navigation.navigate('SecondarySimInfoScreen', { simCard, subscription, typeName })}
    />
  );
}

const { sm, md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  content: { paddingVertical: lg },
  secondary: { gap: md, paddingHorizontal: md },
  limit: { padding: md, borderRadius: sm },
});
