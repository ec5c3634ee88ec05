import { useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';
import { useStrings } from '@/localization';
import { useDarkMode } from '@/ui/base/appearance';
import { Body } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { Button, ButtonType } from '@/ui/controls/Button';
import { frameColors, inputStyles } from '@/ui/forms/inputStyles';
import { TextInputWithDefaultFont } from '@/ui/forms/TextInputWithDefaultFont';
import { RatingStars } from './RatingStars';

export const animateNextLayout = () => LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);

type FeedbackProps = {
  rating: number;
  comment: string;
  /** Asks for a comment below the stars. */
  showExtendedFeedback: boolean;
  onChangeRating: (rating: number) => void;
  onChangeText: (comment: string) => void;
  onSubmit: () => void;
  onInputFocus?: () => void;
  loading?: boolean;
  submitDisabled?: boolean;
};

export function Feedback(props: FeedbackProps) {
  const { rating, comment, showExtendedFeedback, onChangeRating, onChangeText, onSubmit, onInputFocus } = props;
  const { moreInformation, canBeContacted, submitButton } = useStrings().FeatureFeedback;
  const rate = (newRating: number) => {
    animateNextLayout();
    onChangeRating(newRating);
  };
  return (
    <View style={styles.form}>
      <RatingStars rating={rating} onRatingChanged={rate} />
      {showExtendedFeedback && (
        <>
          <Body bold>{moreInformation}</Body>
          <FeedbackCommentInput
            label={moreInformation}
            value={comment}
            onChangeText={onChangeText}
            onFocus={onInputFocus}
          />
          <Body>{canBeContacted}</Body>
          <Button
            type={ButtonType.Primary}
            fullWidth
            label={submitButton}
            loading={props.loading}
            disabled={props.submitDisabled}
            onPress={onSubmit}
            testID="feedbackSubmit"
          />
        </>
      )}
    </View>
  );
}

type CommentInputProps = {
  label: string;
  value: string;
  onChangeText: (text: string) => void;
  onFocus?: () => void;
};

function FeedbackCommentInput({ label, value, onChangeText, onFocus }: CommentInputProps) {
  const [focused, setFocused] = useState(false);
  const focus = () => {
    setFocused(true);
    onFocus?.();
  };
  return (
    <View style={[inputStyles.inputWrapper, frameColors({ focused }, useDarkMode())]}>
      <TextInputWithDefaultFont
        multiline
        accessibilityLabel={label}
        value={value}
        onChangeText={onChangeText}
        onFocus={focus}
        onBlur={() => setFocused(false)}
        testID="feedbackComment"
        style={styles.comment}
      />
    </View>
  );
}

const { md } = paddingAndMargin;

const styles = StyleSheet.create({
  form: { gap: md },
  comment: { minHeight: 100, padding: md, fontSize: 16, textAlignVertical: 'top' },
});
