import { ThemeText } from '@/ui/base/themeText';
import { isIos } from '@/ui/base/tokens';
import { both } from '../both';

export const EsimUsageLocationScreen = {
  activateEsim: both('Activate eSIM', 'Aktiver eSIM'),
  activateSorbelEsim: both('Activate Twin eSIM', 'Aktiver tvilling-eSIM'),
  description: both('Where will you use the eSIM?', 'Hvor skal du bruke eSIM-et?'),
  sorbelInfo: both(
    'With Twin SIM you can call and use data from your main subscription. It is usually used in an extra phone or smart watch.',
    'Tvilling-SIM bruker tale og data fra ditt hovedabonnement. De brukes blant annet i telefoner og smartklokker.',
  ),
  currentPhone: both('On the phone in your hand', 'På mobilen du holder i hånden'),
  otherPhone: both('On another phone', 'På en annen mobil'),
  otherDevice: both('Other device', 'På en annen enhet'),
  otherDeviceDescription: both('Smart watch or other', 'Smartklokke eller annet'),
};

export const ActivateEsimQrCodeScreen = {
  titleThisPhone: both('Activate eSIM on the phone in your hand', 'Aktiver eSIM på mobilen du holder i hånden'),
  titleMainSim: both('Activate eSIM on another phone', 'Aktiver eSIM på en annen mobil'),
  titleSorbelSim: both('Activate Twin SIM on another device', 'Aktiver tvilling-eSIM på en annen enhet'),
  titleDataSim: both('Activate Data eSIM', 'Aktiver data-eSIM'),
  useQrCodeToActivateTitle: both('Scan the QR code to activate the eSIM', 'Bruk QR-koden til å aktivere eSIM'),
  useQrCodeToActivateDescription: both(
    'Follow the eSIM activation instructions for your device. You can also find the QR code on Red Edav.',
    'Følg instruksjonene for din enhet for hvordan man aktiverer eSIM. Du finner også QR-koden på Red Edav.',
  ),
  dataSimInfo: both(
    'With Data SIM you can use data from your main subscription. It is usually used in tablets, alarms and smart home services. ',
    'Data-SIM bruker data fra ditt hovedabonnement. Typisk brukt i nettbrett, bil-wifi, alarm, smarthjemstjenester og liknende.',
  ),
  bulletListTitle: both('Instructions', 'Slik går du frem'),
  bulletList: both(
    [
      'Pick up the phone you are going to activate the eSIM on',
      'Remove the SIM card',
      'Connect to Wi-Fi',
      'Open the Camera app',
      'Scan the QR code below',
      'Tap the link that appears after you scan the code',
    ],
    [
      'Finn frem mobilen du skal aktivere eSIM på.',
      'Ta ut SIM-kortet',
      'Koble til wifi',
      'Åpne kamera-appen',
      'Scann QR-koden under',
      'Trykk på lenken som kommer opp når du har scannet koden',
    ],
  ),
  installList: both(
    ['Remove the SIM card', 'Connect to Wi-Fi', 'Tap the button below, and follow the instructions on your phone'],
    ['Ta ut SIM-kortet', 'Koble til wifi', 'Trykk på knappen under, og følg instruksjonene på mobilen'],
  ),
  installButton: both('Install on this phone', 'Installer på denne mobilen'),
  scanInstead: both(
    'Nothing happens? Some phones can only scan a QR code. Open it on another screen, and scan it with this phone.',
    'Skjer det ingenting? Noen mobiler kan bare scanne en QR-kode. Åpne den på en annen skjerm, og scann den med denne mobilen.',
  ),
  phoneNotAvailable: both('Is the phone somewhere else?', 'Har du ikke mobilen tilgjengelig?'),
  shareQrCode: both(
    'Share the QR code with the person who will be using the eSIM.',
    'Del QR-koden med den som skal bruke eSIM-et.',
  ),
  shareQrCodeButton: both('Share QR code image', 'Del bilde av QR-koden'),
  openQrCodeOnOtherDevice: both(
    'Ask them to open the image on a computer or a friend’s phone so they can scan the QR code.',
    'Be dem åpne bildet på en PC eller en venn sin telefon, slik at de kan scanne QR-koden.',
  ),
  remindOfWifiConnection: both(
    'Remind them that the phone must be connected to Wi-Fi when installing the eSIM.',
    'Minn dem på at mobilen må være tilkoblet wifi når eSIM-et skal installeres.',
  ),
};

export const SimTypeSelectionScreen = {
  title: both('Do you already have a SIM in your phone?', 'Har du SIM i mobilen fra før?'),
  physicalSim: both('I have a physical SIM card', 'Jeg har fysisk SIM-kort'),
  esim: both('I have eSIM', 'Jeg har eSIM'),
  noSim: both('I don’t have a SIM in my phone', 'Jeg har ikke SIM i mobilen'),
  howDoIKnow: both('How do I know what kind of SIM I have?', 'Hvordan vet jeg hva slags SIM jeg har?'),
  bothPhysicalAndEsimQuestion: both('Do you have both a physical SIM and eSIM?', 'Har du både fysisk SIM og eSIM?'),
  bothPhysicalAndEsimAnswer: both('Choose “I have eSIM” from the menu above.', 'Velg “jeg har eSIM” i menyen over.'),
  howDoIKnowBullets: both(
    isIos
      ? [
          'Go to the Settings app',
          'Go to General',
          'Go to About',
          'Scroll down and check what kind of SIM you have (as seen in the image below)',
        ]
      : [
          'Go to the Settings app',
          'Search for SIM and go to the SIM page (on Samsung, this page is called SIM Manager)',
          'Scroll down and check what kind of SIM you have',
        ],
    isIos
      ? [
          'Gå til Innstillinger-appen',
          'Gå til Generelt',
          'Gå til Om',
          'Bla ned og sjekk hva slags SIM du har (se bildet under).',
        ]
      : [
          'Gå til Innstillinger-appen',
          'Søk på SIM og gå til SIM-siden (på Samsung heter den SIM-kortadministrator)',
          'Bla ned og sjekk hva slags SIM du har.',
        ],
  ),
};

export const ChooseCorrectSimInSettingsScreen = {
  title: both('Select the correct SIM during activation', 'Velg riktig SIM under aktiveringen'),
  listInfo: both(
    () => (
      <ThemeText variant="paragraph-m-bold">
        Select the second option in the list{' '}
        <ThemeText variant="paragraph-m">when presented with options like in the images below.</ThemeText>
      </ThemeText>
    ),
    () => (
      <ThemeText variant="paragraph-m-bold">
        Velg nummer 2 i listen <ThemeText variant="paragraph-m">når du får valg som i bildene under.</ThemeText>
      </ThemeText>
    ),
  ),
  thisIsYourNewSim: both(
    'This is your new eSIM. It may be labeled as “travel”, “secondary”, “personal”, or something similar.',
    'Dette er ditt nye eSIM, og kan ha navn som “reise”, “sekundær”, “privat” eller liknende.',
  ),
  buttonLabel: both('OK, continue', 'OK, fortsett'),
};

export const RecentlyActivatedEsimWarningScreen = {
  title: both('You have recently activated a new eSIM', 'Du har nettopp aktivert et nytt eSIM'),
  titleSorbelSim: both('You have recently activated a new Twin eSIM', 'Du har nettopp aktivert et nytt tvilling-eSIM'),
  titleDataSim: both('You have recently activated a new Data eSIM', 'Du har nettopp aktivert et nytt data-eSIM'),
  description: both(
    'We see that you recently activated an eSIM. If your new eSIM is not working, it is likely due to incorrect settings on your phone.',
    'Vi ser at du har aktivert et eSIM for kort tid siden. Fungerer ikke ditt nye eSIM er det sannsynligvis feil innstillinger på telefonen din.',
  ),
  descriptionSecondarySim: both(
    'We see that you recently activated an eSIM. If your new eSIM is not working, it is likely due to incorrect settings on your device.',
    'Vi ser at du har aktivert et eSIM for kort tid siden. Fungerer ikke ditt nye eSIM er det sannsynligvis på grunn av feil innstillinger på enheten din.',
  ),
  goToSupport: both('View guide', 'Gå til veiledning'),
  contactSupport: both('Contact customer service', 'Kontakt kundeservice'),
  continueOrder: both('Continue with the order', 'Fortsett bestilling'),
};

export const ReplacementEsimCheckPhoneSupport = {
  title: both('eSIM check!', 'eSIM-sjekk!'),
  body: both(
    'It’s important that you check whether the device you are going to activate the eSIM on supports eSIM.',
    'Det er viktig at du sjekker om mobilen du skal bestille og aktivere eSIM på støtter eSIM.',
  ),
  buttonCheckPhones: both('Check the list here', 'Sjekk listen her'),
  checkboxPromise: both('I confirm that the device supports eSIM.', 'Jeg bekrefter at mobilen støtter eSIM.'),
  buttonNext: both('Continue', 'Gå videre'),
};

export const ReplacementEsimConfirm = {
  buttonOrder: both('Order eSIM', 'Bestill eSIM'),
  buttonOrderWithBankID: both('Confirm with BankID', 'Bekreft med BankID'),
  buttonNext: both('Continue', 'Fortsett'),
};

// No screen uses the ones below.

export const SelectEsim = {
  title: both('Select eSIM', 'Velg eSIM'),
  description: both(
    'You have multiple eSIM orders. Select which one you wish to activate.',
    'Du har flere eSIM-bestillinger. Velg hvilken du ønsker å aktivere',
  ),
  simType: {
    mainSim: both('Normal eSIM', 'Vanlig eSIM'),
    sorbelSim: both('Twin eSIM', 'Tvilling-eSIM'),
    dataSim: both('Extra Data eSIM', 'Ekstra data-eSIM'),
    unknown: both('Unknown', 'Ukjent'),
  },
};
