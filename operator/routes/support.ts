import { type Call, field, idOf, own, type Route, text } from '../call';
import { breakageFeeOf } from '../customers/agreement';
import { price } from '../customers/base';
import { Refusal } from '../http';
import { both, type Text } from '../language';

// Frequently asked questions: told to anybody.

type CustomerType = 'private' | 'business' | 'all';

interface Question {
  id: number;
  /** Screens open some questions by their names. */
  name?: string;
  /** The named lists that hold it; those on "top" are shown on the support page. */
  lists: string[];
  customerType: CustomerType;
  question: Text;
  answer: Text[];
  followUps?: number[];
}

const questions: Question[] = [
  {
    id: 1,
    lists: ['top'],
    customerType: 'all',
    question: both('Why is my invoice higher than usual?', 'Hvorfor er fakturaen høyere enn vanlig?'),
    answer: [
      both(
        'Calls to special numbers, use outside the EU and top-ups are added to the monthly price.',
        'Samtaler til spesialnumre, bruk utenfor EU og ekstra data kommer i tillegg til månedsprisen.',
      ),
      both(
        'You find every charge in the app: press "See detailed spending" on the home page.',
        'Du finner hver kostnad i appen: trykk på «Se detaljert forbruk» på forsiden.',
      ),
    ],
    followUps: [2, 3],
  },
  {
    id: 2,
    lists: ['top'],
    customerType: 'private',
    question: both('Can I postpone an invoice?', 'Kan jeg utsette en faktura?'),
    answer: [
      both(
        'Yes, most invoices can be postponed by 14 days before they are due.',
        'Ja, de fleste fakturaer kan utsettes i 14 dager før forfall.',
      ),
    ],
    followUps: [1],
  },
  {
    id: 3,
    lists: ['top'],
    customerType: 'business',
    question: both('Who may order for the company?', 'Hvem kan bestille for bedriften?'),
    answer: [
      both(
        'Those whom the company has named as administrators.',
        'De som bedriften har gitt rollen som administrator.',
      ),
    ],
  },
  {
    id: 4,
    name: 'eSIM',
    lists: ['esim'],
    customerType: 'all',
    question: both('What is an eSIM?', 'Hva er et eSIM?'),
    answer: [
      both(
        'A SIM that is built into the phone. You activate it in the app, without waiting for the post.',
        'Et SIM som er bygget inn i telefonen. Du aktiverer det i appen, uten å vente på posten.',
      ),
    ],
    followUps: [5],
  },
  {
    id: 5,
    name: 'eSimDeviceList',
    lists: ['esim'],
    customerType: 'all',
    question: both('Which phones support eSIM?', 'Hvilke telefoner støtter eSIM?'),
    answer: [
      both(
        'iPhones from XS on, Pixels from 3 on, and most phones of the last years.',
        'iPhone fra XS, Pixel fra 3 og de fleste telefoner fra de siste årene.',
      ),
    ],
  },
  {
    id: 6,
    name: 'eSimCallingIos',
    lists: ['esim'],
    customerType: 'all',
    question: both('I cannot call with my new eSIM on iPhone', 'Jeg kan ikke ringe med nytt eSIM på iPhone'),
    answer: [
      both(
        'Open Settings, choose Mobile Data, and see that the new line is turned on. Then restart the phone.',
        'Åpne Innstillinger, velg Mobilnett, og sjekk at den nye linjen er på. Start så telefonen på nytt.',
      ),
    ],
  },
  {
    id: 7,
    name: 'eSimCallingAndroid',
    lists: ['esim'],
    customerType: 'all',
    question: both('I cannot call with my new eSIM on Android', 'Jeg kan ikke ringe med nytt eSIM på Android'),
    answer: [
      both(
        'Open Settings, choose SIMs, and turn the new eSIM on. Then restart the phone.',
        'Åpne Innstillinger, velg SIM-kort, og slå på det nye eSIM-et. Start så telefonen på nytt.',
      ),
    ],
  },
  {
    id: 8,
    name: 'tavikPlussInfo',
    lists: [],
    customerType: 'all',
    question: both('What is tavik+?', 'Hva er tavik+?'),
    answer: [
      both(
        'tavik+ is our own network. Where you have it, you get more data at no extra cost.',
        'tavik+ er vårt eget nett. Der du har det, får du mer data uten å betale ekstra.',
      ),
      both(
        'The icon at the top of the app is yellow when you are on tavik+.',
        'Ikonet øverst i appen er gult når du er på tavik+.',
      ),
    ],
  },
  {
    id: 9,
    lists: ['maxBundleOffering'],
    customerType: 'all',
    question: both('Is unlimited data really unlimited?', 'Er fri data virkelig fri?'),
    answer: [
      both(
        'You can use as much as you like. After the included amount at full speed, the speed goes down.',
        'Du kan bruke så mye du vil. Etter mengden som er inkludert med full fart, går farten ned.',
      ),
    ],
  },
  {
    id: 10,
    lists: ['voiceRoaming'],
    customerType: 'all',
    question: both('What do calls cost outside the EU?', 'Hva koster samtaler utenfor EU?'),
    answer: [
      both(
        'That depends on the country. A roaming package gives you minutes at a fixed price.',
        'Det kommer an på landet. En ringepakke gir deg minutter til fast pris.',
      ),
    ],
  },
  {
    id: 11,
    name: '2GSunsetInfo',
    lists: [],
    customerType: 'all',
    question: both('Does the phone work without 2G?', 'Virker telefonen uten 2G?'),
    answer: [
      both(
        'The 2G network is being closed. Phones that cannot call over 4G will not be able to make calls, not even to emergency numbers.',
        '2G-nettet stenges. Telefoner som ikke kan ringe over 4G, vil ikke kunne ringe, heller ikke til nødnumre.',
      ),
      both(
        'See that the phone that the SIM card is meant for supports VoLTE before you order.',
        'Sjekk at telefonen som SIM-kortet skal brukes i, støtter VoLTE før du bestiller.',
      ),
    ],
  },
];

const headingOf = ({ id, question, customerType }: Question) => ({ id, question, customerType });

const paragraph = (key: string, words: Text) => ({
  _key: key,
  _type: 'block',
  style: 'normal',
  markDefs: [],
  children: [{ _key: `${key}s`, _type: 'span', text: words, marks: [] }],
});

export type OpenRoute = (call: Pick<Call, 'values' | 'query'>) => unknown;

/** The questions for the kind of customer that the query names. */
function choose(query: URLSearchParams, isWanted: (question: Question) => boolean) {
  const customerType = query.get('customerType') ?? 'all';
  return questions
    .filter((one) => [customerType, one.customerType].includes('all') || one.customerType === customerType)
    .filter(isWanted)
    .map(headingOf);
}

const listQuestions =
  (name?: string): OpenRoute =>
  ({ values, query }) =>
    choose(query, ({ lists }) => lists.includes(name ?? values.list ?? ''));

const answerQuestion: OpenRoute = ({ values: { question = '' }, query }) => {
  const asked = questions.find(({ id, name }) => String(id) === question || name === question);
  if (!asked) throw new Refusal(404, { message: 'Nobody has asked this.' });
  return {
    ...headingOf(asked),
    answer: asked.answer.map((words, at) => paragraph(`p${at}`, words)),
    questions: choose(query, ({ id }) => Boolean(asked.followUps?.includes(id))),
  };
};

export const openSupportRoutes: Record<string, OpenRoute> = {
  'GET faq': listQuestions('top'),
  'GET faq/{list}': listQuestions(),
  'GET faq/answers/{question}': answerQuestion,
};

// What else customer service does for those who are signed in.

/** Feedback is read by people; here it only has to be complete. */
const readFeedback: Route = ({ body }) => {
  const rating = Number(field(body, 'rating'));
  if (!(rating >= 1 && rating <= 4) || typeof field(body, 'text') !== 'string') {
    throw new Refusal(400, { message: 'Feedback has one to four stars and a text.' });
  }
};

export const supportRoutes: Record<string, Route> = {
  'GET settings/customerservicechat': ({ customer }) => ({
    externalId: `tavik-${customer.key}`,
    tags: [customer.customer?.isBusinessCustomer ? 'business' : 'private'],
    ...(customer.chatRestoreId !== undefined && { restoreId: customer.chatRestoreId }),
  }),
  'PUT settings/customerservicechat': ({ customer, query }) => {
    customer.chatRestoreId = text(query.get('restoreId'));
  },
  'POST feedback/tavikgateway': (call) => {
    readFeedback(call);
    return { id: call.accounts.newId() };
  },
  'PUT feedback/tavikgateway/{id}': (call) => {
    if (!idOf(call)) throw new Refusal(404);
    return readFeedback(call);
  },
  'GET subscriptions/{id}/remainingterminationfee': (call) => price(breakageFeeOf(own(call), call.now)),
};
