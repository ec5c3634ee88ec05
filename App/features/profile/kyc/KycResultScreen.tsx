import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { openRoute } from '../../../foundation/navigation';
import { useStrings } from '../../../localization';
import { acceptInQuery } from '../../../session/acceptInQuery';
import { enhancedApi, usePostKycConfirmMutation } from '../../../session/api/generated/kyc';
import { Button, ButtonType } from '../../../ui/Button';
import { Title } from '../../../ui/base/text';
import { paddingAndMargin } from '../../../ui/base/tokens';
import { ContentWrapper } from '../../../ui/ContentWrapper';
import { InfoBoxWithRetryButton } from '../../../ui/InfoBox';
import { Illustration } from '../../../ui/icons/Illustration';
import { Loader } from '../../../ui/Loader';
import { Section, SectionContent } from '../../../ui/sections';
import { useChange } from '../../../ui/useChange';
import type { KycScreenProps } from './screens';
import { trackKycConfirmed, trackKycFailed } from './tracking';

/** Confirms the customer's data, unless saving it has done so already, and tells how that went. */
export function KycResultScreen({ navigation, route }: KycScreenProps<'KycResultScreen'>) {
  const { Commons, Kyc } = useStrings();
  const { hasUpdated } = route.params;
  const { isWaiting, isConfirmed, confirm } = useConfirmation(hasUpdated, route.key);

  const drawBody = () => {
    if (isConfirmed) return <Success />;
    if (isWaiting) return <Loader />;
    return <InfoBoxWithRetryButton strings={{ text: Kyc.updateError, retryButton: Kyc.retry }} onRetry={confirm} />;
  };
  return (
    <ContentWrapper
      onBackButtonPress={() => navigation.popToTop()}
      firstNavbarTitle={Commons.back}
      render={() => (
        <Section fullHeight>
          <SectionContent style={styles.content}>{drawBody()}</SectionContent>
        </Section>
      )}
    />
  );
}

/** The screens that have sent it by themselves: Forward brings them back. */
const begun = new Set<string>();

/** Sent once by itself, and again whenever the customer wishes. */
function useConfirmation(hasUpdated: boolean, screen: string) {
  const { updateError } = useStrings().Kyc;
  const [postConfirmation] = usePostKycConfirmMutation();
  const { step, isSending, run } = useChange(() => postConfirmation().unwrap(), {
    withBankId: true,
    holds: true,
    describeFailure: () => updateError,
    onDone() {
      acceptInQuery(enhancedApi.endpoints.getKyc, undefined, { isRequiredToUpdate: false });
      trackKycConfirmed();
    },
    onFailed: trackKycFailed,
  });
  const [hasTried, setHasTried] = useState(hasUpdated || begun.has(screen));
  const begin = useEffectEvent(() => {
    if (hasTried) return;
    begun.add(screen);
    run().then(() => setHasTried(true));
  });
  useEffect(() => begin(), []);
  return { isWaiting: isSending || !hasTried, isConfirmed: hasUpdated || step === 'done', confirm: run };
}

function Success() {
  const { Commons, Kyc } = useStrings();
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
