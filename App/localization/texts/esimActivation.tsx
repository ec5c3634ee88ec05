import { ThemeText } from '@/ui/base/themeText';
import { isIos, palette } from '@/ui/base/tokens';
import { both, same } from '../both';

const wifiNotice = (condition: string, purpose: string) => (
  <ThemeText variant="paragraph-m-bold" style={{ color: palette.grey05, flexShrink: 1 }}>
    {condition}{' '}
    <ThemeText variant="paragraph-m" style={{ color: palette.grey05 }}>
      {purpose}
    </ThemeText>
  </ThemeText>
);

export const OnboardingESimActivation = {
  faileActivation: both(
    'Something went wrong. We could not activate the eSIM.',
    'Noe gikk galt. Vi klarte ikke å aktivere eSIM',
  ),
  activationInfo: {
    buttonActivate: both('Activate eSIM', 'Aktiver eSIM'),
    buttonCancel: both('Cancel', 'Avbryt'),
  },
  errorMessages: {
    noEsimSupport: {
      heading: both(
        'Your phone does not support in-app eSIM activation',
        'Mobilen din støtter ikke eSIM-aktivering via tavik-appen',
      ),
      message: both(
        'Check that you are connected to Wi-Fi and retry. If you still get this error message, please contact customer service.',
        'Sjekk at du er tilkoblet wifi og prøv på nytt. Om du fremdeles får denne feilmeldingen, kontakt kundeservice.',
      ),
    },
    noWifi: {
      heading: both('Oops! Looks like you are not connected to Wi-Fi', 'Oisann! Du har glemt å koble til Wi-Fi'),
      message: both(
        'Please make sure you are connected to Wi-Fi to continue with the activation process.',
        'Sørg for at du er koblet til Wi-Fi for å fortsette med aktiveringsprosessen.',
      ),
    },
  },
  infoMessages: {
    activationSuccess: {
      title: both('Success', 'Suksess!'),
      message: both(
        'Your new tavik eSIM has been activated. If you have multiple SIMs installed, you can change which one to use in the phone settings.',
        'Ditt nye tavik-eSIM har blitt aktivert. Husk at om du har flere SIM-kort installert, kan du endre på hvilket som skal brukes via systeminnstillinger',
      ),
    },
    downloading: {
      title: both('eSIM activation has started', 'eSIM-aktivering er i gang'),
      message: both(
        'Your new tavik eSIM is downloading. This may take some time. Please remain on this page until the process is complete.',
        'Ditt nye tavik-eSIM lastes nå ned, dette kan ta litt tid. Vennligst vent til prosessen er ferdig',
      ),
    },
  },
  card: {
    continueToActivation: both('Continue with activation', 'Fortsett til aktivering'),
  },
  qrCode: {
    buttonGotoFaq: both('Go to eSIM FAQ', 'Gå til eSIM-FAQ'),
    buttonShare: both('Share QR code', 'Del QR-koden'),
  },
  buttonClose: both('Close', 'Lukk'),
  buttonSupport: both('Contact support', 'Gå til support'),
  activateProgressBarInfo: both('Expected time: 1-5 minutes', 'Estimert tid: 1-5 minutter'),
};

export const RemoveSimCard = {
  title: both('Remove the old SIM card', 'Fjern det gamle SIM-kortet'),
  description: both(
    () => (
      <ThemeText variant="paragraph-m">
        This will make it <ThemeText variant="paragraph-m-bold">much easier</ThemeText> to install eSIM as you won’t
        have to change advanced SIM settings on your phone.
      </ThemeText>
    ),
    () => (
      <ThemeText variant="paragraph-m">
        Dette gjør det <ThemeText variant="paragraph-m-bold">mye enklere</ThemeText> å installere eSIM – du slipper å
        endre avanserte SIM-innstillinger på mobilen.
      </ThemeText>
    ),
  ),
  tip: both('Pro tip!', 'Tips!'),
  tipDescription: both(
    'Use a paperclip, staple, sewing needle, or an earring to remove the SIM card.',
    'Bruk en binders, stift, synål eller en øredobb til å ta ut SIM-kortet.',
  ),
  haveRemovedSim: both('I have removed the SIM card', 'Ja, jeg har fjernet SIM-kortet'),
  continue: both('Continue', 'Fortsett'),
  continueWithoutRemoving: both('Continue without removing', 'Fortsett uten å fjerne'),
};

export const SkipRemoveSimCard = {
  title: both('Are you sure?', 'Er du sikker?'),
  description: both(
    () => (
      <ThemeText variant="paragraph-m">
        If you <ThemeText variant="paragraph-m-bold">don’t</ThemeText>{' '}
        {isIos
          ? 'remove the SIM card, you will have to configure what the old and the new SIM should be used for, which can be tricky.'
          : 'remove the SIM card, you’ll need to deactivate it yourself in the phone’s settings after activating your new eSIM.'}
      </ThemeText>
    ),
    () => (
      <ThemeText variant="paragraph-m">
        Hvis du <ThemeText variant="paragraph-m-bold">ikke</ThemeText>{' '}
        {isIos
          ? 'fjerner SIM-kortet blir du nødt til å konfigurere hva det gamle og det nye SIM-kortet skal brukes til, og det er ikke så lett.'
          : 'fjerner SIM-kortet må du deaktivere det selv i telefonens innstillinger etter at du har aktivert ditt nye eSIM.'}
      </ThemeText>
    ),
  ),
  notNeccessaryIfSimIsRemoved: both(
    'This is not necessary if you remove your SIM card.',
    'Dette slipper du hvis du tar ut SIM-kortet.',
  ),
  continueWithoutRemoving: both('Continue without removing', 'Fortsett uten å fjerne'),
};

export const ActivateEsimConfirmation = {
  title: both(
    'You must stay in the tavik app while activating the eSIM.',
    'Du må forbli i tavik-appen mens du aktiverer eSIM.',
  ),
  description: both(
    'The activation takes a few minutes. If you have to do something on your phone, do it before pressing the start button.',
    'Aktiveringen tar et par minutter. Om du må gjøre noe på mobilen, så gjør det før du klikker på start-knappen.',
  ),
  startActivation: both('Start eSIM activation', 'Start aktivering av eSIM'),
};

export const EsimActivated = {
  title: both('Your eSIM is activated', 'Ditt eSIM er aktivert'),
  buttonLabel: both('Close', 'Lukk'),
};

export const EsimPendingCard = {
  title: both('Your eSIM is soon ready', 'Ditt eSIM er snart klart!'),
  description: both(
    () => (
      <ThemeText variant="paragraph-m" textAlign="center">
        {'You can activate it from here in\n'}
        <ThemeText variant="paragraph-m-bold">2–4 minutes.</ThemeText>
      </ThemeText>
    ),
    () => (
      <ThemeText variant="paragraph-m" textAlign="center">
        {'Du kan aktivere det herfra om\n'}
        <ThemeText variant="paragraph-m-bold">2–4 minutter.</ThemeText>
      </ThemeText>
    ),
  ),
  mustBeConnectedToWifi: both(
    () => wifiNotice('The phone must be connected to Wi-Fi', 'to activate the eSIM.'),
    () => wifiNotice('Mobilen må være tilkoblet wifi', 'for å aktivere eSIM.'),
  ),
};

export const EsimActivationCard = {
  readySoonTitle: both('Ready soon', 'Snart klart'),
  readySoonDescription: both('You can activate it here in', 'Du kan aktivere det herfra om'),
  activateInSetTime: both('2–4 minutes.', '2–4 minutter.'),
  readyForActivation: both('Ready for activation', 'Klart for aktivering'),
  eSimReadyForActivation: both('Your eSIM is ready for activation!', 'eSIM er klart for aktivering!'),
  activation: both('eSIM activation', 'eSIM-aktivering'),
  mainSim: both('Main eSIM', 'Hoved-eSIM'),
  sorbelSim: both('Twin eSIM', 'Tvilling-eSIM'),
  dataSim: both('Data eSIM', 'Data-eSIM'),
  mustBeConnectedToWifi: both(
    () => wifiNotice('The device must be connected to Wi-Fi', 'to activate the eSIM.'),
    () => wifiNotice('Enheten må være tilkoblet wifi', 'for å aktivere eSIM.'),
  ),
  activate: both('Activate eSIM', 'Aktiver eSIM'),
};

export const EsimActivatedCard = {
  title: both('Does the eSIM work?', 'Fungerer eSIM-et?'),
  description: both(
    'Try calling someone and see if you can reach them. Return to the tavik app when you are done.',
    'Prøv å ringe noen og se om du når frem. Kom tilbake til tavik-appen når du er ferdig.',
  ),
  didItWork: both('Did it work?', 'Fungerte det?'),
  callingWorks: both('Yes, calling worked', 'Ja, det fungerte å ringe'),
  callingDoesNotWork: both('No, calling did not work', 'Nei, det fungerte ikke å ringe'),
  hurray: both('Hurray!', 'Hurra!'),
  eSimIsReadyForUse: both('Your eSIM is active and ready to use.', 'Ditt eSIM er aktivt og klart til bruk.'),
};

export const ActivateNewSimChooseTypeScreen = {
  title: both('Activate SIM', 'Aktiver nytt SIM'),
  whatSimToActivate: both('What type of SIM are you going to activate?', 'Hva slags SIM skal du aktivere?'),
  eSim: same('eSIM'),
  pSim: both('Physical SIM card', 'Fysisk SIM-kort'),
};
