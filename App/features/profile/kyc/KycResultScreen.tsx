import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { failureText } from '@/foundation/failureText';
import { openRoute } from '@/foundation/navigation';
import { useStrings } from '@/localization';
import { acceptInQuery } from '@/session/accepted/acceptInQuery';
import { enhancedApi, usePostKycConfirmMutation } from '@/session/queries/generated/kyc';
import { Title } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { InfoBoxWithRetryButton } from '@/ui/boxes/InfoBox';
import { toldAs, useChange } from '@/ui/changes/useChange';
import { Button, ButtonType } from '@/ui/controls/Button';
import { Loader } from '@/ui/controls/Loader';
import { useSpoken } from '@/ui/controls/useSpoken';
import { Illustration } from '@/ui/icons/Illustration';
import { Section, SectionContent } from '@/ui/rows/sections';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import type { KycScreenProps } from './screens';
import { trackKycConfirmed, trackKycFailed } from './tracking';

type Props = KycScreenProps<'KycResultScreen'>;

/** Confirms the customer's data, unless saving it has done so already, and tells how that went. */
export function KycResultScreen(props: Props) {
  const { Commons, Kyc } = useStrings();
  const { isWaiting, isConfirmed, error = Kyc.updateError, confirm } = useConfirmation(props);

  const drawBody = () => {
    if (isConfirmed) return <Success />;
    if (isWaiting) return <Loader />;
    return <InfoBoxWithRetryButton isOutcome strings={{ text: error, retryButton: Kyc.retry }} onRetry={confirm} />;
  };
  return (
    <ContentWrapper
      onBackButtonPress={() => props.navigation.popToTop()}
      firstNavbarTitle={Commons.back}
      render={() => (
        <Section fullHeight>
          <SectionContent style={styles.content}>{drawBody()}</SectionContent>
        </Section>
      )}
    />
  );
}

/**
 * Sends the confirmation when the screen first opens, and again when the customer retries. The outcome is kept in the
 * screen's parameters: a browser that comes back to it shows that, and sends nothing.
 */
function useConfirmation({ navigation, route }: Props) {
  const { hasUpdated: isConfirmed, hasTried = isConfirmed, error } = route.params;
  const { updateError } = useStrings().Kyc;
  const [postConfirmation] = usePostKycConfirmMutation();
  const { isSending, run } = useChange(() => toldAs(updateError, postConfirmation().unwrap()), {
    withBankId: true,
    holds: true,
    onDone() {
      navigation.setParams({ hasUpdated: true });
      acceptInQuery(enhancedApi.endpoints.getKyc, undefined, { isRequiredToUpdate: false });
      trackKycConfirmed();
    },
    onFailed(failure) {
      navigation.setParams({ error: failureText(failure) });
      trackKycFailed();
    },
  });
  const begin = useEffectEvent(() => {
    if (!hasTried) run().then(() => navigation.setParams({ hasTried: true }));
  });
  useEffect(() => begin(), []);
  return { isWaiting: isSending || !hasTried, isConfirmed, error, confirm: run };
}

function Success() {
  const { Commons, Kyc } = useStrings();
  useSpoken(Kyc.success);
  return (
    <>
      <Illustration type="Success" size={160} />
      <Title style={styles.title}>{Kyc.success}</Title>
      <View style={styles.button}>
        <Button type={ButtonType.Outline} fullWidth label={Commons.close} onPress={() => openRoute('Feed')} />
      </View>
    </>
  );
}

const { lg } = paddingAndMargin;

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: lg, paddingVertical: lg },
  title: { textAlign: 'center' },
  button: { alignSelf: 'stretch' },
});
