import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { failureText } from '@/foundation/failureText';
import { getMappedLanguage, useStrings } from '@/localization';
import { PrivatePage } from '@/platform/privatePage';
import { api } from '@/session/requests/endpoints';
import { usePromise } from '@/session/requests/requestHooks';
import { useColors, useDarkMode } from '@/ui/base/appearance';
import { LoaderView } from '@/ui/boxes/cards';
import { SectionErrorWithInfoBox } from '@/ui/boxes/InfoBox';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import { buildOtacSignInUrl, type OtacTargetUrl } from './signInAddress';

type AccountPageProps = { page: OtacTargetUrl; title: string; navigation: { goBack: () => void } };

/** Shows a page of the operator's web site with the person signed in. */
export function AccountPage({ page, title, navigation }: AccountPageProps) {
  const { Errors, Navigation } = useStrings();
  const { background } = useColors();
  const darkMode = useDarkMode();
  const [failure, setFailure] = useState<string>();
  // The code in the address signs the person in, so nothing but this screen holds it. As it works only once, the
  // address stays even if dark mode is turned on.
  const {
    state: address,
    error,
    busy,
    refresh,
  } = usePromise(async () => {
    const { otac } = await api.getOneTimeAccessCode().GET();
    if (!otac) throw new Error('The answer holds no code');
    return buildOtacSignInUrl(page, otac, darkMode, getMappedLanguage() === 'en-US');
  });
  const retry = () => {
    setFailure(undefined);
    return refresh();
  };

  const drawPage = () => {
    if (busy) return <LoaderView />;
    if (failure || !address) return <SectionErrorWithInfoBox error={failure ?? failureText(error)} onRetry={retry} />;
    return (
      <View style={styles.page}>
        <PrivatePage
          address={address}
          title={title}
          backgroundColor={background}
          onLoadFailed={() => setFailure(Errors.general_error)}
          onRefused={() => setFailure(Errors.server_error)}
        />
      </View>
    );
  };
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={Navigation.back_button_label}
      useRegularView
      render={drawPage}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
