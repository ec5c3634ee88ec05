import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { openRoute } from '../../../foundation/navigation';
import { useStrings } from '../../../localization';
import { usePostKycConfirmMutation } from '../../../session/api/generated/kyc';
import { Title } from '../../../ui/base/text';
import { paddingAndMargin } from '../../../ui/base/tokens';
import { Illustration } from '../../../ui/icons/Illustration';
import { InfoBoxWithRetryButton } from '../../../ui/infoBox';
import { Loader } from '../../../ui/Loader';
import { Button, ButtonType } from '../../../ui/press';
import { ContentWrapper } from '../../../ui/scaffold';
import { Section, SectionContent } from '../../../ui/sections';
import type { KycScreenProps } from './screens';
import { trackKycConfirmed, trackKycFailed } from './tracking';

/** Confirms the customer's data, unless saving it has done so already, and tells how that went. */
export function KycResultScreen({ navigation, route }: KycScreenProps<'KycResultScreen'>) {
  const { Commons, Kyc } = useStrings();
  const { hasUpdated } = route.params;
  const [postConfirmation, { isSuccess, isError }] = usePostKycConfirmMutation();
  const confirm = async () => {
    const { error } = await postConfirmation();
    if (error) trackKycFailed();
    else trackKycConfirmed();
  };
  useEffect(() => {
    if (!hasUpdated) confirm();
  }, []);

  const drawBody = () => {
    if (hasUpdated || isSuccess) return <Success />;
    if (!isError) return <Loader animating />;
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
