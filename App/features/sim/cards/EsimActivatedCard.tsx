/*
 * Leads the customer through two steps after an activation, both kept in the store and not in the
 * component. The call test comes first; a good answer moves the stored step on to feedback, and
 * closing or answering the feedback removes the stored card. As the outer component renders
 * whatever the store says, the children only dispatch and never hide themselves.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Place } from '@/features/feed';
import { openRoute } from '@/foundation/navigation';
import type { SubscriptionListItem } from '@/foundation/records';
import { SnackbarStatus, showSnackbar } from '@/foundation/snackbar';
import { isSubscriptionNew } from '@/foundation/subscriptions';
import { useStrings } from '@/localization';
import {
  type ExistingSimType,
  removeEsimActivatedCard,
  setEsimActivatedCardStepToFeedback,
} from '@/session/state/internalFlags';
import { useEsimActivatedCard } from '@/session/store/hooks';
import { useAppDispatch } from '@/session/store/store';
import { useColors } from '@/ui/base/appearance';
import { ThemeText } from '@/ui/base/themeText';
import { isIos, paddingAndMargin } from '@/ui/base/tokens';
import { StatusCard } from '@/ui/boxes/cards';
import { LinkBox } from '@/ui/boxes/LinkBox';
import { TouchArea } from '@/ui/controls/TouchArea';
import { IconComponent } from '@/ui/icons/IconComponent';
import { Illustration } from '@/ui/icons/Illustration';
import { EsimActivationSuccessAnimation } from '../animations';
import {
  trackCallTestFailed,
  trackCallTestSucceeded,
  trackEsimActivatedCardVisited,
  trackEsimActivationFeedbackDismissed,
} from '../tracking';

type SubscriptionProps = { subscription: SubscriptionListItem };

/** Follows the activation of a main SIM: first whether calling works, then how it went. */
export function EsimActivatedCard({ subscription }: SubscriptionProps) {
  const card = useEsimActivatedCard(subscription.id);
  // Reports a visit only when there is a card to see, and again when the stored card or the
  // subscription changes.
  useEffect(() => {
    if (card) trackEsimActivatedCardVisited();
  }, [card, subscription.id]);
  if (!card) return null;
  return (
    <StatusCard horizontalPadding={false}>
      {card.step === 'feedback' ? (
        <Feedback subscriptionId={subscription.id} />
      ) : (
        <CallTest subscription={subscription} existingSimType={card.existingSimType} />
      )}
    </StatusCard>
  );
}

/**
 * Asks whether calling works. Only a yes changes the stored step; a no opens the help and leaves
 * the question in place, so the customer can come back and answer yes.
 */
function CallTest({ subscription, existingSimType }: SubscriptionProps & { existingSimType: ExistingSimType }) {
  const texts = useStrings().EsimActivatedCard;
  const dispatch = useAppDispatch();
  // Both answers report the same details, worked out at the press. The `as const` keeps 'new' and
  // 'existing' as literal types instead of widening them to string.
  const getDetails = () =>
    ({ existingSimType, subscriptionType: isSubscriptionNew(subscription) ? 'new' : 'existing' }) as const;
  // The dispatch makes the outer card render again, now with the feedback in place of this test.
  const succeed = () => {
    trackCallTestSucceeded(getDetails());
    dispatch(setEsimActivatedCardStepToFeedback(subscription.id));
  };
  // The question to open depends on the platform, since the help for iPhones and Androids has
  // separate entries.
  const fail = () => {
    trackCallTestFailed(getDetails());
    openRoute('FaqScreen', { questionName: isIos ? 'eSimCallingIos' : 'eSimCallingAndroid' });
  };
  return (
    <View style={styles.content}>
      <View style={styles.picture}>
        <Illustration type="Network" />
      </View>
      <ThemeText variant="heading-m" textAlign="center" accessibilityRole="header">
        {texts.title}
      </ThemeText>
      <ThemeText variant="paragraph-m" textAlign="center">
        {texts.description}
      </ThemeText>
      <ThemeText variant="heading-xs">{texts.didItWork}</ThemeText>
      <LinkBox title={texts.callingWorks} onPress={succeed} />
      <LinkBox title={texts.callingDoesNotWork} onPress={fail} />
    </View>
  );
}

/**
 * Celebrates and asks for feedback. There are two ways out, and both end in `remove`.
 */
function Feedback({ subscriptionId }: { subscriptionId: number }) {
  const { EsimActivatedCard: texts, SubscriptionDetails, FeatureFeedback, Commons } = useStrings();
  const { fill } = useColors();
  const dispatch = useAppDispatch();
  // Without its entry in the store the outer card renders nothing, so this also takes the success
  // animation off the screen.
  const remove = () => dispatch(removeEsimActivatedCard(subscriptionId));
  // The way out by the close button: it is reported as a dismissal, and nobody is thanked.
  const dismiss = () => {
    trackEsimActivationFeedbackDismissed();
    remove();
  };
  // Handed to the feedback place as its `hideCard`. The snackbar lies outside this card, so the
  // thanks outlive its removal.
  const thank = () => {
    showSnackbar(FeatureFeedback.thankYouBody, SnackbarStatus.Success, FeatureFeedback.thankYouTitle);
    remove();
  };
  return (
    <View style={styles.content}>
      <EsimActivationSuccessAnimation />
      <ThemeText variant="heading-m" textAlign="center" accessibilityRole="header">
        {texts.hurray}
      </ThemeText>
      <ThemeText variant="paragraph-m" textAlign="center">
        {texts.eSimIsReadyForUse}
      </ThemeText>
      <Place
        name="FeatureFeedback"
        tag="esimActivation"
        title={SubscriptionDetails.eSimFeedbackTitle}
        iconSize={2}
        hideCard={thank}
      />
      <TouchArea
        accessibilityRole="button"
        accessibilityLabel={Commons.close}
        onPress={dismiss}
        style={({ pressed }) => [styles.close, { backgroundColor: fill }, pressed && styles.pressed]}
      >
        <IconComponent type="CustomCloseFat" size={24} />
      </TouchArea>
    </View>
  );
}

const { sm, md, lg } = paddingAndMargin;

/**
 * The close button is placed from the corner of the content, regardless of the padding there. It
 * comes last in the content and therefore lies above the animation.
 */
const styles = StyleSheet.create({
  content: { gap: md, padding: lg },
  picture: { alignItems: 'center' },
  close: { position: 'absolute', top: md, right: md, padding: sm, borderRadius: 20 },
  pressed: { opacity: 0.7 },
});
