import { dataApn, mmsApn, mmsCenter, mmsProxy } from '../accessPoints';
import { androidGuide } from '../androidGuide';
import { both, same } from '../both';

const resetAdvice = both(
  'We recommend that you delete the old data and MMS settings before you enter the new ones. \n\nGo to **Settings** → **Mobile Data** → **Mobile Data Network**, scroll all the way down and tap **Reset Settings**. \n',
  'Vi anbefaler at du sletter de gamle data- og MMS-innstillingene før du legger inn de nye. \n\nGå til **Innstillinger** - **Mobilnett** - **Mobildatanettverk**, bla helt ned og trykk på **Nullstill innstillinger**. \n',
);

const mmsAdvice = both(
  '\nKeep the remaining fields blank. \n\nIf you have problems, choose Reset Settings and enter the data again. Restart your iPhone after changing the MMS settings, as turning flight mode on and off does not work for everyone. \n\nIf MMS does not work after a stay abroad or on a new phone, enter the MMS settings again. **This also applies after updating to the latest version of iOS.**',
  '\nLa de andre feltene stå tomme. \n\nHvis du har problemer, velger du Nullstill innstillinger og legger inn dataene på nytt. Start iPhone på nytt når du har endret MMS-innstillingene, for det er ikke nok for alle å slå flymodus av og på. \n\nHvis MMS ikke fungerer etter et utenlandsopphold eller på ny telefon, må du legge inn MMS-innstillingene på nytt. **Dette gjelder også når du har oppdatert til nyeste iOS.**',
);

export const Faq = {
  cardTitle: both('Frequently asked questions', 'Ofte stilte spørsmål'),
  cardRetryButton: both('Retry', 'Prøv på nytt'),
  questionsError: both('Could not load questions.', 'Kunne ikke laste inn spørsmål.'),
  questionsNotFound: both('The FAQ was not found.', 'Kunne ikke finne FAQ-en.'),
  questionsRetryButton: both('Retry', 'Prøv på nytt'),
  customerSpecifierPrivate: both('Private', 'Privat'),
  customerSpecifierBusiness: both('Business', 'Bedrift'),
  data_mms_settings: {
    cardButton: both('Data and MMS settings', 'Data- og MMS-innstillinger'),
    guidances: {
      android: androidGuide,
      iphone: {
        newIphone: {
          data_mms: {
            title: both(
              '# How to set up Data and MMS on your iPhone \n',
              '# Slik setter du opp data- og MMS-innstillinger på iPhone \n',
            ),
            subtitle: resetAdvice,
          },
          volte_setup: {
            title: both('\n ## How to activate 4G Voice', '\n ## Slik aktiverer du 4G-Tale'),
          },
          mobile_data: {
            title: both('\n ## How to set up Mobile Data', '\n ## Slik setter du opp mobildata'),
            steps: {
              1: both(
                '\n 1. Enter **Settings** and choose **Mobile Data** \n',
                '\n 1. Gå til **Innstillinger** og velg **Mobilnett** \n',
              ),
              2: both('2. Enter **Mobile Data Network** \n', '2. Velg **Mobildatanettverk** \n'),
              3: both('3. Under **Mobile Data**, enter these parameters: \n', '3. I Mobildata-fanen, fyll inn: \n'),
              4: same(`4. APN: ${dataApn} \n`),
              5: both('5. Under **LTE Setup**, enter the following: \n', '5. Gå ned til LTE-fanen og fyll inn: \n'),
              6: same(`6. APN: ${dataApn} \n`),
              7: both(
                '7. Restart your phone to ensure your new settings take effect',
                '7. Slå av og på telefonen for å implementere endringene',
              ),
            },
          },
          shared_internet: {
            title: both('\n ## How to activate personal hotspot', '\n ## Slik setter du opp delt internett'),
            steps: {
              1: both(
                '\n 1. Enter **Settings** and choose **Mobile Data** \n',
                '\n 1. Gå til **Innstillinger** og velg **Mobilnett** \n',
              ),
              2: both('2. Enter **Mobile Data Network** \n', '2. Velg **Mobildatanettverk** \n'),
              3: both(
                '3. Scroll all the way down and under **Personal Hotspot**, enter:\n',
                '3. Gå ned til delt internett-fanen og fyll inn:\n',
              ),
              4: same(`4. APN: ${dataApn} \n`),
              5: both(
                '5. Restart your phone to ensure your new settings take effect ',
                '5. Slå av og på telefonen for å implementere endringene',
              ),
            },
          },
          mms: {
            title: both('\n ## How to enable MMS messaging', '\n ## Slik setter du opp MMS'),
            steps: {
              1: both(
                '\n 1. Enter **Settings** and choose **Mobile Data** \n',
                '\n 1. Gå til **Innstillinger** og velg **Mobilnett** \n',
              ),
              2: both('2. Enter **Mobile Data Network** \n', '2. Velg **Mobildatanettverk** \n'),
              3: both(
                '3. Enter **Mobile Data Network** and under **MMS**, enter these parameters: \n',
                '3. Scroll ned til MMS-fanen og fyll inn i feltene: \n',
              ),
              4: same(`4. APN: ${mmsApn} \n`),
              5: same(`5. MMSC: ${mmsCenter} \n`),
              6: same(`6. MMS-proxy: ${mmsProxy} \n`),
              7: both(
                '7. Restart your phone to ensure your new settings take effect',
                '7. Slå av og på telefonen for å implementere endringene',
              ),
            },
            additional_info: mmsAdvice,
          },
          abroad: {
            title: both('\n ## Abroad \n', '\n ## I utlandet \n'),
            info: both(
              'To use data service abroad, "Data Roaming" must be activated.',
              'I utlandet må «Dataroaming» aktiveres hvis du ønsker å bruke mobildata.',
            ),
          },
        },
        oldIphone: {
          upgrade_ios: {
            title: both('## How to keep your iPhone current \n', '## Slik holder du iOS oppdatert \n'),
            steps: {
              1: both(
                '1. Enter **Settings** and choose **General** \n',
                '1. Gå til **Innstillinger** og velg **Generelt** \n',
              ),
              2: both(
                '2. Choose **Software Update** and wait for the phone to check for updates \n',
                '2. Velg **Oppdatering** og la telefonen søke etter oppdateringer \n',
              ),
              3: both(
                '3. Verify that the "Automatic Updates" is turned On \n',
                '3. Sjekk at «Oppdater automatisk» er slått på \n',
              ),
            },
          },
          data_mms: {
            title: both(
              '\n ## How to set up Data and MMS on your iPhone \n',
              '\n ## Slik setter du opp data- og MMS-innstillinger på iPhone \n',
            ),
            subtitle: resetAdvice,
            steps: {
              1: both('1. Enter **Settings** \n', '1. Gå til **Innstillinger** \n'),
              2: both('2. Choose **Mobile Data** \n', '2. Velg **Mobilnett** \n'),
              3: both('3. Choose **Mobile Data Options** \n', '3. Velg **Mobildatavalg** \n'),
              4: both(
                '4. Choose **Enable LTE ** \n',
                '4. Sjekk at **LTE (4G)** er aktivert, da kan du motta 4G-dekning \n',
              ),
              5: both('5. Turn **Data Roaming** on \n', '5. Aktiver **Dataroaming** \n'),
              6: both('6. Go back to **Mobile Data** \n', '6. Gå tilbake til **Mobilnett** \n'),
              7: both(
                '7. Select **Mobile Network** and turn **Automatic** on \n',
                '7. Velg **Nettverksvalg** og aktiver **Automatisk** \n',
              ),
            },
          },
          mobile_data: {
            title: both('\n ## How to set up Mobile Data', '\n ## Slik setter du opp mobildata'),
            steps: {
              1: both(
                '\n 1. Enter **Mobile Data Network** and under **Mobile Data**, enter these parameters: \n',
                '\n 1. Gå ned til Mobildata-fanen og fyll inn: \n',
              ),
              2: same(`2. APN: ${dataApn} \n`),
              3: both('3. Under LTE Setup: \n', '3. Gå ned til LTE-fanen og fyll inn: \n'),
              4: same(`4. APN: ${dataApn} \n`),
              5: both(
                '5. Restart your phone to ensure your new settings take effect',
                '5. Slå av og på telefonen for å implementere endringene',
              ),
            },
          },
          shared_internet: {
            title: both('\n ## How to activate personal hotspot', '\n ## Slik setter du opp delt internett'),
            steps: {
              1: both(
                '\n 1. Enter **Mobile Data Network**, scroll all the way down and under **Personal Hotspot**, enter:\n',
                '\n 1. Gå ned til delt internett-fanen og fyll inn:\n',
              ),
              2: same(`2. APN: ${dataApn} \n`),
              3: both(
                '3. Restart your phone to ensure your new settings take effect ',
                '3. Slå av og på telefonen for å implementere endringene',
              ),
            },
          },
          mms: {
            title: both('\n ## How to enable MMS messaging', '\n ##  Slik setter du opp MMS'),
            steps: {
              1: both(
                '\n 1. Enter **Mobile Data Network** and under **MMS**, enter these parameters: \n',
                '\n 1. Gå ned til MMS-fanen og fyll inn i feltene: \n',
              ),
              2: same(`2. APN: ${mmsApn} \n`),
              3: same(`3. MMSC: ${mmsCenter} \n`),
              4: same(`4. MMS-proxy: ${mmsProxy} \n`),
              5: both(
                '5. Restart your phone to ensure your new settings take effect',
                '5. Slå av og på telefonen for å implementere endringene',
              ),
            },
            additional_info: mmsAdvice,
          },
          abroad: {
            title: both('\n ## Abroad \n', '\n ## I utlandet \n'),
            info: both(
              'To use data service abroad, "Data Roaming" must be activated.',
              'I utlandet må «Dataroaming» aktiveres hvis du ønsker å bruke mobildata.',
            ),
          },
        },
      },
    },
  },
};
