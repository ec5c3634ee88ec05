import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { openRoute } from '@/foundation/navigation';
import { NativeEsimWrapper } from '@/platform/esim';
import type { ITokens } from '@/platform/localStorage';
import { ApiTokens } from '@/session/login/tokens';
import { useColors } from '@/ui/base/appearance';
import { isAndroid, palette } from '@/ui/base/tokens';
import { Button, ButtonType } from '@/ui/controls/Button';
import { AlertDialog } from '../AlertDialog';
import { toggleScreenNameToastEnabled } from '../ScreenNameDevToast';
import { EsimMockMenu } from './EsimMockMenu';
import { areAnswersFailing, toggleFailingAnswers } from './failingAnswers';
import { ConfigPane, type EsimAnswers, StoragePane, SystemPane, TokensPane } from './panes';
import { TestMessages } from './TestMessages';
import { addNewNotification, deleteNewNotification, resetShopCampaign, runFamilyWizard, runOnboarding } from './tests';
import { deleteToken, expireToken, makeAllTokenDataInvalid, makeAllTokenInvalid, makeTokenInvalid } from './tokenTools';

type DevMenuProps = {
  navigation: { goBack: () => void };
  route: { params?: { showEsimMockMenu?: boolean } };
};
type ViewName = 'list' | 'catalogue' | 'esimMocks';

export function DevMenuScreen({ navigation, route }: DevMenuProps) {
  const [view, setView] = useState<ViewName>(route.params?.showEsimMockMenu ? 'esimMocks' : 'list');
  const { top, bottom } = useSafeAreaInsets();
  const { fill } = useColors();
  const close = () => navigation.goBack();
  const showList = () => setView('list');
  return (
    <View style={[styles.fill, { paddingTop: top, paddingBottom: bottom, backgroundColor: fill }]}>
      {view === 'list' && <MainList close={close} open={setView} />}
      {view === 'catalogue' && <Catalogue close={showList} />}
      {view === 'esimMocks' && <EsimMockMenu close={showList} closeDevMenu={close} />}
    </View>
  );
}

/** Room for a catalogue of components that a build may bring; this one brings none. */
const Catalogue = ({ close }: { close: () => void }) => (
  <>
    <View style={styles.fill} />
    <View style={styles.catalogueRow}>
      <Button type={ButtonType.Secondary} label="Close Storybook 📕" onPress={close} />
    </View>
  </>
);

function CausesRenderError(): never {
  throw new Error('A test of the error page');
}

const throwError = () => {
  throw new Error('Check line');
};

function MainList({ close, open }: { close: () => void; open: (view: ViewName) => void }) {
  const [{ tokens, readAt }, setTokens] = useState<{ tokens?: ITokens; readAt: number }>({ readAt: 0 });
  const [areFailing, setAreFailing] = useState(areAnswersFailing);
  const [hasRenderError, setHasRenderError] = useState(false);
  const [hasReset, setHasReset] = useState(false);
  const [esim, setEsim] = useState<EsimAnswers>({ support: 'Not checked', hardware: 'Not checked' });

  /** Nothing changes when nobody is logged in. */
  const show = (work: () => Promise<ITokens>) =>
    work().then(
      (record) => setTokens({ tokens: record, readAt: Date.now() }),
      () => {},
    );
  useEffect(() => {
    show(ApiTokens.get);
  }, []);

  const checkEsim = async () =>
    setEsim({
      support: String(NativeEsimWrapper.supportEsim()),
      hardware: String(await NativeEsimWrapper.hasEsimCapability()),
    });
  const toggleFailing = () => {
    toggleFailingAnswers();
    setAreFailing(areAnswersFailing());
  };
  const thenClose = (run: () => unknown) => () => {
    close();
    run();
  };
  const button = (label: string, onPress: () => unknown) => (
    <Button type={ButtonType.Primary} fullWidth label={label} onPress={onPress} />
  );

  return (
    <ScrollView contentContainerStyle={styles.list}>
      <StoragePane />
      <TokensPane tokens={tokens} now={readAt} />
      <ConfigPane />
      <SystemPane esim={esim} />
      {button('Open Storybook 📖', () => open('catalogue'))}
      {button('Open eSIM mocking menu 💽', () => open('esimMocks'))}
      {button('Check if device support eSIM', checkEsim)}
      <Button
        type={ButtonType.Secondary}
        fullWidth
        label="Toggle 500 errors"
        onPress={toggleFailing}
        style={{ backgroundColor: areFailing ? palette.yellow40 : palette.grey0 }}
        textStyle={{ color: areFailing ? palette.grey0 : palette.grey100 }}
      />
      {button('Throw error', throwError)}
      {button('Trigger render error', () => setHasRenderError(true))}
      {hasRenderError && <CausesRenderError />}
      {button('Make token invalid', () => show(makeTokenInvalid))}
      {button('Make all token data invalid', () => show(makeAllTokenInvalid))}
      {button('Make refresh and acesss invalid and set expire to 1', () => show(makeAllTokenDataInvalid))}
      {button('Expire token', () => show(expireToken))}
      {button('Delete token', () => show(deleteToken))}
      {button('Add test notification', addNewNotification)}
      {button('Delete test notification', deleteNewNotification)}
      {button('Run onboarding wizard', thenClose(runOnboarding))}
      {button('Run family wizard', thenClose(runFamilyWizard))}
      {isAndroid && button('Test TextInput underline color', () => openRoute('AndroidTextInputTestScreen'))}
      {button('Reset shop campaign animation', () => resetShopCampaign().then(() => setHasReset(true)))}
      {button('Show screenName', () => toggleScreenNameToastEnabled(true))}
      {button('Hide screenName', () => toggleScreenNameToastEnabled(false))}
      <TestMessages close={close} />
      {button('Close menu', close)}
      <AlertDialog
        isVisible={hasReset}
        title=""
        message="Flag has been reset. Now, you must kill and restart the app for animation to start."
        neutralButton="OK"
        onNeutralButtonTap={() => setHasReset(false)}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  list: { padding: 16, gap: 12 },
  catalogueRow: { flexDirection: 'row', justifyContent: 'flex-end', padding: 16 },
});
