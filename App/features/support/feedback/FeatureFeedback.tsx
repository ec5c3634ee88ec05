import { useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useStrings } from '@/localization';
import { useStroke } from '@/ui/base/appearance';
import { Body, Subtitle } from '@/ui/base/text';
import { FontWeight, paddingAndMargin } from '@/ui/base/tokens';
import { useChange } from '@/ui/changes/useChange';
import { ExitButton } from '@/ui/controls/Button';
import { Icon, type IconType } from '@/ui/icons/Icon';
import { animateNextLayout, Feedback } from './Feedback';
import { type FeedbackId, sendFeedback } from './sendFeedback';
import { trackFeedbackRequested, trackFeedbackStarSubmitted, trackFeedbackSubmitted } from './tracking';

/** A customer who gives fewer stars is asked what was wrong. */
const lowestGoodRating = 3;

type FeatureFeedbackProps = {
  tag: string;
  title: string;
  icon?: IconType;
  iconSize?: number;
  style?: StyleProp<ViewStyle>;
  withExitButton?: boolean;
  dismiss?: (rating: number) => void;
  onRatingChanged?: (rating: number) => void;
  onInputFocus?: () => void;
  /** Called when the user is done with it. */
  hideCard?: () => void;
};

/**
 * Asks how the customer likes one feature. Her stars are sent at once, and each later choice replaces the one before.
 */
export function FeatureFeedback(props: FeatureFeedbackProps) {
  const { tag, title, icon, iconSize, style, onRatingChanged, hideCard } = props;
  const { thankYouTitle, thankYouBody } = useStrings().FeatureFeedback;
  const [rating, setRating] = useState(0);
  const [comment, setComment] = useState('');
  const [isFormOpen, setIsFormOpen] = useState(false);
  const [isDone, setIsDone] = useState(false);
  const send = useSending(tag, comment);
  const stroke = useStroke();
  useEffect(() => trackFeedbackRequested(tag), [tag]);

  const finish = () => {
    hideCard?.();
    setIsDone(true);
  };
  const rate = (newRating: number) => {
    setRating(newRating);
    send(newRating, comment);
    onRatingChanged?.(newRating);
    animateNextLayout();
    if (newRating < lowestGoodRating) setIsFormOpen(true);
    else if (!isFormOpen) finish();
  };
  const submit = () => {
    send(rating, comment);
    finish();
  };

  return (
    <View style={[styles.block, style]}>
      <View style={styles.header}>
        {icon && (isDone ? <Icon type="Heart" color={stroke} /> : <Icon type={icon} scale={iconSize} />)}
        <Subtitle style={[styles.title, !icon && styles.centered]}>{isDone ? thankYouTitle : title}</Subtitle>
        {props.withExitButton && <Exit onPress={() => props.dismiss?.(rating)} />}
      </View>
      {isDone ? (
        <Body style={!icon && styles.centered}>{thankYouBody}</Body>
      ) : (
        <Feedback
          rating={rating}
          comment={comment}
          showExtendedFeedback={isFormOpen}
          onChangeRating={rate}
          onChangeText={setComment}
          onSubmit={submit}
          onInputFocus={props.onInputFocus}
        />
      )}
    </View>
  );
}

function Exit({ onPress }: { onPress: () => void }) {
  const { back_button_label, back_button_hint } = useStrings().ModalNavigation;
  return <ExitButton accessibilityLabel={back_button_label} accessibilityHint={back_button_hint} onPress={onPress} />;
}

/** One after the other, so that quick taps change one record and the last one counts. */
function useSending(tag: string, comment: string) {
  const { unanswered_message: unanswered } = useStrings().Errors;
  const sentId = useRef<FeedbackId>(undefined);
  const send = async (rating: number, text: string) => {
    const sent = await sendFeedback({ id: sentId.current, rating, comment: text, contactWanted: text !== '', tag });
    sentId.current = sent.id;
  };
  return useChange(send, {
    inTurn: true,
    unanswered,
    // The form closes as soon as a comment is sent, so a snackbar has to tell if that fails.
    tellsAll: comment !== '',
    isUntold: comment === '',
    onDone: () => (comment ? trackFeedbackSubmitted(tag) : trackFeedbackStarSubmitted(tag)),
  }).run;
}

const styles = StyleSheet.create({
  block: { gap: paddingAndMargin.md, paddingBottom: paddingAndMargin.md },
  header: { flexDirection: 'row', alignItems: 'center', gap: paddingAndMargin.sm },
  title: { flex: 1, fontWeight: FontWeight.Bold },
  centered: { textAlign: 'center' },
});
