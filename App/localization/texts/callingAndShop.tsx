import { formatPrice } from '@/foundation/formatting';
import { both, same } from '../both';
import { webDomain, webPage } from '../webPage';

export const VoLTENotificationContent = {
  title: both('How to get better coverage!', 'Slik får du bedre dekning!'),
  shortBody: both(
    'When you enable 4G Voice, you get much better coverage and sound quality. You can activate 4G Voice directly in your phone settings in less than 1 minute.',
    'Når du aktiverer 4G-Tale får du mye bedre dekning og lydkvalitet. 4G-Tale aktiverer du direkte i telefoninnstillingene dine, på under 1 minutt.',
  ),
  button_label: both('Learn how', 'Se hvordan her'),
  navigation_back_label: both('Go back', 'Gå tilbake'),
  main_content: {
    improve_call_quality: both(
      (possessive?: string) =>
        `Get better sound quality and much faster connection time on${possessive ? ` ${possessive}` : ''} phone calls.`,
      (possessive) =>
        `Få bedre lydkvalitet og mye raskere oppkoblingstid på telefonsamtalene${possessive ? ` ${possessive}` : ''}.`,
    ),
    few_clicks_away_single: both(
      'With a few touches, you can get 4G Voice, which gives you a much better user experience. Follow the instructions by tapping the button below.',
      'Med noen få tastetrykk kan du få 4G-Tale som gir deg en mye bedre brukeropplevelse. Følg instruksjonene ved å trykke på knappen under.',
    ),
    few_clicks_away_multiple: both(
      (names: string, possessive: string) =>
        `${names} can now get 4G Voice which offers a much better user experience on ${possessive} iPhone. Follow the instructions by tapping the button below.`,
      (names, possessive) =>
        `Nå kan ${names} få 4G-Tale og en mye bedre brukeropplevelse på ${possessive} iPhone. Følg instruksjonene ved å trykke på knappen under.`,
    ),
    follow_these_instructions: both('Learn how', 'Se hvordan her'),
  },
};

export const VoLTESetupGuide = {
  title: both('How to activate 4G Voice', 'Slik aktiverer du 4G-Tale'),
  upgradeIosForVolteDescription: both(
    '### Update your phone to latest version of iOS',
    '### Oppdater til siste versjon av iOS',
  ),
  upgradeIosForVoLTESteps: {
    1: both('1. Enter **Settings** and choose **General** \n', '1. Gå til **Innstillinger** og velg **Generelt** \n'),
    2: both('2. Choose **Software Update** \n', '2. Gå til **Oppdatering** \n'),
    3: both(
      '3. Download the update and install the latest version of iOS \n',
      '3. Last ned oppdateringen og **installer nyeste versjon av iOS.** \n',
    ),
  },
  activationDescription: both('### How to activate 4G Voice (VoLTE)', '### Hvordan aktivere 4G-Tale (VoLTE)'),
  activationSteps: {
    1: both(
      '1. Go to **Settings**, choose **Mobile Data**, then choose **Mobile Data Options** \n',
      '1. Gå til **Innstillinger**, velg **Mobilnett**, så velg **Mobildatavalg** \n',
    ),
    2: both('2. Choose **Voice & Data** \n', '2. Velg **Tale og data** \n'),
    3: both('3. Check **4G** and set **VoLTE On** \n', '3. Huk av for **4G** og sett **VoLTE på** \n'),
  },
};

export const Clbs = {
  navButton: same('Dizudavovovidad'),
  activeState: both(
    (isActive?: boolean) => (isActive ? 'on' : 'off'),
    (isActive) => (isActive ? 'på' : 'av'),
  ),
  deactivateMessage: both(
    'You are now turning Dizudavovovidad off, and extra expenses might occur. The toggle button will be gray until Dizudavovovidad is deactivated.',
    'Du deaktiverer nå Dizudavovovidad og ekstra kostnader vil kunne påløpe. Knappen vil være grået ut frem til tjenesten er deaktivert.',
  ),
  activateMessage: both(
    'By activating Dizudavovovidad, you will block any services that can generate extra expenses. (e.g. data usage outside the EU/EEA, SMS and calls abroad, and all special numbers.) The toggle button will be gray until Dizudavovovidad is activated.',
    'Ved å aktivere Dizudavovovidad sperrer du for alle tjenester som kan generere ekstra kostnader (f.eks. databruk utenfor EU/EØS, SMS og samtaler til utland og alt av spesialnumre.) Knappen vil være grået ut frem til Dizudavovovidad er aktivert.',
  ),
  confirmButton: both(
    (isActive?: boolean) => (isActive ? 'Deactivate' : 'Activate'),
    (isActive) => (isActive ? 'Deaktiver' : 'Aktiver'),
  ),
  cancelButton: both('Cancel', 'Avbryt'),
  tooltip: both(
    'You have an ongoing order for Dizudavovovidad. You can easily change back once the order has gone through.',
    'Du har en pågående bestilling av Dizudavovovidad. Du kan endre når den har gått igjennom.',
  ),
  costControlLink: both(
    'Dizudavovovidad will block any services that generate extra expenses.',
    'Dizudavovovidad hindrer at det løper ekstra kostnader utover det faste månedsbeløpet.',
  ),
  disallowedTitle: both('Locked by owner', 'Låst av eier'),
  disallowedOnText: both(
    (ownerName: string) => `If you want to turn on Dizudavovovidad, please ask the subscription owner: ${ownerName}.`,
    (ownerName) => `Dersom du ønsker å slå på sperringene må eier av abonnementet, ${ownerName}, gjøre dette.`,
  ),
  disallowedOffText: both(
    (ownerName: string) => `If you want to turn off Dizudavovovidad, please ask the subscription owner: ${ownerName}.`,
    (ownerName) => `Dersom du ønsker å slå av sperringene må eier av abonnementet, ${ownerName}, gjøre dette.`,
  ),
  activeCostControlDataRoamingPackageDisclaimer: both(
    "Your active data roaming package outside the EU can't be used while Dizudavovovidad is on.",
    'Din aktive datapakke utenfor EU kan ikke brukes når dizudavovovidad er på.',
  ),
  inactiveCostControlDataRoamingPackageDisclaimer: both(
    'Activating Dizudavovovidad will also block your active data roaming package outside the EU.',
    'Hvis du aktiverer dizudavovovidad vil det også sperre din aktive datapakke utenfor EU.',
  ),
};

export const Shop = {
  network_error: {
    message: both(
      'We were unable to contact our server. Can you please check your internet connection?',
      'Vi klarte ikke å kontakte serveren vår. Kan du sjekke om du har nett?',
    ),
    retry_button: both('Retry', 'Prøv igjen'),
  },
  age_restricted: {
    disclaimer: both(
      '(Unfortunately, you are only allowed to shop here if you are 18 or older)',
      '(Det er dessverre bare lov å handle her om du er over 18 år)',
    ),
    messages: both(
      [
        'Hi, maybe spend your money on something fun instead.',
        'Hi, maybe save your money for the russebuss.',
        "Hi, maybe save your money for your driver's license.",
        'Hi, maybe spend your money on the game you want.',
      ],
      [
        'Hei, bruk heller pengene dine på noe gøy.',
        'Hei, spar heller pengene dine til russebussen.',
        'Hei, spar heller pengene dine til lappen.',
        'Hei, bruk heller pengene dine på det spillet du ønsker deg.',
      ],
    ),
  },
  carousel: {
    link: both(`Buy at ${webDomain}`, `Kjøp på ${webDomain}`),
  },
  empty: both('There is nothing in the shop right now.', 'Det er ingenting i butikken akkurat nå.'),
  allSubscriptionOfferings: both('See all subscriptions', 'Se alle abonnement'),
};

export const ShopDetails = {
  purchase: both(`Purchase at ${webDomain}`, `Kjøp på ${webDomain}`),
  price: both('from ', 'fra '),
  showDetailsAccessibilityLabel: both(
    (vendorTitle: string, name: string, price: number) => `${vendorTitle} ${name}. Price from ${formatPrice(price)}.`,
    (vendorTitle, name, price) => `${vendorTitle} ${name}. Pris fra ${formatPrice(price)}.`,
  ),
  showDetailsAccessibilityHint: both('Shows product details.', 'Viser produktdetaljer.'),
};

export const SubscriptionNotifications = {
  actions: {
    buyTopup: both('Buy top-up', 'Kjøp datapakke'),
    showTavikPlusInfo: {
      text: both('Read about tavik+', 'Les mer om tavik+'),
      link: same(webPage('/tavikpluss')),
    },
    renewSimBinding: both('Renew Ravizared', 'Forny Ravizared'),
  },
};
