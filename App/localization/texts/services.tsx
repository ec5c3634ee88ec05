import { buildValue } from '@/platform/build';
import { Body } from '@/ui/base/text';
import { both, same } from '../both';
import { counted } from '../counted';
import { webPage } from '../webPage';

const helplineDomain = buildValue('CHILD_HELPLINE_DOMAIN');

export const ChangePhoneAllowed = {
  title: both('Add phone number', 'Legg til nummer'),
  title_change: both('Change free number', 'Endre gratis nummer'),
  section_phone_subtitle: both('What is the phone number?', 'Hva er nummeret?'),
  section_emoji_subtitle: both('Add nickname and emoji', 'Legg til kallenavn og emoji'),
  phone: {
    choose_from_contact_list: both('Add from contact list', 'Velg fra kontaktlisten'),
    error: both('Invalid phone number', 'Ugyldig telefonnummer'),
    contacts_error: both("Couldn't retrieve contact", 'Kunne ikke hente kontakt'),
    in_use_error: both('This phone number is already in use', 'Dette nummeret er allerede i bruk'),
  },
  label_phone: both('Phone number', 'Telefonnummer'),
  label_nick: both('Nickname', 'Kallenavn'),
  changePhoneAllowedError: both(
    "Oops! An error occurred while attempting to save the phone number. Please check that it's valid and try again",
    'Noe gikk galt ved lagring av telefonnummeret, sjekk at det er gyldig og prøv igjen',
  ),
  changeNickEmojiError: both(
    'Oops! An error occurred while attempting to save the nickname and/or emoji. Select another option or try again later',
    'Noe gikk galt ved lagring av kallenavn og/eller emoji. Prøv et annet alternativ eller prøv igjen senere',
  ),
  deleteContactError: both(
    'Oops! An error occurred during the deletion process. Please try again later',
    'Noe gikk galt under sletteprosessen, vennligst prøv igjen senere',
  ),
  can_be_changed: both(
    (remainingChanges: number) => `You have ${counted(remainingChanges, 'change', 'changes')} left this month`,
    (remainingChanges) => `Du har ${counted(remainingChanges, 'endring', 'endringer')} igjen denne måneden.`,
  ),
  used_up_changes: both(
    (nextMonthName: string, allowedChanges: number) =>
      `You have changed phone numbers ${counted(allowedChanges, 'time', 'times')} this month. You will be able to change phone numbers again in ${nextMonthName}.`,
    (nextMonthName, allowedChanges) =>
      `Du har endret nummer ${counted(allowedChanges, 'gang', 'ganger')} denne måneden. Vent til ${nextMonthName} for å endre nummeret igjen`,
  ),
  change_emoji_nick_info: both(
    'Nickname and emoji can be changed at any time',
    'Kallenavn og emoji kan du endre når du vil',
  ),
  only_owner_can_add: both(
    (ownerName?: string | null) =>
      `You cannot change who you can call. Ask ${ownerName || 'the owner'} if you want to change or add a phone number.`,
    (ownerName) => `Du kan ikke endre hvem du ringer. Spør ${ownerName || 'eieren'} om å legge inn et nytt nummer.`,
  ),
  select_emoji_button_accessibility_label: both('Select emoji', 'Velg emoji'),
  save: both('Save changes', 'Lagre endringer'),
  saving: both('Saving...', 'Vent litt...'),
  delete: both('Delete', 'Slett'),
  deleting: both('Deleting...', 'Sletter...'),
};

export const TavikJunior = {
  tavikJunior: same('tavikJunior'),
  owner: {
    luskoActive: {
      title: both('Lusko Norge is activated', 'Lusko Norge er aktivert'),
      description: both(
        (childFirstName: string) => (
          <Body>
            <Body bold>{childFirstName}</Body>
            {
              ' can call unlimited to all Norwegian phone numbers in Norway. Diruzoririzadero will still be activated to avoid any additional costs on your invoice.'
            }
          </Body>
        ),
        (childFirstName) => (
          <Body>
            <Body bold>{childFirstName}</Body>
            {
              ' kan ringe til alle norske nummer i Norge. Diruzoririzadero er fortsatt aktivert — så slipper du overraskelser på fakturaen.'
            }
          </Body>
        ),
      ),
    },
    whitelist: {
      header: both('Three phone numbers are included', 'Lusko til 3 valgfrie nummer'),
      intro: both(
        (childFirstName: string, allowedChanges: number) => (
          <Body>
            {`On this page you enter which three numbers ${childFirstName} will be able to make unlimited calls to in Norway. You can change phone numbers up to `}
            <Body bold>{counted(allowedChanges, 'time', 'times')}</Body> per month.
          </Body>
        ),
        (childFirstName, allowedChanges) => (
          <Body>
            {`Her endrer du hvilke 3 nummer ${childFirstName} kan ringe ubegrenset til i Norge. Du kan endre numre opptil `}
            <Body bold>{counted(allowedChanges, 'gang', 'ganger')}</Body> hver måned.
          </Body>
        ),
      ),
      change_log: {
        changes_left: both(
          (remainingChanges: number) => (
            <Body>
              You can change phone numbers <Body bold>{counted(remainingChanges, 'more time', 'more times')}</Body> this
              month.
            </Body>
          ),
          (remainingChanges) => (
            <Body>
              Du kan endre <Body bold>{counted(remainingChanges, 'gang', 'ganger')}</Body> til denne måneden.
            </Body>
          ),
        ),
        no_more_changes: both(
          (nextMonthName: string, allowedChanges: number) =>
            `You have changed phone numbers ${counted(allowedChanges, 'time', 'times')} this month. You will be able to change phone numbers again in ${nextMonthName}.`,
          (nextMonthName, allowedChanges) =>
            `Du har endret nummer ${counted(allowedChanges, 'gang', 'ganger')} denne måneden. Vent til ${nextMonthName} for å endre nummer igjen.`,
        ),
      },
      emoji_and_name: both(
        'Emojis and nicknames can be changed as often as you like.',
        'Emojis og kallenavn kan byttes så ofte du bare ønsker.',
      ),
    },
  },
  user: {
    title: both('You can call', 'Du kan ringe til'),
    sub_title: both('Everybody you know in Norway', 'Alle du kjenner i Norge'),
    no_phones_added: both(
      (ownerName?: string | null) =>
        `Hm, you can't call anyone yet. Ask ${ownerName || 'the owner'} to log in to add contacts you can call.`,
      (ownerName) =>
        `Hm, du kan ikke ringe til noen enda. Spør ${ownerName || 'eieren'} om å logge seg inn for å legge til kontakter du kan ringe.`,
    ),
  },
};

export const LuskoSection = {
  description: both(
    'Add-on service that allows your child to call anyone in Norway',
    'Med Lusko Norge kan barnet ringe fritt til alle norske numre i Norge',
  ),
  description_activated: both(
    'You have Lusko Norge activated and can call all Norwegian phone numbers, except for those that cost money.',
    'Du har Lusko Norge aktivert, og ringer fritt til alle norske numre i Norge, utenom spesialnumre.',
  ),
  activated: both('Activated', 'Aktivert'),
  body: both(
    (subscriptionName: string) => `Additional service for ${subscriptionName}`,
    (subscriptionName) => `Tilleggstjeneste for ${subscriptionName}`,
  ),
  additional_info: both(
    'Only adults are allowed to deactivate this add-on service.',
    'Det er bare voksne som får lov til å slå av denne tilleggstjenesten.',
  ),
  operation: {
    order: both('activate', 'aktivere'),
    cancel: both('deactivate', 'deaktivere'),
  },
  errors: {
    notOwner: both(
      (operationWord: string, ownerName: string) =>
        `Only the owner of your subscription can ${operationWord} Lusko Norge. This must be done by ${ownerName}.`,
      (operationWord, ownerName) =>
        `Det er kun eier av abonnementet som kan ${operationWord} Lusko Norge. Dette må derfor gjøres av ${ownerName}`,
    ),
    insufficientRemainingCredit: both(
      'Your balance is too low to activate Lusko Norge. Please contact customer service for more information.',
      'Du har for lav kreditt til å aktivere Lusko Norge. Kontakt kundeservice for mer informasjon.',
    ),
    default: both(
      (operationWord: string) => `Unfortunately, your subscription does not support ${operationWord} of Lusko Norge.`,
      (operationWord) => `Abonnementet ditt støtter dessverre ikke å ${operationWord} Lusko Norge.`,
    ),
  },
  orderInProgress: both('Processing', 'Behandles'),
};

export const LuskoConfirm = {
  order: {
    confirmTitle: both('Your order', 'Din bestilling'),
    disclaimers: {
      order: both(
        'Upgrade tavikJunior to be able to call all Norwegian phone numbers, except special numbers that have an additional cost.',
        'Utvider tavikJunior til å kunne ringe alle norske nummer i Norge, utenom spesialnummer.',
      ),
    },
    successTitle: both('Great!', 'Tadaa!'),
    successDescription: both(
      'Your child will soon be able to make unlimited calls to all Norwegian phone numbers.',
      'Barnet ditt vil straks kunne ringe ubegrenset til alle norske numre.',
    ),
    successInfo: both('The service will be activated shortly', 'Tjenesten vil bli aktivert i løpet av kort tid'),
  },
  cancel: {
    disclaimers: {
      first: both(
        'Lusko Norge can be deactivated immediately by confirming below, but you will be billed for the current month.',
        'Lusko Norge kan deaktiveres umiddelbart ved å bekrefte nedenfor, men du vil bli fakturert for inneværende måned.',
      ),
      second: both(
        'The child will no longer be able to make unlimited calls in Norway, but will have unlimited calls to three selected numbers. (The child cannot make outgoing calls until at least one number is registered)',
        'Barnet kan da ikke lenger ringe ubegrenset i Norge, men kan ringe fritt til tre valgfrie, registrerte nummer. (Barnet kan ikke ringe ut før minst ett nummer er registrert)',
      ),
    },
    confirmTitle: both('You are now deactivating', 'Du avbestiller nå'),
    successTitle: both('Success', 'Suksess'),
    successDescription: both(
      'Lusko Norge is deactivated and will be removed from your subscription shortly.',
      'Lusko Norge er deaktivert og vil bli fjernet fra ditt abonnement i løpet av kort tid.',
    ),
  },
};

export const ServiceCategory = {
  accessibilityLabelIndicatorOn: both('Turned on.', 'Slått på.'),
  accessibilityLabelIndicatorOff: both('Turned off.', 'Slått av.'),
  accessibilityLabelIndicatorPending: both('Is pending.', 'Endres.'),
  labelIndicatorOn: both('On', 'På'),
  labelIndicatorOff: both('Off', 'Av'),
  forwardingDescriptionPrefix: both('To: ', 'Til: '),
  voicemail: both('Voicemail', 'Dorererov'),
  voicemailWarning: both(
    'You are currently forwarding some calls to voicemail but the voicemail service is off.',
    'Vi ser at du har på viderekoblingstjenester mot dorererov, men selve dorererovtjenesten din er slått av.',
  ),
  voicemailAssigning: both(
    'Voicemail is now being activated. It might take some time before the change goes through.',
    'Dorererov vil nå bli aktivert. Det kan ta litt tid før endringen trer i kraft.',
  ),
  voicemailWarningButton: both('Turn on voicemail', 'Slå på dorererov'),
  voicemailPinListItemLabel: both('Voicemail PIN code', 'PIN-kode for dorererov'),
  personalVoicemailInfo: both(
    'In order to create a personal voicemail message, please follow the menu options that are announced. The order of numbers to press for this is: 2, 1, 1, *, 2.',
    'For å lese inn en personlig talemelding i Dorererov, vennligst følg menyvalgene som blir opplest. Tastevalgene for dette er: 2, 1, 1, *, 2.',
  ),
  price: both(
    (serviceName: string, monthlyPrice?: string, initialFee?: string) => (
      <Body>
        {serviceName} {monthlyPrice ? `costs ${monthlyPrice} per month${initialFee ? ' and ' : '.'}` : ''}
        {initialFee ? `has an initial fee of ${initialFee}.` : ''}
      </Body>
    ),
    (serviceName, monthlyPrice, initialFee) => (
      <Body>
        {serviceName} {monthlyPrice ? `koster ${monthlyPrice} i måneden${initialFee ? ' og ' : '.'}` : ''}
        {initialFee ? `har et etableringsgebyr på ${initialFee}.` : ''}
      </Body>
    ),
  ),
  inactiveServiceDataRoamingPackageDiclaimer: both(
    'By blocking this service, you will also block your data roaming package outside the EU.',
    'Hvis du sperrer denne tjenesten vil det også sperre din aktive datapakke utenfor EU.',
  ),
  activeServiceDataRoamingPackageDiclaimer: both(
    'Your active data roaming package outside the EU cannot be used while this service is blocked.',
    'Din aktive datapakke utenfor EU kan ikke brukes når denne sperren er aktiv.',
  ),
  costcontrol: {
    header: both('Diruzoririzadero is activated', 'Diruzoririzadero er aktivert'),
    description: both(
      'Therefore, you cannot make changes that result in additional costs.\n\nIf you want to turn these off, you must change your subscription.',
      'Du kan derfor ikke gjøre endringer som medfører ekstra kostnader.\n\nDersom du ønsker å slå av noen av disse må du bytte abonnement.',
    ),
    locked_by: {
      cost_control: both('Locked by Diruzoririzadero', 'Låst av Diruzoririzadero'),
      subscription_requirement: both('Locked due to subscription requirement', 'Låst for denne abonnementstypen'),
    },
    link: {
      title: both(
        (planName: string) => `Read more about ${planName}`,
        (planName) => `Les mer om ${planName}`,
      ),
      url: same(webPage('/tavik-junior/')),
      errorMsg: both('An error occurred while opening the browser', 'En feil inntraff da vi prøvde å åpne nettleseren'),
      errorTitle: both('An error occurred', 'En feil inntraff'),
    },
  },
};

export const AdditionalFreeNumbers = {
  heading: both('Need to talk to some adults?', 'Trenger du å prate med noen voksne?'),
  call: both('Call', 'Ring'),
  alarmtelefonen: {
    title: same('Alarmtelefonen'),
    description: both(
      'Are you, or anyone you know, having a tough time? Call an adult who can help and support you, without you having to say your name.',
      'Har du eller noen du kjenner det vanskelig? Ring til en voksen som vil hjelpe, uten at du trenger å si hva du heter.',
    ),
    phone: same('116111'),
  },
  rodekors: {
    title: same('Kors på halsen'),
    description: both(
      (onLinkPress: () => void) => (
        <Body>
          Talk to an adult you can trust about good or bad things. The person you talk to will not be able to see who
          you are. Don't want to call? Contact Kors på halsen at{' '}
          <Body bold role="link" onPress={onLinkPress}>
            {helplineDomain}
          </Body>
        </Body>
      ),
      (onLinkPress) => (
        <Body>
          Snakk med en voksen du kan stole på, om fine eller vanskelige ting. Den du prater med kan ikke se hvem du er.
          Vil du ikke ringe? Ta kontakt på{' '}
          <Body bold role="link" onPress={onLinkPress}>
            {helplineDomain}
          </Body>
        </Body>
      ),
    ),
    phone: same('80033321'),
    link: {
      title: same(helplineDomain),
      url: same(`https://${helplineDomain}/`),
      errorMsg: both('An error occurred while opening the browser', 'En feil inntraff da vi prøvde å åpne nettleseren'),
      errorTitle: both('An error occurred', 'En feil inntraff'),
    },
  },
};

export const WidgetSettings = {
  title: same('Widget'),
  header: both('Choose subscription', 'Velg abonnement'),
  body: both(
    'Here you choose which subscription to show in the tavik widget.',
    'Her velger du hvilket abonnement som skal vises i tavik-widgeten.',
  ),
};
