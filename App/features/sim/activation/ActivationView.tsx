import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ComponentPage } from '@/cms/documents';
import { VarededuMood } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { EsimActivationState } from '@/platform/esimMocks';
import type { ActivationErrorReason } from '@/session/state/eSimActivation';
import { ThemeText } from '@/ui/base/themeText';
import { paddingAndMargin } from '@/ui/base/tokens';
import { ActionButtonsSection } from '@/ui/boxes/ActionButtonsSection';
import { Button, ButtonType } from '@/ui/controls/Button';
import { Loader } from '@/ui/controls/Loader';
import { Illustration, type IllustrationType } from '@/ui/icons/Illustration';
import { DownloadEsimAnimation } from '../animations';
import { QuietButton } from '../QuietButton';
import { ActivateEsimProgressIndicator } from './ActivateEsimProgressIndicator';
import { getActivationFailedBodyId } from './activationState';
import { TurnOnWifi } from './TurnOnWifi';

type ActivationViewProps = {
  state: EsimActivationState;
  page: ComponentPage | null;
  /** Why the orders could not be fetched. */
  fetchError: string | null;
  /** Why the download failed. */
  failure: ActivationErrorReason | undefined;
  activate: () => void;
  close: () => void;
};

export function ActivationView({ state, page, fetchError, failure, activate, close }: ActivationViewProps) {
  const { Errors, OnboardingESimActivation } = useStrings();
  const closeButton = { text: OnboardingESimActivation.buttonClose, onPress: close };
  const errorInfo = (headingId: string, bodyId: string) => (
    <ActionButtonsSection
      transparent
      varededuMood={VarededuMood.Worried}
      componentPage={page}
      headingId={headingId}
      bodyId={bodyId}
      secondaryButton={closeButton}
    />
  );

  switch (state) {
    case EsimActivationState.Loading:
      return <Loader />;
    case EsimActivationState.SanityError:
      return (
        <ActionButtonsSection
          transparent
          varededuMood={VarededuMood.Nervous}
          body={Errors.general_error}
          secondaryButton={closeButton}
        />
      );
    case EsimActivationState.EsimError:
      return (
        <ActionButtonsSection
          transparent
          varededuMood={VarededuMood.Nervous}
          body={fetchError}
          outlineButton={closeButton}
        />
      );
    case EsimActivationState.EsimNotSupported:
      return errorInfo('errorNoEsimSupportTitle', 'errorNoEsimSupportBody');
    case EsimActivationState.EsimNotFound:
      return errorInfo('errorTitle', 'errorEsimNotFoundBody');
    case EsimActivationState.EsimLocked:
      return errorInfo('errorTitle', 'errorEsimLockedBody');
    case EsimActivationState.ActivationFailed:
      return errorInfo('errorTitle', getActivationFailedBodyId(failure));
    case EsimActivationState.NoWifi:
      return <TurnOnWifi onCancel={close} />;
    case EsimActivationState.Activating:
      return (
        <ActionButtonsSection
          transparent
          graphic={
            <>
              <DownloadEsimAnimation />
              <ActivateEsimProgressIndicator />
            </>
          }
          componentPage={page}
          headingId="infoActivatingTitle"
          bodyId="infoActivatingBody"
        />
      );
    case EsimActivationState.ActivatingOtherEsim:
      return (
        <ActionButtonsSection
          transparent
          graphic={<DownloadEsimAnimation />}
          componentPage={page}
          headingId="infoAnotherEsimActivatingTitle"
          bodyId="infoAnotherEsimActivatingBody"
        />
      );
    case EsimActivationState.BeforeActivation:
      return <BeforeActivation activate={activate} close={close} />;
    case EsimActivationState.Activated:
      return <Activated close={close} />;
  }
}

function BeforeActivation({ activate, close }: { activate: () => void; close: () => void }) {
  const { ActivateEsimConfirmation: texts, Navigation } = useStrings();
  return (
    <FullPage illustration="ImportantInformation" title={texts.title} text={texts.description}>
      <Button type={ButtonType.Secondary} fullWidth label={texts.startActivation} onPress={activate} />
      <QuietButton label={Navigation.back_button_label} onPress={close} />
    </FullPage>
  );
}

function Activated({ close }: { close: () => void }) {
  const texts = useStrings().EsimActivated;
  return (
    <FullPage illustration="Success" title={texts.title}>
      <Button type={ButtonType.Secondary} fullWidth label={texts.buttonLabel} onPress={close} />
    </FullPage>
  );
}

type FullPageProps = { illustration: IllustrationType; title: string; text?: string; children: ReactNode };

/** The message stands at the top and the buttons at the bottom. */
const FullPage = ({ illustration, title, text, children }: FullPageProps) => (
  <View style={styles.page}>
    <View style={styles.message}>
      <Illustration type={illustration} />
      <ThemeText variant="heading-m" textAlign="center" accessibilityRole="header">
        {title}
      </ThemeText>
      {text ? (
        <ThemeText variant="paragraph-m" textAlign="center">
          {text}
        </ThemeText>
      ) : null}
    </View>
    <View style={styles.buttons}>{children}</View>
  </View>
);

const { md, lg, xxl } = paddingAndMargin;

const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'space-between', gap: xxl, padding: lg, paddingTop: xxl },
  message: { alignItems: 'center', gap: lg },
  buttons: { gap: md },
});
