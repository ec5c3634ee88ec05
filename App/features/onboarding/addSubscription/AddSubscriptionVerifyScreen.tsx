/*
 * Takes the code that was sent to the phone, has it checked and then leaves the flow by the way
 * that fits how the user came in. `useCode` holds the typed code, its checking and the sending of
 * new ones; the screen passes it down as `entry` to `CodeCard`. A new code is sent only after the
 * user has confirmed it in `ResendQuestion`, except when the route asks for one at the start.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatPhoneNumber } from '@/foundation/formatting';
import { openRoute } from '@/foundation/navigation';
import { showSnackbar } from '@/foundation/snackbar';
import { useStrings } from '@/localization';
import { completeOnboarding } from '@/session/login/login';
import { useAppDispatch, useAppSelector } from '@/session/store/store';
import { Body } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { Card, CardContent } from '@/ui/boxes/cards';
import { ErrorText } from '@/ui/boxes/ErrorText';
import { Button, ButtonType } from '@/ui/controls/Button';
import { Loader } from '@/ui/controls/Loader';
import { LinkButton } from '@/ui/controls/links';
import { codeEntry } from '@/ui/forms/entries';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import { DottedInput } from './DottedInput';
import { type AddSubscriptionScreens, codeLength, useCleanProgress, useCode } from './flow';
import { ResendQuestion } from './ResendQuestion';

type Props = NativeStackScreenProps<AddSubscriptionScreens, 'Subscription.AddVerify'>;

/** Second step: the user shows to hold the phone by typing the code that was sent to it. */
export function AddSubscriptionVerifyScreen({ route, navigation }: Props) {
  const { subscriptionId, onboarding, shouldSendCode, onSuccess } = route.params;
  // A notice may name the subscription without its number.
  const listedNumber = useAppSelector(
    ({ subscriptionList }) => subscriptionList.subscriptions.find(({ id }) => id === subscriptionId)?.msisdn,
  );
  // `||` and not `??`, so that an empty number from the route also gives way to the listed one. If
  // neither is known, the number is '' and `subscriptionId` has to identify the subscription.
  const msisdn = route.params.msisdn || listedNumber || '';
  const isInWizard = useAppSelector(({ login }) => login.isOnboarding);
  const dispatch = useAppDispatch();
  const [isAskingToResend, setIsAskingToResend] = useState(false);
  // Runs when the code has been accepted. What the user would see, the snackbar and the
  // navigation, is held back if the screen has lost focus; completing the onboarding and
  // `onSuccess` happen regardless, since the subscription has been added either way.
  const entry = useCode({ msisdn, subscriptionId }, (doneText) => {
    // Told here, as the home page may list the subscription only after a while.
    if (navigation.isFocused()) showSnackbar(doneText);
    // There are three ways out: onboarding ends through the store, the wizard goes on to its list
    // of subscriptions, and otherwise the stack returns to its first screen, past the step with
    // the number.
    if (onboarding) dispatch(completeOnboarding());
    else if (navigation.isFocused()) {
      if (isInWizard) openRoute('Onboarding.Register.SubscriptionListing');
      else navigation.popToTop();
    }
    onSuccess?.();
  });
  useCleanProgress(onboarding);
  // For a user who came here without the first step, so that no code has been sent yet. The empty
  // list keeps it to one code per mount; running on every render would send a code each time.
  useEffect(() => {
    if (shouldSendCode) entry.sendNew();
  }, []);

  // Closes the question without waiting for the sending, whose progress and error are shown
  // through `entry`.
  const resend = () => {
    entry.sendNew();
    setIsAskingToResend(false);
  };
  // `ResendQuestion` stands beside the wrapper, not within `render`, so it is not taken away when
  // the loader replaces the card.
  return (
    <>
      <ContentWrapper
        navigation={navigation}
        testID="addSubscriptionVerifyScrollView"
        render={() =>
          entry.isBusy ? (
            <Loader />
          ) : (
            <CodeCard msisdn={msisdn} entry={entry} onResend={() => setIsAskingToResend(true)} />
          )
        }
      />
      <ResendQuestion
        msisdn={msisdn}
        isVisible={isAskingToResend}
        onDismiss={() => setIsAskingToResend(false)}
        onConfirm={resend}
      />
    </>
  );
}

type CodeCardProps = {
  msisdn: string;
  /**
   * Typed by what `useCode` returns, so a change there is checked here without a second list of
   * fields.
   */
  entry: ReturnType<typeof useCode>;
  onResend: () => void;
};

/**
 * Has no state of its own. It disappears while `entry` is busy and is mounted anew afterwards, so
 * anything that must survive, such as the typed code, belongs in `entry`.
 */
function CodeCard({ msisdn, entry, onResend }: CodeCardProps) {
  const texts = useStrings().AddSubscriptionVerify;
  // Also serves as the input's label, so a screen reader tells which number the code went to.
  const prompt = texts.input_code(formatPhoneNumber(msisdn));
  return (
    <Card style={styles.card}>
      <CardContent>
        <Body accessibilityRole="header" style={styles.prompt}>
          {prompt}
        </Body>
        <View style={styles.code}>
          <DottedInput
            {...codeEntry}
            inputLength={codeLength}
            value={entry.code}
            fontSize={32}
            keyboardType="phone-pad"
            autoFocus
            autoCapitalize="characters"
            importantForAutofill="yes"
            accessibilityLabel={prompt}
            onChangeText={entry.setCode}
            onSubmitEditing={entry.verify}
            testID="verificationInput"
          />
        </View>
        <Button
          type={ButtonType.Primary}
          fullWidth
          label={texts.confirm}
          disabled={!entry.isComplete}
          onPress={entry.verify}
          testID="addSubscriptionVerifyButton"
        />
        <View testID="resend" style={styles.resend}>
          <LinkButton accessibilityRole="button" label={texts.resend_code} onPress={onResend} />
        </View>
        <ErrorText testID="errorMessage" text={entry.error} />
      </CardContent>
    </Card>
  );
}

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  card: { paddingVertical: lg },
  prompt: { textAlign: 'center' },
  code: { alignItems: 'center', marginVertical: 20 },
  resend: { alignItems: 'center', marginTop: 15, marginBottom: md },
});
