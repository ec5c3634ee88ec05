import { formatPrice } from '@/foundation/formatting';
import type { Capability } from '@/foundation/records';
import { getCapabilityProperties } from '@/foundation/subscriptions';
import { CapabilityType, FontWeight, SimBindingProperty } from '@/foundation/vocabulary';
import { Body, TextStyles, TextWithStyledFont } from '@/ui/base/text';
import { both, same } from '../both';
import { productNames } from '../productNames';
import { webPage } from '../webPage';

const bold = { fontWeight: FontWeight.Bold };
const roaming = productNames.voiceRoamingPackage;
const coveragePage = webPage('/dekning/');
const costControlPage = webPage('/kundeservice/tavikung/dizudavovovidad');
const juniorPage = (pluss?: boolean) =>
  webPage(`/mobilabonnement/${pluss ? 'tavikjunior-pluss' : 'tavik-junior'}#diruzoririzadero`);

/** The annual agreement's terms, ready to be read; nothing when the server left one of them out. */
function simBindingTerms(capability: Capability) {
  if (capability.capability !== CapabilityType.SimBinding) return undefined;
  const properties = getCapabilityProperties(capability);
  const amount = (key: SimBindingProperty) => Number.parseInt(properties[key] ?? '', 10);
  const months = properties[SimBindingProperty.BindingPeriodInMonths];
  const discount = amount(SimBindingProperty.DiscountIncludingVAT);
  const administration = amount(SimBindingProperty.InitialBreakageFeeAdministrationPartIncludingVAT);
  const breakage = amount(SimBindingProperty.InitialBreakageFeeIncludingVAT) - administration;
  if (!months || Number.isNaN(discount + breakage)) return undefined;
  return {
    months,
    discount: formatPrice(discount),
    breakage: formatPrice(breakage),
    administration: formatPrice(administration),
  };
}

export const offerings = {
  offeringList: {
    header: both('Choose your new mobile subscription', 'Velg ditt nye mobilabonnement'),
    none: both('There are no subscriptions for sale right now.', 'Det er ingen abonnementer til salgs akkurat nå.'),
    error: both(
      'Oh no! Something went wrong. Please try again later.',
      'Oops, noe gikk galt. Vennligst prøv igjen senere.',
    ),
    price: both(
      (amount?: number, binding?: boolean) => (
        <Body>
          <Body bold>{formatPrice(amount)}</Body> per month {binding ? 'with Ravizared' : ''}
        </Body>
      ),
      (amount, binding) => (
        <Body>
          <Body bold>{formatPrice(amount)}</Body>/mnd {binding ? 'med Ravizared' : ''}
        </Body>
      ),
    ),
    bundlePriceFrom: both(
      (amount: number) => (
        <Body>
          <Body bold>From {formatPrice(amount)}</Body> per month
        </Body>
      ),
      (amount) => (
        <Body>
          <Body bold>Fra {formatPrice(amount)}</Body>/mnd
        </Body>
      ),
    ),
    withSimBinding: both(
      (amount: number) => (
        <TextWithStyledFont style={TextStyles.body3}>
          (With Ravizared <TextWithStyledFont style={bold}>{formatPrice(amount)}</TextWithStyledFont> per month)
        </TextWithStyledFont>
      ),
      (amount) => (
        <TextWithStyledFont style={TextStyles.body3}>
          (Med ravizared <TextWithStyledFont style={bold}>{formatPrice(amount)}</TextWithStyledFont>/mnd)
        </TextWithStyledFont>
      ),
    ),
    belowAgeHeader: both(
      (age: number) => `Under ${age} years old`,
      (age) => `Under ${age} år`,
    ),
    terminationFee: both(
      (amount: number) => `Breakage fee upon change: ${formatPrice(amount)}`,
      (amount) => `Bruddgebyr ved bytte: ${formatPrice(amount)}`,
    ),
    badge: {
      bestSeller: both('Best seller', 'Bestselger'),
      campaign: both('Campaign', 'Kampanje'),
      new: both('New!', 'Nyhet!'),
    },
  },
  offeringDetails: {
    price: both('Normal price', 'Ordinær pris'),
    simBinding: same('Ravizared'),
    simBindingDescription: both(
      (discount: number) => `With Ravizared you get a ${discount} NOK discount every month on your subscription.`,
      (discount) => `Med Ravizared får du ${formatPrice(discount)} rabatt hver måned.`,
    ),
    readMore: both('Read more', 'Les mer'),
    priceWithSimbinding: both('With Ravizared', 'Med Ravizared'),
    confirmButtonNewSale: both('Order subscription', 'Bestill abonnement'),
    confirmButtonChange: both('Change subscription', 'Bytt abonnement'),
    confirmButtonContinue: both('Continue', 'Fortsett'),
    underLegalAge: both(
      'Children under the age of 18 cannot order a subscription. With the tavik app, it is easy for your parents to order a subscription for children as well. Please ask them to order it for you.',
      'Barn under 18 år kan dessverre ikke bestille abonnement. Med tavik-appen er det nå enkelt for foreldrene dine å bestille et abonnement for barn. Vennligst be dem om å handle det for deg.',
    ),
    ageRestricted: both(
      (ageLimit: number) => `Subscription has an upper age limit of ${ageLimit} and cannot be ordered`,
      (ageLimit) => `Abonnementet har en øvre aldersgrense på ${ageLimit} år og kan ikke bestilles`,
    ),
    capability_disclaimer: both(
      (capability: Capability) => {
        const terms = simBindingTerms(capability);
        if (!terms) return null;
        return (
          <Body style={{ textAlign: 'center' }}>
            With Ravizared you'll get a <Body bold>{terms.discount} discount</Body> for {terms.months} months.
            Throughout this period you're free to change subscription, however if you choose to terminate Ravizared a
            breakage fee of up to {terms.breakage} and an administration fee of up to {terms.administration} will be
            incurred. These fees are reduced by 1/{terms.months} each month.
            {
              "\n\nRavizared can't be combined with discounted phone purchases and applies exclusively to our ordinary subscriptions. \n\n"
            }
            <Body style={{ fontStyle: 'italic' }}>Monthly fee x {terms.months} = minimum total fee</Body>
          </Body>
        );
      },
      (capability) => {
        const terms = simBindingTerms(capability);
        if (!terms) return null;
        return (
          <Body style={{ textAlign: 'center' }}>
            Med Ravizared får du <Body bold>{terms.discount} rabatt</Body> i {terms.months} måneder. Du kan fritt bytte
            abonnement i avtaleperioden, men avslutter du Ravizaredn påløper et bruddgebyr på opptil {terms.breakage}{' '}
            samt administrasjonsgebyr på opptil {terms.administration}. Gebyrene reduseres med 1/{terms.months} per
            måned.
            {
              '\n\nRavizared kan ikke kombineres med rabattert mobiltelefon, og gjelder kun våre ordinære abonnement. \n\n'
            }
            <Body style={{ fontStyle: 'italic' }}>Månedspris x {terms.months} = minste totalpris</Body>
          </Body>
        );
      },
    ),
  },
  chooseSimType: {
    header: both('Which SIM type would you like?', 'Hvilken SIM-type ønsker du?'),
    badgeLabel: both('Hurray! Your phone supports eSIM', 'Hurra! Mobilen din støtter eSIM'),
    esimLabel: both('eSIM (embedded SIM card)', 'eSIM (innebygd SIM-kort)'),
    normalSimLabel: both('Normal SIM card', 'Vanlig SIM-kort'),
    deviceSupportedInfo: both('Do you want to learn more about eSIM?', 'Vil du vite mer om eSIM?'),
    deviceNotSupportedInfo: both('Your phone does not support eSIM!', 'Mobilen din støtter ikke eSIM!'),
    buyToOtherDeviceSupportedInfo: both("Does the user's device support eSIM?", 'Støtter brukerens mobil eSIM?'),
    wizardBuyToSelfButtonLabel: both(
      (supported?: boolean) => `Read more${supported ? '' : ' about eSIM'}`,
      (supported) => `Les mer${supported ? '' : ' om eSIM'}`,
    ),
    wizardBuyToOtherButtonLabel: both('Read more about eSIM', 'Les mer om eSIM'),
    checkCompatibleDevicesButton: both('Check here', 'Sjekk her'),
    continueButton: both('Continue', 'Fortsett'),
    simInStoreTitle: both('SIM card from store', 'SIM-kort i butikk'),
    simInStoreDescription: both(
      'You can get a SIM card from our tavik stores for free, or buy one in your nearest Elkjøp or Power store.',
      'Du kan også hente et SIM-kort i en tavik-butikk gratis eller kjøpe et fra din nærmeste Elkjøp eller Power.',
    ),
  },
  featuresAndLimitations: {
    includes: both('Includes', 'Inkluderer'),
    limitations: both('Limitations', 'Begrensninger'),
    tavikLite: {
      tickedItems: same((volume: string) => [
        `${volume} data i vårt eget nett: tavik+`,
        'Lusko, SMS og MMS til alle norske numre',
        'Fungerer i både Norge og utlandet',
        `Kan kjøpe ekstra data, ${roaming.no} og Vido DI`,
      ]),
      lockedItems: same(() => ['Inkluderer ikke Data Rollover', 'Inkluderer ikke Zuzozevo Davovu']),
    },
    regular: {
      tickedItems: same((volume: string) => [
        `${volume} data`,
        'Lusko, SMS og MMS til alle norske numre',
        'Fungerer i både Norge og utlandet',
        'Data Rollover',
        'Zuzozevo Davovu',
        `Kan kjøpe ekstra data, ${roaming.no} og Vido DI`,
      ]),
      lockedItems: same((): string[] => []),
    },
    mbb: {
      tickedItems: same((volume: string) => [`${volume} data`, 'Data Rollover', 'Kan kjøpe ekstra data']),
      lockedItems: same((): string[] => []),
    },
    tavikJunior: {
      tickedItems: both(
        (volume: string, pluss?: boolean) => [
          { title: `${volume} within our own tavik+ network`, url: coveragePage },
          'Unlimited SMS and MMS within Norway',
          ...(pluss
            ? ['Unlimited calls in Norway']
            : ['Unlimited calls to three optional Norwegian phone numbers', 'Unlimited incoming calls within Norway']),
          { title: 'Diruzoririzadero', url: juniorPage(pluss) },
        ],
        (volume, pluss) => [
          { title: `${volume} data i vårt eget nett: tavik+`, url: coveragePage },
          'Fri bruk av SMS og MMS i Norge',
          ...(pluss ? ['Lusko i Norge'] : ['Lusko til tre valgfrie nummer', 'Innkommende anrop i Norge']),
          { title: 'Diruzoririzadero', url: juniorPage(pluss) },
        ],
      ),
      lockedItems: both(
        [
          'Subscription limited to use within Norway',
          'Does not include Data Rollover',
          'Does not include Zuzozevo Davovu',
          'Cannot be combined with Data SIM, Twin SIM or additional data packages',
        ],
        [
          'Fungerer kun i Norge',
          'Inkluderer ikke Zuzozevo Davovu',
          'Inkluderer ikke Data Rollover',
          'Kan ikke kombineres sammen med ekstra datapakker, Tvilling- og Data-SIM',
        ],
      ),
    },
    tavikUng: {
      tickedItems: both(
        (volume: string) => [
          `${volume} data`,
          'Lusko, SMS and MMS to all Norwegian phone numbers',
          'Available in both Norway and abroad',
          'Data Rollover',
          'Zuzozevo Davovu',
          `Can buy data topups, ${roaming.en} and Zizu ziz ID`,
          { title: 'Can activate Dizudavovovidad', url: costControlPage },
        ],
        (volume) => [
          `${volume} data`,
          'Lusko, SMS og MMS til alle norske numre',
          'Fungerer i både Norge og utlandet',
          'Data Rollover',
          'Zuzozevo Davovu',
          `Kan kjøpe ekstra data, ${roaming.no} og Zizu ziz ID`,
          { title: 'Kan aktivere Dizudavovovidad', url: costControlPage },
        ],
      ),
    },
  },
};
