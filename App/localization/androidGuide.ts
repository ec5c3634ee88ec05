import { buildValue } from '@/platform/build';
import { dataApn, mmsApn, mmsCenter, mmsProxy } from './accessPoints';
import { both } from './both';

const smsNumber = buildValue('CONFIGURATION_SMS_NUMBER');

/** One paragraph that keeps its line breaks. */
const fields = (...lines: string[]) => lines.join('  \n ');

const guide = (...blocks: (string | string[])[]) =>
  blocks
    .map((block) => (Array.isArray(block) ? block.map((step, i) => `${i + 1}. ${step}`).join('\n ') : block))
    .join('\n\n ');

export const androidGuide = both(
  guide(
    '## How to enable Data and MMS on your phone',
    [
      'Go to the inbox of your text messages and choose **More**',
      'Choose **Configuration messages**',
      'Open the two configuration messages, one for MMS and one for Mobile Data, and install each of them',
      'The settings for mobile data and MMS are now installed',
    ],
    'If this does not work, you need to enter the settings manually.',
    '## Manually entering settings:',
    '### Mobile Data',
    [
      'Open **Settings**',
      'Choose **Mobile Network**',
      'Turn on **Data Roaming** (this costs nothing extra in Norway or the EU; outside the EU you should consider whether you need roaming)',
      'Choose **Access Point Name**',
      'Choose **«Add»** and enter the following:',
    ],
    fields(`**Name:** ${dataApn}`, `**APN:** ${dataApn}`, '**APN type:** default,supl'),
    '_Remember to Save before continuing!_',
    '### MMS',
    'Choose **Add** and enter the following:',
    fields(
      `**Name:** ${mmsApn}`,
      `**APN:** ${mmsApn}`,
      '**Username:** mms',
      `**MMSC:** http://${mmsCenter}`,
      `**MMS proxy:** ${mmsProxy}`,
      '**MMS port:** 80',
      '**APN type:** mms',
    ),
    'Leave the other fields as they are. _Remember to Save!_',
    'When you are abroad, some of the settings may disappear. You then need to enter them again for MMS to work.',
    fields(
      '**NB:** The APN type must be default,supl.',
      'Some phones have problems with mobile data and MMS without it.',
    ),
    '## Abroad',
    'When you are abroad, you may be asked to enter the data settings manually. Find the configuration message and follow the steps above. If you still have problems:',
    [
      'Open **Settings** and choose **Mobile Data**',
      'Choose **Access Point Name**',
      'Choose **More** and **Reset to default**, then install the configuration messages again',
    ],
    `Send an SMS with the keyword ALL to ${smsNumber} to receive the configuration messages again. Not all phones support this service.`,
  ),
  guide(
    '## Slik setter du opp data- og MMS-innstillinger på Android-telefoner',
    [
      'Gå til innboksen for tekstmeldinger og velg **Mer**',
      'Velg **Konfigurasjonsmeldinger**',
      'Åpne de to konfigurasjonsmeldingene, én for MMS og én for Nettleser (mobildata), og installer begge',
      'Innstillingene for mobildata og MMS er nå installert',
    ],
    'Hvis dette ikke fungerer, må du legge inn innstillingene manuelt.',
    '## Manuelle innstillinger',
    '### Mobilnett',
    [
      'Åpne **Innstillinger**',
      'Velg **Mobilnett**',
      'Slå på **Dataroaming** (dette koster ikke noe ekstra i Norge, og heller ikke i EU/EØS-land når du har EU-roaming hos oss. Utenfor EU/EØS og i internasjonalt farvann anbefaler vi å slå av dataroaming for å unngå ekstra kostnader)',
      'Velg **Tilgangspunktnavn**',
      'Velg **«Legg til»** og fyll inn følgende:',
    ],
    fields(`**Navn:** ${dataApn}`, `**APN:** ${dataApn}`, '**APN-type:** default,supl'),
    '_Husk å lagre innstillingene før du går videre!_',
    '### MMS',
    'Velg **Legg til** og fyll inn følgende:',
    fields(
      `**Navn:** ${mmsApn}`,
      `**APN:** ${mmsApn}`,
      '**Brukernavn:** mms',
      `MMSC: http://${mmsCenter}`,
      `**MMS-proxy:** ${mmsProxy}`,
      '**MMS-port:** 80',
      '**APN-type:** mms',
    ),
    'La de andre feltene stå som de er. _Husk å lagre!_',
    'Når du er i utlandet, kan noen av innstillingene forsvinne. Da må du legge dem inn på nytt for at MMS skal fungere. Vi jobber med en løsning som oppdaterer dem automatisk.',
    fields(
      '**OBS:** APN-type må være default,supl.',
      'Uten dette fungerer ikke mobildata og MMS samtidig. Det gjelder også en del HTC-telefoner.',
      '**OBS:** Dette kan også gjelde flere Android-telefoner som vi ikke har testet.',
    ),
    '## I utlandet',
    'I utlandet kan du bli bedt om å legge inn datainnstillingene manuelt. Finn konfigurasjonsmeldingen, og installer både MMS- og nettleserinnstillingene (mobildata) fra den. Hvis du fortsatt har problemer:',
    [
      'Åpne **Innstillinger** og velg **Mobilnett**',
      'Velg **Tilgangspunktnavn**',
      'Slett alle APN-innstillinger som ligger der, og installer nettleserinnstillingene (mobildata) fra konfigurasjonsmeldingen på nytt',
    ],
    `Send en SMS med kodeordet ALL til ${smsNumber} for å få tilsendt konfigurasjonsmeldingene på nytt. Ikke alle telefoner støtter denne tjenesten.`,
  ),
);
