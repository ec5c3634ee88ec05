import { Body } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { both, same } from '../both';
import { counted } from '../counted';
import { webPage } from '../webPage';

const activated = both(
  (isActive?: boolean) => (isActive ? 'Active' : 'Deactivated'),
  (isActive) => (isActive ? 'Aktiv' : 'Deaktivert'),
);

const twoDigits = (value: number) => String(value).padStart(2, '0');

const centeredSubtitle = { textAlign: 'center', fontSize: 16, paddingHorizontal: paddingAndMargin.lg } as const;

export const LoginDialog = {
  wrong_username_or_password: both('Wrong username or password', 'Feil brukernavn eller passord'),
  general_error: both('An error occurred. Please try again later.', 'Noe gikk feil, vennligst prøv igjen'),
  network_error: both(
    'We were unable to contact our server. Can you please check your internet connection?',
    'Vi klarte ikke å kontakte serveren vår. Kan du sjekke om du har nett?',
  ),
  browser_missing: both(
    'You must first install a browser on your phone to be able to log in.',
    'For å kunne logge inn må du først installere en nettleser på telefonen.',
  ),
  login_expired: both(
    'You have been logged out because your login has expired.',
    'Du er logget ut fordi innloggingen din har utløpt.',
  ),
};

export const Logout = {
  generalError: both(
    'We were unable to log you out. Please check your internet connection and try again.',
    'Vi klarte ikke å logge deg ut. Vennligst sjekk om du har nett og prøv igjen.',
  ),
};

export const OnBoarding = {
  General: {
    networkError: both(
      'We were unable to contact our server. Can you please check your internet connection?',
      'Vi klarte ikke å kontakte serveren vår. Kan du sjekke om du har nett?',
    ),
    nextButtonAccessibilityLabel: both('Continue', 'Videre'),
  },
};

export const Family = {
  card: {
    title: both('tavikFamily', 'tavikFamilie'),
    admin: same('Administrator'),
    user: both('User', 'Bruker'),
    you: both('You', 'Deg'),
    onPressAccessibilityLabel: both('Show tavikFamily overview', 'Se tavikFamilie-oversikt'),
  },
  navbarTitle: both('Back', 'Tilbake'),
  title: both('Your family', 'Din familie'),
  sections: {
    cost: {
      title: both('Costs', 'Kostnader'),
      estimate: both(
        (monthName: string) => `Estimated for the family in ${monthName}`,
        (monthName) => `Estimert for familien i ${monthName}`,
      ),
    },
    usage: {
      title: both('Usage', 'Bruk'),
      estimate: both('So far this period for the whole family', 'Hittil i perioden for hele familien'),
      totalUsage: both(
        (amount: string) => `${amount} used`,
        (amount) => `${amount} brukt`,
      ),
      remaining: both('What each of you has left', 'Det hver av dere har igjen'),
    },
  },
  wizard: {
    navigations: {
      finishedText: both('OK, thanks!', 'OK, takk!'),
      nextText: both('Next', 'Neste'),
      skipText: both('Skip', 'Hopp over'),
    },
    screens: {
      welcome: {
        nextText: both('Great, tell me more...', 'Så bra, få høre mer...'),
      },
      privacy: {
        nextText: both('Visit the new family page', 'Se din nye familieside'),
        skipText: both('To the front page', 'Se vanlig forside'),
      },
    },
  },
  stateChange: {
    changeEndsFamily: both(
      'If you change to this plan you will no longer qualify as a tavikFamily and you will lose access to related services.',
      'Vær klar over at et bytte til dette abonnementet medfører at dere ikke lenger vil være en tavikFamilie, og vil derfor miste alle relaterte tjenester.',
    ),
    terminationEndsFamily: both(
      'If you transfer ownership of this subscription you will no longer qualify as a tavikFamily and will lose access to related services.',
      'Ved å overføre eierskap til dette abonnementet vil du ikke lenger være en tavikFamilie og vil miste alle relaterte tjenester.',
    ),
  },
};

export const VAS = {
  card: {
    header: both('Add-on services', 'Tilleggstjenester'),
    onPressAccessibilityLabel: both('Show add-on services', 'Se tilleggstjenester'),
    activated: activated,
    error: {
      body: both(
        'An error occurred when we tried to get add-on services. Please try again.',
        'En feil skjedde da vi forsøkte å hente tilleggstjenester. Vennligst prøv igjen.',
      ),
      retryButton: both('Try again', 'Prøv igjen'),
      title: both("Couldn't get add-on services", 'Klarte ikke hente tilleggstjenester'),
    },
    noActiveVas: both('There are no active add-on services', 'Du har for tiden ingen aktive tilleggstjenester'),
    buy: both(
      (serviceName: string) => `Buy ${serviceName}`,
      (serviceName) => `Kjøp ${serviceName}`,
    ),
    campaignButton: both(
      (serviceName: string) => `Try ${serviceName} for free`,
      (serviceName) => `Prøv ${serviceName} gratis`,
    ),
  },
  details: {
    productNotFound: both('The product is not available.', 'Produktet er ikke tilgjengelig.'),
    remainingDays: both(
      (days: number) => counted(days, 'day', 'days'),
      (days) => counted(days, 'dag', 'dager'),
    ),
    activated: activated,
  },
  tavikTrygg: {
    tavikFamilieReactivationButtonText: both('Contact us to activate', 'Ta kontakt for aktivering'),
    tavikFamilieContactForReactivationUrl: same(webPage('/kundeservice/kontakt-oss/')),
    contactHelpButtonLabel: both('Request legal aid', 'Meld sak'),
    policyContractButtonLabel: both('Policy Contract', 'Forsikringsbevis'),
    subscreens: {
      contact: {
        title: both('Request legal aid', 'Meld sak'),
        navBarTitle: both('Back', 'Tilbake'),
        mailAccessibilityHint: both('Opens the email client', 'Åpner e-post-klienten'),
      },
      policyContract: {
        title: both('Policy contract', 'Forsikringsbevis'),
        navBarTitle: both('Back', 'Tilbake'),
        buttonAccessibilityHint: both(
          'Opens policy contract in an external app',
          'Åpner forsikringsbevis i ekstern app',
        ),
      },
    },
  },
  overview: {
    title: both('Add-on services', 'Tilleggstjenester'),
    navBarTitle: both('Back', 'Tilbake'),
    activated: activated,
    sectionText: both(
      'These are the active add-on services tied to your subscription. Only the owner of the subscription can make changes to the add-on services or add more.',
      'Her er de aktive tilleggstjenestene knyttet til ditt abonnement. Det er bare den som betaler for abonnementet ditt, altså eier, som kan gjøre endringer eller legge til flere tjenester.',
    ),
    noActiveVas: both(
      'You have no active add-on services. Only the administrator of your subscription can activate add-on services.',
      'Du har ingen aktive tilleggstjenester. Kun administratoren av ditt abonnement har mulighet til å aktivere tilleggstjenester.',
    ),
  },
  order: {
    cancelButton: both('Cancel', 'Avbryt'),
    errorDueToConflict: both(
      'You already have an ongoing tavikTrygg order. Please try again later.',
      'Du har allerede en pågående tavikTrygg-ordre. Vennligst prøv igjen senere.',
    ),
  },
  zivedovuradador: {
    insurance: {
      reportDamage: both('Report damage', 'Meld skade'),
      terminateInsurance: both('Terminate insurance', 'Avslutt forsikring'),
      unknownName: both('Unknown device', 'Ukjent telefonmodell'),
      imei: same('IMEI: '),
      isTerminating: both('Terminating', 'Kansellerer'),
    },
    snack: {
      terminateSucess: both('Insurance has been terminated', 'Forsikringen er avsluttet'),
      terminateError: both('Something went wrong, please try again', 'Noe gikk galt, vennligst prøv igjen'),
    },
    reportDamage: {
      navBarTitle: both('Report damage', 'Meld skade'),
      customerNumber: both('Customer number', 'Kundenummer'),
      purchaseDate: both(
        (day: number, month: number, year: number) => `Purchase date: ${twoDigits(month)}-${twoDigits(day)}-${year}`,
        (day, month, year) => `Kjøpsdato: ${twoDigits(day)}.${twoDigits(month)}.${year}`,
      ),
    },
    terminateInsurance: {
      navBarTitle: both('Terminate insurance', 'Avslutt forsikring'),
      terminateButton: both('Terminate insurance', 'Avslutt forsikring'),
      cardSubtitle: both(
        (deviceName: string) => (
          <Body highlight style={centeredSubtitle}>
            Your <Body style={{ fontStyle: 'italic' }}>{deviceName}</Body> will lose this:
          </Body>
        ),
        (deviceName) => (
          <Body highlight style={centeredSubtitle}>
            Din <Body style={{ fontStyle: 'italic' }}>{deviceName}</Body> mister dette:
          </Body>
        ),
      ),
      unknownDevice: both('phone', 'mobil'),
    },
  },
};
