/*
 * Tells the user in how many breaches the password was found and offers two ways on: change it, or
 * keep it and have the next check postponed. Both end in `finish`, which completes the warning in
 * the store, and that is what takes this page away. Neither button calls `finish` directly: it
 * waits for the password change or for the operator's answer.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Varededu } from '@/artwork/Varededu';
import { Event, eventTracker } from '@/foundation/analytics';
import { openRoute } from '@/foundation/navigation';
import { VarededuMood } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { completeBreachedPasswordWarning } from '@/session/login/login';
import { usePutUserPostponeNextPasswordCheckMutation } from '@/session/queries/generated/user';
import { useAppDispatch, useAppSelector } from '@/session/store/store';
import { useColors } from '@/ui/base/appearance';
import { Body, Title } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { useChange } from '@/ui/changes/useChange';
import { Button, ButtonType } from '@/ui/controls/Button';
import { FormError } from '@/ui/forms/FormGroupInput';
import { ExpandableRow } from '@/ui/rows/expandable';
import { SafeAreaTop } from '@/ui/screen/safeArea';

/** Stands between the login and the app until the user has dealt with a password that was found in a data breach. */
export function PasswordWarning() {
  // The count comes from the store, where the login left it, so the page needs no properties.
  const dispatch = useAppDispatch();
  const occurrences = useAppSelector(({ login }) => login.numberOfOccurrencesOfPasswordInDataBreach);
  const [postponeNextCheck] = usePutUserPostponeNextPasswordCheckMutation();
  const { background } = useColors();

  const finish = () => dispatch(completeBreachedPasswordWarning());
  // Pressing the button does not end the warning. `finish` is handed to the other screen as
  // `onChange`, so a user who comes back without a new password finds the warning still here.
  const changePassword = () => openRoute('ChangePassword', { onChange: finish });
  // `finish` runs as `onDone`, after the request has succeeded. After a failure the warning stays,
  // `keep.error` is shown under the buttons and the user can press again.
  const keep = useChange(
    () => {
      // Not awaited, so slow analytics cannot hold back the request. `unwrap` is needed because a
      // mutation's own promise resolves even when the request fails; without it a failure would
      // count as done.
      eventTracker.track(Event.IgnoredDataBreachWarningWhenLoggingIn);
      return postponeNextCheck().unwrap();
    },
    { isUntold: true, onDone: finish },
  );

  const { breached_password_info } = useStrings().WelcomeScreen;
  const { title, keep_unsafe_password } = useStrings().ChangePassword;
  return (
    <SafeAreaTop style={{ backgroundColor: background }}>
      <ScrollView contentContainerStyle={styles.page}>
        <Varededu mood={VarededuMood.Worried} size={80} style={styles.centered} />
        <Title>{breached_password_info.title}</Title>
        <Body>{breached_password_info.paragraph_1(occurrences)}</Body>
        <Explanation />
        <View style={styles.buttons}>
          <Button type={ButtonType.Primary} label={title} onPress={changePassword} testID="adherePasswordWarning" />
          <Button
            type={ButtonType.Outline}
            label={keep_unsafe_password}
            loading={keep.isSending}
            onPress={() => keep.run()}
            testID="ignorePasswordWarning"
          />
        </View>
        <FormError error={keep.error} />
      </ScrollView>
    </SafeAreaTop>
  );
}

/**
 * Holds the further paragraphs behind a row that opens on a press, and reports the first opening.
 */
function Explanation() {
  const { paragraph_2, paragraph_3 } = useStrings().WelcomeScreen.breached_password_info;
  const { button_read_more } = useStrings().ChangePassword.warning_breached_password;
  // A ref and not a state, since nothing drawn depends on it. It lasts as long as the component is
  // mounted: opening, closing and opening again gives one event, while a new visit to the page may
  // give another.
  const isTracked = useRef(false);

  const trackOpening = () => {
    if (!isTracked.current) eventTracker.track(Event.ExpandedDataBreachInfoWhenLoggingIn);
    isTracked.current = true;
  };
  return (
    <ExpandableRow
      rowContentAccessibilityLabel={button_read_more}
      rowContent={() => <Body>{button_read_more}</Body>}
      expandableContent={() => (
        <View style={styles.explanation}>
          <Body>{paragraph_2}</Body>
          {paragraph_3()}
        </View>
      )}
      onOpenCallback={trackOpening}
    />
  );
}

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  page: { padding: lg, gap: lg },
  centered: { alignSelf: 'center' },
  explanation: { gap: md, paddingTop: md },
  buttons: { alignItems: 'center', gap: md },
});
