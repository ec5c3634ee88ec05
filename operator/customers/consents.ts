import type { ConsentChoice, ConsentRecord } from '../../App/session/queries/generated/consents';
import { both, type Text } from '../language';
import type { DemoCustomer } from './records';

export type ConsentKind = 'consent' | 'reservation';
type Entry = Omit<ConsentRecord, 'heading' | 'displayName'> & { heading: Text; displayName: Text };
export type ConsentEntries = Record<ConsentKind, Entry[]>;

export const consentSet = 'marketing-3';

export const descriptions: Record<ConsentKind, { heading: Text; text: Text }> = {
  consent: {
    heading: both('What is a consent?', 'Hva er et samtykke?'),
    text: both(
      'With your consent we tell you about **offers** that suit you. You can change your mind at any time.',
      'Med ditt samtykke forteller vi om **tilbud** som passer for deg. Du kan ombestemme deg når som helst.',
    ),
  },
  reservation: {
    heading: both('What is a reservation?', 'Hva er en reservasjon?'),
    text: both(
      'A reservation keeps us from contacting you with marketing about what you already have.',
      'En reservasjon hindrer oss i å kontakte deg med markedsføring om det du allerede har.',
    ),
  },
};

const createEntries = (): ConsentEntries => ({
  consent: [
    {
      id: 'news',
      heading: both('News and offers', 'Nyheter og tilbud'),
      displayName: both(
        'We may tell you about new plans, phones and services.',
        'Vi kan fortelle om nye abonnement, telefoner og tjenester.',
      ),
      agree: true,
      sendEmail: true,
      sendSms: false,
    },
    {
      id: 'partners',
      heading: both('Offers from our partners', 'Tilbud fra våre partnere'),
      displayName: both(
        'We may pass on offers from those we work with:\n\n- streaming\n- insurance',
        'Vi kan formidle tilbud fra dem vi samarbeider med:\n\n- strømming\n- forsikring',
      ),
      agree: null,
    },
  ],
  reservation: [
    {
      id: 'marketing',
      heading: both('Marketing of similar services', 'Markedsføring av lignende tjenester'),
      displayName: both(
        'You do not want us to contact you about services like those you have.',
        'Du ønsker ikke at vi kontakter deg om tjenester som ligner på dem du har.',
      ),
      agree: false,
      sendEmail: false,
      sendSms: false,
      sendSoMe: false,
    },
  ],
});

export function consentsOf(customer: DemoCustomer): ConsentEntries {
  customer.consents ??= createEntries();
  return customer.consents;
}

export function answerConsent(customer: DemoCustomer, { id, ...choice }: ConsentChoice) {
  const { consent, reservation } = consentsOf(customer);
  const entry = [...consent, ...reservation].find((one) => one.id === id);
  if (entry) Object.assign(entry, choice);
}
