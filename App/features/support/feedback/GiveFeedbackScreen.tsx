import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Varededu } from '@/artwork/Varededu';
import { VarededuMood } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { Heading } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { ErrorMessage, InfoMessage } from '@/ui/boxes/InfoMessage';
import { useChange } from '@/ui/changes/useChange';
import { Section, SectionContent } from '@/ui/rows/sections';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import type { SupportScreens } from '../screens';
import { Feedback } from './Feedback';
import { openRatingDialog } from './openRatingDialog';
import { HIGHEST_RATING } from './RatingStars';
import { sendFeedback } from './sendFeedback';

export function GiveFeedbackScreen({ navigation }: NativeStackScreenProps<SupportScreens, 'GiveFeedbackScreen'>) {
  const { GiveFeedbackScreen: texts, appLinks, Errors } = useStrings();
  const [rating, setRating] = useState(0);
  const [comment, setComment] = useState('');
  const send = () => sendFeedback({ rating, comment, contactWanted: comment !== '' });
  const { step, isSending, error, run, reset } = useChange(send, {
    unanswered: Errors.unanswered_message,
    onDone: () => rating === HIGHEST_RATING && openRatingDialog(appLinks),
  });

  const draw = () => {
    if (step === 'failed') return <ErrorMessage isOutcome message={error} onRetry={reset} />;
    if (step === 'done') {
      return (
        <InfoMessage
          isOutcome
          graphic={<Varededu mood={VarededuMood.Grinning} size={90} />}
          message={texts.successfulFeedbackText}
          withBackButton
          backButtonText={texts.closeButtonText}
        />
      );
    }
    return (
      <Section fullHeight>
        <SectionContent style={styles.form}>
          <Heading testID="ratingTitle">{texts.appRatingTitle}</Heading>
          <Feedback
            rating={rating}
            comment={comment}
            showExtendedFeedback
            onChangeRating={setRating}
            onChangeText={setComment}
            onSubmit={() => run()}
            loading={isSending}
            submitDisabled={!rating || !comment}
          />
        </SectionContent>
      </Section>
    );
  };
  return <ContentWrapper navigation={navigation} firstNavbarTitle={texts.navbarTitle} render={draw} />;
}

const styles = StyleSheet.create({ form: { paddingVertical: paddingAndMargin.lg, gap: paddingAndMargin.lg } });
