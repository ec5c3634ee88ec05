import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Varededu } from '../../../artwork/Varededu';
import { failureText } from '../../../foundation/failureText';
import { logger } from '../../../foundation/logger';
import { VarededuMood } from '../../../foundation/vocabulary';
import { useStrings } from '../../../localization';
import { Heading } from '../../../ui/base/text';
import { paddingAndMargin } from '../../../ui/base/tokens';
import { ErrorMessage, InfoMessage } from '../../../ui/infoBox';
import { ContentWrapper } from '../../../ui/scaffold';
import { Section, SectionContent } from '../../../ui/sections';
import type { SupportScreens } from '../screens';
import { Feedback } from './Feedback';
import { openRatingDialog } from './openRatingDialog';
import { HIGHEST_RATING } from './RatingStars';
import { sendFeedback } from './sendFeedback';

type Progress = { step: 'form' | 'saving' | 'sent' } | { step: 'failed'; message: string };

export function GiveFeedbackScreen({ navigation }: NativeStackScreenProps<SupportScreens, 'GiveFeedbackScreen'>) {
  const { GiveFeedbackScreen: texts, appLinks } = useStrings();
  const [rating, setRating] = useState(0);
  const [comment, setComment] = useState('');
  const [progress, setProgress] = useState<Progress>({ step: 'form' });

  const submit = async () => {
    setProgress({ step: 'saving' });
    try {
      await sendFeedback({ rating, comment, contactWanted: comment !== '' });
    } catch (error) {
      logger.error(error);
      setProgress({ step: 'failed', message: failureText(error) });
      return;
    }
    if (rating === HIGHEST_RATING) openRatingDialog(appLinks);
    setProgress({ step: 'sent' });
  };

  const draw = () => {
    if (progress.step === 'failed') {
      return <ErrorMessage message={progress.message} onRetry={() => setProgress({ step: 'form' })} />;
    }
    if (progress.step === 'sent') {
      return (
        <InfoMessage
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
            onSubmit={submit}
            loading={progress.step === 'saving'}
            submitDisabled={!rating || !comment}
          />
        </SectionContent>
      </Section>
    );
  };
  return <ContentWrapper navigation={navigation} firstNavbarTitle={texts.navbarTitle} render={draw} />;
}

const styles = StyleSheet.create({ form: { paddingVertical: paddingAndMargin.lg, gap: paddingAndMargin.lg } });
