/*
 * Asks for a phone number, or shows the one it was given, has a code sent and then opens the step
 * where the code is typed. The number lives in `msisdn`, which is filled from the route or by
 * `NumberInput`. Both the button and the keyboard's submit key go through `send`, and `useChange`
 * reports the progress, the error and the success that leads on to the next step.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStrings } from '@/localization';
import { Body, TextWithStyledFont, Title } from '@/ui/base/text';
import { isAndroid, paddingAndMargin } from '@/ui/base/tokens';
import { Card, CardContent } from '@/ui/boxes/cards';
import { ErrorText } from '@/ui/boxes/ErrorText';
import { useChange } from '@/ui/changes/useChange';
import { Button, ButtonType } from '@/ui/controls/Button';
import { phoneEntry } from '@/ui/forms/entries';
import { isValidNorwegianMobileNumber } from '@/ui/forms/rules';
import { BulletList, BulletStyle } from '@/ui/rows/BulletList';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import { DottedInput, largestDigits } from './DottedInput';
import { type AddSubscriptionScreens, sendCode, trackStep, useCleanProgress } from './flow';

type Props = NativeStackScreenProps<AddSubscriptionScreens, 'Subscription.Add'>;

/** First step of becoming a subscription's user: a code is sent to its phone. */
export function AddByNumberScreen({ route, navigation }: Props) {
  // The screen can be opened without parameters; all four are then undefined and the user types
  // the number.
  const { backLabel, msisdn: knownNumber, subscriptionId, onboarding } = route.params ?? {};
  // Only the first value is taken from the route. With a known number `NumberInput` is not drawn,
  // so nothing calls `setMsisdn` and the code goes to the number in the title.
  const [msisdn, setMsisdn] = useState(knownNumber ?? '');
  const texts = useStrings().AddSubscription;
  useCleanProgress(onboarding);
  const { isSending, error, run } = useChange(sendCode, {
    unanswered: texts.errors.unanswered_otp,
    isUntold: true,
    onDone() {
      // The answer may come after the user has left. Without this check the next step would open
      // on top of whatever the user is looking at by then.
      if (!navigation.isFocused()) return;
      // Hands on the same number and subscription that the code was sent for, and `onboarding`,
      // which decides how the next step ends.
      navigation.navigate('Subscription.AddVerify', { msisdn, subscriptionId, onboarding });
    },
  });

  // A `subscriptionId` is enough by itself, even with an empty number, as the request carries
  // both. Without one, the typed number must be a valid Norwegian mobile number: '' or a number
  // cut short keeps the button disabled.
  const canSend = Boolean(subscriptionId) || isValidNorwegianMobileNumber(msisdn);
  const send = () => {
    // The keyboard's submit key also ends up here, and the button's `loading` and `disabled` have
    // no hold on it. So `send` itself must refuse a second code while one is on its way, and a
    // request for an unusable number.
    if (isSending) return;
    if (canSend) run({ msisdn, subscriptionId });
    trackStep('SentVerificationCodeForAddingSubscription');
  };
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={backLabel}
      titleInContent
      testID="addSubscriptionScrollView"
      render={() => (
        <Card testID="addSubscriptionCard" style={styles.card}>
          <CardContent>
            <View style={styles.content}>
              <Title>{knownNumber ? texts.add_subscription_prefilled(knownNumber) : texts.add_subscription}</Title>
              <Body>{texts.add_subscription_howto_description}</Body>
              {knownNumber ? <HowTo /> : <NumberInput value={msisdn} onChange={setMsisdn} onSubmit={send} />}
              <Body emphasize>{texts.add_subscription_info}</Body>
              <Button
                type={ButtonType.Primary}
                fullWidth
                label={texts.add}
                loading={isSending}
                disabled={!canSend}
                onPress={send}
                testID="addSubscriptionButton"
              />
              <ErrorText testID="errorMessage" text={error} />
            </View>
          </CardContent>
        </Card>
      )}
    />
  );
}

/** What is left to do when the number is known. */
function HowTo() {
  // The first item tells the user to enter the number, which is already done here. `NumberInput`
  // uses that same item as its label, so the order of the list matters to both.
  const { add_subscription_howto_list, add_subscription_contact_cs } = useStrings().AddSubscription;
  return (
    <>
      <BulletList bulletStyle={BulletStyle.Number} items={add_subscription_howto_list.slice(1)} />
      <Body>{add_subscription_contact_cs}</Body>
    </>
  );
}

/** Room for a country's prefix: cut after eight digits, a number from abroad would pass for a Norwegian one. */
const longestNumber = 16;

type NumberInputProps = { value: string; onChange: (msisdn: string) => void; onSubmit: () => void };

/**
 * Draws places for eight digits after a fixed +47, but accepts up to `longestNumber` characters,
 * so that a longer number stays whole and is judged by the validity check. The parent owns the
 * value; nothing is kept here.
 */
function NumberInput({ value, onChange, onSubmit }: NumberInputProps) {
  const { add_subscription_howto_list } = useStrings().AddSubscription;
  return (
    <View style={styles.number}>
      <TextWithStyledFont maxFontSizeMultiplier={largestDigits} style={styles.prefix}>
        +47
      </TextWithStyledFont>
      <DottedInput
        {...phoneEntry}
        inputLength={8}
        maxLength={longestNumber}
        value={value}
        extraPaddingIndices={[2, 4]}
        fontSize={28}
        autoFocus
        accessibilityLabel={add_subscription_howto_list[0]}
        onChangeText={onChange}
        onSubmitEditing={onSubmit}
        testID="phoneNumberInput"
      />
    </View>
  );
}

/**
 * Stands below the components that use the styles. That works because they read `styles` only when
 * rendered, after the whole module has run.
 */
const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  card: { paddingVertical: lg, marginTop: isAndroid ? 20 : 0 },
  content: { gap: md },
  number: { flexDirection: 'row', justifyContent: 'center', marginVertical: 20 },
  prefix: { fontSize: 28, marginRight: 15 },
});
