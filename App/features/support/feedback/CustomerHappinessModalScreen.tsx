import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { Event, eventTracker } from '@/foundation/analytics';
import { closeIfShown, openRoute } from '@/foundation/navigation';
import { useStrings } from '@/localization';
import { setLastCustomerHappinessTimestamp } from '@/session/state/userSettings';
import { useAppDispatch } from '@/session/store/store';
import { useColors } from '@/ui/base/appearance';
import { EmojiView } from '@/ui/base/EmojiView';
import { Body, Label, Title } from '@/ui/base/text';
import { FontWeight, paddingAndMargin } from '@/ui/base/tokens';
import { AnimatedTapView } from '@/ui/controls/AnimatedTapView';
import { Button, ButtonType } from '@/ui/controls/Button';
import { SectionBorder } from '@/ui/rows/sections';
import { SheetLayer } from '@/ui/sheet/SheetLayer';
import type { SupportScreens } from '../screens';
import { animateNextLayout } from './Feedback';
import { openRatingDialog } from './openRatingDialog';

type Props = NativeStackScreenProps<SupportScreens, 'CustomerSatisfactionModal'>;

/** Asks whether the user likes the app. */
export function CustomerHappinessModalScreen({ navigation }: Props) {
  const { CustomerHappinessModal: texts, appLinks } = useStrings();
  const { background } = useColors();
  const dispatch = useAppDispatch();
  const [didDislike, setDidDislike] = useState(false);
  useEffect(() => {
    eventTracker.track(Event.CustomerHappinessModalOpen);
    Keyboard.dismiss();
  }, []);

  const close = () => closeIfShown(navigation);
  const keepAnswer = () => dispatch(setLastCustomerHappinessTimestamp());
  const like = () => {
    keepAnswer();
    openRatingDialog(appLinks);
    eventTracker.track(Event.CustomerHappinessRespondLike);
    close();
  };
  const dislike = () => {
    keepAnswer();
    animateNextLayout();
    setDidDislike(true);
    eventTracker.track(Event.CustomerHappinessRespondDislike);
  };
  const dismissForLong = () => {
    keepAnswer();
    eventTracker.track(Event.CustomerHappinessRespondFullDismiss);
    close();
  };
  const dismiss = () => {
    if (!didDislike) eventTracker.track(Event.CustomerHappinessRespondNotNow);
    close();
  };

  return (
    <SheetLayer inline onRequestClose={close}>
      <View testID="happinessModal" accessibilityViewIsModal onAccessibilityEscape={dismiss} style={styles.screen}>
        <View style={[styles.card, { backgroundColor: background }]}>
          <View style={styles.content}>
            <Title style={styles.title}>{didDislike ? texts.dislikeTitle : texts.heading}</Title>
            <Body style={styles.centered}>{didDislike ? texts.dislikeSubHeading : texts.subHeading}</Body>
            {didDislike ? (
              <DislikeContentView onClose={dismiss} />
            ) : (
              <View style={styles.answers}>
                <EmojiButton emoji="👍" caption={texts.likeText} onPress={like} />
                <EmojiButton emoji="👎" caption={texts.dislikeText} onPress={dislike} />
              </View>
            )}
          </View>
          {!didDislike && (
            <>
              <DismissButton label={texts.fullDismiss} dimmed onPress={dismissForLong} />
              <DismissButton label={texts.close} onPress={dismiss} testID="notNowButton" />
            </>
          )}
        </View>
      </View>
    </SheetLayer>
  );
}

type EmojiButtonProps = { emoji: string; caption: string; onPress: () => void };

const EmojiButton = ({ emoji, caption, onPress }: EmojiButtonProps) => (
  <AnimatedTapView accessibilityLabel={`${emoji} ${caption}`} onPress={onPress} style={styles.answer}>
    <EmojiView content={emoji} style={styles.emoji} />
    <Body style={styles.centered}>{caption}</Body>
  </AnimatedTapView>
);

type DismissButtonProps = { label: string; dimmed?: boolean; onPress: () => void; testID?: string };

const DismissButton = ({ label, dimmed, onPress, testID }: DismissButtonProps) => (
  <>
    <SectionBorder />
    <AnimatedTapView accessibilityLabel={label} onPress={onPress} testID={testID} style={styles.dismiss}>
      {dimmed ? <Body dimmed>{label}</Body> : <Label>{label}</Label>}
    </AnimatedTapView>
  </>
);

function DislikeContentView({ onClose }: { onClose: () => void }) {
  const { feedbackButton, close } = useStrings().CustomerHappinessModal;
  return (
    <View style={styles.buttons}>
      <Button
        type={ButtonType.Tertiary}
        fullWidth
        label={feedbackButton}
        onPress={() => openRoute('GiveFeedbackScreen')}
      />
      <Button type={ButtonType.Outline} fullWidth label={close} onPress={onClose} />
    </View>
  );
}

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: lg },
  card: { width: '100%', maxWidth: 480, borderRadius: 4 },
  content: { padding: lg, gap: md },
  title: { fontWeight: FontWeight.Bold, textAlign: 'center' },
  centered: { textAlign: 'center' },
  answers: { flexDirection: 'row', gap: md },
  answer: { flex: 1, alignItems: 'center', gap: md },
  emoji: { fontSize: 48, lineHeight: 64 },
  dismiss: { alignItems: 'center', padding: md },
  buttons: { gap: md },
});
