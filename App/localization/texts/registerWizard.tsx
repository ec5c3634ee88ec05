import { Body, Label } from '@/ui/base/text';
import { both, same } from '../both';

export const AppIntroWizard = {
  navigations: {
    backText: both('Back', 'Tilbake'),
    finishedText: both('Check subscriptions', 'Sjekk abonnement'),
    nextText: both('Next', 'Neste'),
    skipText: both('Skip', 'Hopp over'),
  },
  subscriptionListing: {
    error: same('Failed to get subscription data'),
  },
  screens: {
    welcomeSimple: {
      title: both('Welcome to tavik', 'Velkommen til tavik'),
      text: both(
        "In this app you'll find a summary of all of your current plans. You'll also have access to useful information such as your latest invoice, how to buy more data and other services or products.",
        'I appen har du full oversikt over abonnementene du kjøper. Her kan du f.eks. se faktura, kjøpe ekstra data, og legge til andre tjenester og produkter du måtte ønske',
      ),
    },
    welcomeMbb: {
      title: both('Welcome to tavik', 'Velkommen til tavik'),
      text: both(
        "In this app you'll find a summary of all your current plans. You'll also have access to useful information such as your latest invoice, how to buy more data and other services or products. ",
        'I appen har du full oversikt over abonnementene dine. Her kan du f.eks. se faktura og kjøpe ekstra data.',
      ),
    },
    subOwner: {
      title: both('Get ready to save some money!', 'Gjør deg klar til å spare penger'),
      text: both(
        "In the tavik app you'll find a summary of all of your current plans. You'll also have access to useful information like your latest invoice, buy more data and add other services or products.",
        'Du er eier av abonnementene dine, og i appen har du full oversikt over dem. Her kan du f.eks. endre abonnement, se faktura, kjøpe ekstra data, og legge til de tjenester og produkter du måtte ønske',
      ),
    },
    tavikPlus: {
      title: same('tavik+'),
      text: both(
        'tavik+ defines the areas in Norway covered by our brand new mobile network. When you are in tavik+ network areas, the tavik+ icon at the top of your page will be yellow, and when you are not, it will be gray.',
        'Norges nye mobilnett, tavik+, er områdene som dekkes av vårt eget mobilnett. Når du har tavik+-dekning, blir tavik+-ikonet øverst på siden i appen gult. Er du utenfor nettet, blir det grått.',
      ),
    },
    subUser: {
      title: both('Lucky you!', 'Så heldig du er da'),
      text: both(
        "As the user of this plan you'll always be in control over your expenses in the app. You'll also be able to send SMS, see phone records, ask for more data – and lots more.",
        'Som bruker av abonnementet ditt har du full oversikt over forbruket ditt i tavik-appen. Du kan også sende SMS, se ringelogg, be om mer data og mye mer.',
      ),
    },
    checkConnection: {
      title: both('Useful tricks', 'Tips og triks!'),
      text: both(
        'We do our best to give you a top-notch experience, but sometimes glitches occur. Fortunately, you can check right here in the app whether there’s something wrong with the network or whether one of your settings needs changing.',
        'Vi gjør vårt ytterste for å gi deg den beste opplevelsen, men av og til oppstår det problemer. I appen kan du enkelt sjekke om det er noe galt med dekningen, eller om det er en innstilling du bør endre på telefonen.',
      ),
    },
    requestData: {
      title: both('Request data', 'Be om mer data'),
      text: both(
        'Venturing outside tavik+ areas, or are you in need of more data? Use the app to request a little more data from tavik friends or family.',
        'I appen vår kan du lett be noen om ekstra data om du skal til et sted utenfor tavik+.',
      ),
    },
    bestConnection: {
      title: both('Check your coverage', 'Sjekk hvor du har best dekning'),
      text: both(
        "In our coverage map you'll find where best to place your router at the cabin, or where to park the camping van so you won't miss out on that game you were looking forward to.",
        'Bruk dekningskartet vårt til å se hvor routeren din bør stå på hytta for best mulig dekning, eller hvor du bør parkere campingvogna for å få sett kampen du ikke kan gå glipp av',
      ),
    },
    welcomeWithChoice: {
      title: both('Welcome to tavik', 'Velkommen til tavik'),
      text: both('Will you be paying the bill?', 'Er det du som skal betale fakturaen?'),
      acceptButton: both('Yes!', 'Ja!'),
      declineButton: both('No', 'Nei'),
    },
    claimIsUser: {
      header: both(
        (phoneNumber?: string) => `Verify as user of ${phoneNumber || 'this subscription'}`,
        (phoneNumber) => `Verifiser at du er brukeren av ${phoneNumber || 'abonnementet'}`,
      ),
      body: both(
        () => (
          <Body>
            {
              "When you verify the user of this phone number we will notify the legal owner that you're now registered as the current user.\n\n1. Ask for single-use code below\n2. Enter code and press send\n3. The verification is now complete\n\nIf you're unable to receive text messages on this number, please contact customer service."
            }
          </Body>
        ),
        () => (
          <Body>
            {
              'Når du verifiserer at du er bruker av abonnementet, vil juridisk eier få beskjed om at du nå står som bruker av dette abonnementet. Slik gjør du det:\n\n1. Be om engangskode under\n2. Skriv inn engangskoden du får på SMS\n3. Du er nå verifisert som bruker av abonnementet'
            }
          </Body>
        ),
      ),
      inputPlaceholder: both('Phone number', 'Skriv inn telefonnummer'),
      inputBody: both('Phone number', 'Telefonnummer'),
      inputLabel: both(
        () => (
          <Body>
            Enter the tavik <Label>number you want to verify.</Label>
          </Body>
        ),
        () => (
          <Body>
            Skriv inn <Label>tavik-nummeret du ønsker å verifisere.</Label>
          </Body>
        ),
      ),
      phoneNumberError: both(
        'Please enter a valid 8-digit phone number',
        'Vennligst skriv inn et gyldig 8-sifret telefonnummer',
      ),
      confirmButton: both('Send single-use code', 'Send engangskode'),
      contactCs: both(
        'If you are not able to receive SMS on this phone number, please contact customer service.',
        'Hvis du ikke har mulighet til å motta SMS på dette nummeret, må du kontakte kundeservice.',
      ),
      contactCsLabel: both('Contact customer service', 'Kontakt kundeservice'),
    },
    claimIsUserConfirm: {
      enterOtp: both(
        'Enter the single-use code you received by text message',
        'Skriv inn engangskoden du har fått på SMS',
      ),
      otpSent: both(
        (phoneNumber: string) => `We've sent a single-use code to ${phoneNumber}.`,
        (phoneNumber) => `Vi har sendt en engangskode til ${phoneNumber}.`,
      ),
      inputLabel: both(
        () => (
          <Body>
            Enter <Label>{'code from SMS: '}</Label>
          </Body>
        ),
        () => (
          <Body>
            Skriv inn din <Label>engangskode fra SMS</Label>
          </Body>
        ),
      ),
      inputPlaceholder: both('6-digit code', '6-sifret kode'),
      validateButton: both('Confirm single-use code', 'Valider engangskode'),
      sendNewOtp: both('Send new single-use code', 'Send ny engangskode'),
      successTitle: both('Great!', 'Supert!'),
      successMessage: both(
        (phoneNumber: string) => `You're now the registered user of ${phoneNumber}.`,
        (phoneNumber) => `Du er nå satt som bruker av ${phoneNumber}`,
      ),
      successButton: both('Ok', 'Ok!'),
    },
    subscriptionChooseWhatsMissing: {
      whatsMissing: both("What's missing?", 'Hva er det som mangler?'),
      isOwner: both('An owner is the person who pays for the plan', 'Eier er den som betaler for abonnementet'),
      ownerButton: both("A plan I'm the owner of", 'Abonnementet jeg eier'),
      userButton: both("A plan I'm the user of", 'Abonnementet jeg bruker'),
      isUser: both('A user is the person who has the phone in their pocket', 'Bruker er den som har telefonen i lomma'),
    },
    subscriptionMissing: {
      alreadyRegistered: both(
        'You have already informed us about this subscription.',
        'Du har allerede meldt fra om dette abonnementet',
      ),
      generalError: both(
        'Sorry, something went wrong. Please try again later.',
        'Beklager, det skjedde en feil. Vennligst prøv igjen',
      ),
      heading: both("Can't find your plan?", 'Meld fra om abonnement som ikke vises'),
      subMissing: both('My Mobile plan is missing', 'Jeg mangler et mobilabonnement!'),
      body: both(
        "Send us your phone number and we'll find out why your plan isn’t visible in the app. Normally it takes 1-2 days before you get a response from customer service.",
        'Send oss telefonnummeret, så skal vi undersøke hvorfor abonnementet ikke vises. Det tar normalt 1-2 dager før du får svar fra kundeservice',
      ),
      nameTitle: both("Enter the user's name", 'Skriv inn navn på bruker'),
      nameBody: both(
        'Please provide a full name (surname and given name)',
        'Vennligst skriv inn fullt navn (minst to ord)',
      ),
      mbbMissingHeader: both("I'm missing a Mobile Broadband plan", 'Jeg mangler et Radaro Zizidove-abonnement!'),
      mbbMissingBody: both(
        "We'd like to investigate why your subscription is missing. Normally it takes 1-2 days before you get a response from customer service.",
        'Vi vil gjerne undersøke hvorfor abonnementet ikke vises. Det tar normalt 1-2 dager før du får svar fra kundeservice',
      ),
      submitButton: same('Send'),
      mbbMissingConfirm: both('Contact me', 'Kontakt meg'),
      form: {
        msisdnLabel: both('Enter phone number', 'Telefonnummer'),
        userLabel: both("I'm the user of the plan", 'Jeg bruker abonnementet'),
        nonUser: both('Someone else is using this plan', 'Noen andre bruker abonnementet'),
        fullNameLabel: both('Full name', 'Fullt navn'),
        serialNumberLabel: both('Enter serial number', 'Skriv inn serienummer'),
        fullNameError: both(
          'Please provide both a surname and a given name.',
          'Vennligst skriv inn både fornavn og etternavn',
        ),
        phoneNumberError: both(
          'Please provide a valid 8-digit phone number.',
          'Vennligst skriv inn et gyldig 8-sifret telefonnummer',
        ),
      },
    },
    emptySubscriptions: {
      title: both('Hey you!', 'Heisann!'),
      body: both(
        "Hi, welcome to tavik. We've noticed that you're not on any of our plans yet, but we look forward to getting to know you.",
        'Hei, velkommen til tavik. Vi ser at du ikke har noen abonnement hos oss enda, men vi gleder oss til å bli bedre kjent.',
      ),
      confirmButton: both("Hm, something's missing", 'Hm, her mangler det noe'),
      underActivation: both("I'm being activated", 'Jeg er under aktivering'),
      goToApp: both('Go to the app', 'Gå til appen'),
      underAge: both(
        "Hi, welcome to tavik. We've noticed that you're not on any of our plans yet, but we look forward to getting to know you. Which button below suits you the most?",
        'Hei, velkommen til tavik. Vi ser at du ikke har noen abonnement hos oss enda, men vi gleder oss til å bli bedre kjent. Hvilken knapp under passer best for deg?',
      ),
      retry: both('Retry', 'Prøv på nytt'),
      fetchErrorTitle: both('Oh no!', 'Å nei!'),
      fetchErrorBody: both(
        'Something went wrong. Please try again, or contact customer service.',
        'Noe gikk galt med visningen av denne informasjonen. Vennligst prøv på nytt, eller kontakt kundesenteret.',
      ),
    },
    fixLacksSubscriptionRights: {
      title: both(
        (still?: boolean, plural?: boolean) =>
          `Are you ${still ? 'still ' : ''}the user of ${plural ? 'these plans' : 'this plan'}? 🤔`,
        (still, plural) =>
          `Er du ${still ? 'fremdeles ' : ''}bruker av ${plural ? 'disse abonnementene' : 'dette abonnementet'}?`,
      ),
      lacksRights: both(
        (plural?: boolean) =>
          `We've noticed that you are the owner of ${plural ? 'these plans' : 'this plan'}, but you don't have the correct user privileges. Looking at your name, it seems you might be the user after all. Here you can set yourself as the user.`,
        (plural) =>
          `Vi oppdaget ${plural ? 'disse abonnementene' : 'dette abonnementet'} som du eier, men mangler brukerrettigheter på. Basert på navnet kan det likevel virke som det er du som er brukeren. Her kan du sette deg selv som bruker.`,
      ),
      recentChanges: both(
        'You recently made changes to a plan that detached the user from this plan.',
        'Du gjorde nylig endringer på et abonnement som førte til at abonnementet ble koblet fra brukeren.',
      ),
      declineButton: both(
        (plural?: boolean) => `Nope, I'm not the user of ${plural ? 'these plans' : 'this plan'}`,
        (plural) => `Nope, jeg er ikke bruker av ${plural ? 'disse' : 'dette'}`,
      ),
    },
    subscriptionListRow: {
      ownerLabel: both('Owner (the person paying)', 'Eier (den som betaler)'),
      userLabel: both('User', 'Bruker'),
      setAsUser: both(
        (again?: boolean) => `Set me as the user ${again ? 'again' : ''}`,
        (again) => `Sett meg som bruker ${again ? 'igjen' : ''}`,
      ),
      changeUser: both('Change user', 'Endre bruker'),
      recentlyClaimed: both('You are now the user of this plan', 'Du er nå bruker av dette'),
      recentlyUserChanged: both('User info was recently changed', 'Bruker ble nylig endret'),
      assigning: both('Under activation', 'Under aktivering'),
      ownersOnly: both('Only owners can change the user', 'Kun eier kan endre bruker'),
      changeUsername: both('Change nickname', 'Endre kallenavn'),
      addUsername: both('Add nickname', 'Legg til kallenavn'),
    },
    subscriptionMissingFinishedModal: {
      title: both("We'll get back to you shortly!", 'Du hører snart fra oss!'),
      message: both(
        "You'll receive a phone call from customer care in the next couple of days. Thanks for choosing tavik.",
        'Kundeservice ringer deg i løpet av de neste par dagene. Takk for at du er kunde hos tavik.',
      ),
      buttonTitle: both('Nice!', 'Supert!'),
    },
    subscriptionListing: {
      subFakeMessage: both(
        (phoneNumber: string) => `Customer service has been informed that your plan ${phoneNumber} is missing.`,
        (phoneNumber) => `Kundeservice er informert om at ditt abonnement ${phoneNumber} ikke vises.`,
      ),
      csInformed: both(
        ({ rest, last }: { rest: string; last: string }) =>
          `Customer service has been informed that your plans ${rest} and ${last} are not showing.`,
        ({ rest, last }) => `Kundeservice er informert om at dine abonnement ${rest} og ${last} ikke vises.`,
      ),
      allGoodButton: both('This looks correct', 'Dette ser riktig ut'),
      somethingsMissingButton: both("No, something's missing", 'Nei, det mangler noe'),
      navTitle: both('Did we get your information right?', 'Har vi fått med oss riktig informasjon?'),
      firstTitle: both('Your plans', 'Dine abonnement'),
      toggleSubs: both(
        (expanded?: boolean) => (expanded ? 'Hide subscriptions' : 'Show all subscriptions'),
        (expanded) => (expanded ? 'Skjul abonnement' : 'Vis alle abonnement'),
      ),
      toggleSubsHint: both(
        (expanded?: boolean) => `${expanded ? 'Hides' : 'Shows'} subscriptions lacking user privileges.`,
        (expanded) => `${expanded ? 'Skjuler' : 'Viser'} abonnement som mangler brukerrettigheter.`,
      ),
    },
    changeMbbUser: {
      error: both(
        'Something went wrong while changing the nickname. Please try again.',
        'Noe gikk galt ved endring av kallenavn, vennligst prøv på nytt.',
      ),
      title: both(
        (name: string, nickname?: string) => `Change nickname for ${nickname ? `${nickname} - ` : ''}${name}`,
        (name, nickname) => `Endre kallenavn for ${nickname ? `${nickname} - ` : ''}${name}`,
      ),
      subTitle: both(
        "Give your subscription a name, so it's easier to recognize it on your invoices. What about the cabin, the car, or the office?",
        'Gi abonnementet ditt et navn, slik at det blir lettere å kjenne igjen på fakturaen. Hva med Hytta, Bilen eller Kontoret?',
      ),
      inputLabel: both('Nickname', 'Kallenavn'),
      confirmButton: both('Save', 'Lagre'),
    },
  },
};
