import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatPhoneNumber } from '../../../foundation/formatting';
import { logger } from '../../../foundation/logger';
import { useStrings } from '../../../localization';
import { completeOnboarding } from '../../../session/login';
import { useAppDispatch, useAppSelector } from '../../../session/store';
import { Body } from '../../../ui/base/text';
import { paddingAndMargin } from '../../../ui/base/tokens';
import { Card, CardContent } from '../../../ui/cards';
import { Loader } from '../../../ui/Loader';
import { LinkButton } from '../../../ui/links';
import { Button, ButtonType } from '../../../ui/press';
import { ContentWrapper } from '../../../ui/scaffold';
import { DottedInput } from './DottedInput';
import { FlowError } from './FlowError';
import {
  type AddSubscriptionScreens,
  codeLength,
  isStillOpen,
  sendNewCode,
  trackStep,
  useCleanProgress,
  verifyCode,
} from './flow';
import { ResendQuestion } from './ResendQuestion';

type Props = NativeStackScreenProps<AddSubscriptionScreens, 'Subscription.AddVerify'>;

/** Second step: the user shows to hold the phone by typing the code that was sent to it. */
export function AddSubscriptionVerifyScreen({ route, navigation }: Props) {
  const { subscriptionId, onboarding, shouldSendCode, onSuccess } = route.params;
  // A notice may name the subscription without its number.
  const listedNumber = useAppSelector(
    ({ subscriptionList }) => subscriptionList.subscriptions.find(({ id }) => id === subscriptionId)?.msisdn,
  );
  const msisdn = route.params.msisdn || listedNumber || '';
  const phone = { msisdn, subscriptionId };
  const dispatch = useAppDispatch();
  const [code, setCode] = useState('');
  const [isAskingToResend, setIsAskingToResend] = useState(false);
  const isRequesting = useAppSelector(({ subscriptionAdd }) => subscriptionAdd.isRequesting);
  useCleanProgress(onboarding);
  useEffect(() => {
    if (shouldSendCode) sendNewCode(phone);
  }, []);

  const finish = () => {
    if (onboarding) dispatch(completeOnboarding());
    else if (isStillOpen({ route, navigation })) navigation.popToTop();
    try {
      onSuccess?.();
    } catch (error) {
      logger.info(error);
    }
  };
  const verify = async () => {
    if (code.length !== codeLength) return;
    const verifying = verifyCode(phone, code);
    trackStep('ConfirmedVerificationCodeForAddingSubscription');
    if (await verifying) finish();
  };
  const resend = () => {
    sendNewCode(phone);
    setCode('');
    setIsAskingToResend(false);
    trackStep('SentNewVerificationCodeForAddingSubscription');
  };
  return (
    <>
      <ContentWrapper
        navigation={navigation}
        testID="addSubscriptionVerifyScrollView"
        render={() =>
          isRequesting ? (
            <Loader animating />
          ) : (
            <CodeCard
              msisdn={msisdn}
              code={code}
              onChange={setCode}
              onVerify={verify}
              onResend={() => setIsAskingToResend(true)}
            />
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
  code: string;
  onChange: (code: string) => void;
  onVerify: () => void;
  onResend: () => void;
};

function CodeCard({ msisdn, code, onChange, onVerify, onResend }: CodeCardProps) {
  const texts = useStrings().AddSubscriptionVerify;
  const { verifyError, sendNewCodeError } = useAppSelector(({ subscriptionAdd }) => subscriptionAdd);
  const prompt = texts.input_code(formatPhoneNumber(msisdn));
  return (
    <Card style={styles.card}>
      <CardContent>
        <Body style={styles.prompt}>{prompt}</Body>
        <View style={styles.code}>
          <DottedInput
            inputLength={codeLength}
            value={code}
            fontSize={32}
            keyboardType="phone-pad"
            autoFocus
            autoCapitalize="characters"
            autoCorrect={false}
            autoComplete="sms-otp"
            textContentType="oneTimeCode"
            importantForAutofill="yes"
            accessibilityLabel={prompt}
            onChangeText={onChange}
            onSubmitEditing={onVerify}
            testID="verificationInput"
          />
        </View>
        <Button
          type={ButtonType.Primary}
          fullWidth
          label={texts.confirm}
          disabled={code.length !== codeLength}
          onPress={onVerify}
          testID="addSubscriptionVerifyButton"
        />
        <View testID="resend" style={styles.resend}>
          <LinkButton accessibilityRole="button" label={texts.resend_code} onPress={onResend} />
        </View>
        <FlowError text={verifyError ?? sendNewCodeError} />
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
