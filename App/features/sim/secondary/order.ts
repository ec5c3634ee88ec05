import type { Address } from '@/foundation/records';
import type { StringTypes } from '@/localization';
import type { SelfServiceApiBlModelsOrderSlaveSimServices } from '@/session/queries/generated/subscriptions';
import { type Check, isValidEmail, type Rule, type Rules, required } from '@/ui/forms/rules';
import type { NamedAddress } from '../screens';
import type { SecondarySimService } from '../simCards/simCard';

export type SecondarySimOrder = SelfServiceApiBlModelsOrderSlaveSimServices;
type Delivery = SecondarySimOrder['deliveryInfo'];

/** An eSIM, a card by post, or one that the customer has picked up. */
export type SimType = 'eSim' | 'pSim' | 'simFromStore';

/** What the form holds. From `recipientName` on, it only counts for companies. */
export interface SecondarySimForm {
  simType: SimType;
  icc: string;
  forwardSmsToSorbel: boolean;
  recipientName: string;
  address: Address;
  contactName: string;
  contactEmail: string;
}

export const emptyForm: SecondarySimForm = {
  simType: 'eSim',
  icc: '',
  forwardSmsToSorbel: false,
  recipientName: '',
  address: { streetAddress: '', postCode: '', city: '' },
  contactName: '',
  contactEmail: '',
};

const matches = (pattern: RegExp, message: string): Check => ({ test: (text) => pattern.test(text ?? ''), message });
const atLeast = (length: number, message: string): Rule => [
  { test: (text) => (text ?? '').trim().length >= length, message },
];

type Texts = StringTypes['OrderSecondarySim']['errors'];

/** Only what the chosen kind of SIM needs is asked for. */
export function getSecondarySimRules(
  texts: Texts,
  isBusiness: boolean,
): (form: SecondarySimForm) => Rules<SecondarySimForm> {
  const delivery: Rules<SecondarySimForm> = {
    recipientName: atLeast(3, texts.recipientName),
    address: {
      streetAddress: atLeast(3, texts['address.streetAddress']),
      postCode: [matches(/^\d{4}$/, texts['address.postCode'])],
      city: atLeast(2, texts['address.city']),
    },
    contactName: atLeast(3, texts.contactName),
    contactEmail: [required(texts.contactEmail), { test: isValidEmail, message: texts.contactEmailTavikError }],
  };
  return ({ simType }) => {
    if (simType === 'simFromStore') return { icc: [matches(/^\d{19,20}$/, texts.sim)] };
    return simType === 'pSim' && isBusiness ? delivery : {};
  };
}

type ChosenService = Pick<SecondarySimService, 'simServiceType'>;

function createOrder(
  { simServiceType }: ChosenService,
  { simType, icc = '', forwardSms = false }: { simType: SimType; icc?: string; forwardSms?: boolean },
  deliveryInfo: Delivery = null,
): SecondarySimOrder {
  return {
    slaveSimServices: [
      {
        simServiceType,
        orderSim: simType === 'pSim',
        icc: simType === 'simFromStore' ? icc : null,
        forwardSms: forwardSms && simServiceType === 'sorbel',
        isEsim: simType === 'eSim',
        eSimActivationEmailAddress: null,
      },
    ],
    deliveryInfo,
  };
}

/** Watches take eSIMs alone. */
export const getWatchOrder = (service: ChosenService): SecondarySimOrder => createOrder(service, { simType: 'eSim' });

function getDelivery(form: SecondarySimForm, isBusiness: boolean, customAddress: NamedAddress | undefined): Delivery {
  if (form.simType !== 'pSim') return null;
  if (isBusiness) {
    const { recipientName: customerName, address, contactName, contactEmail } = form;
    return { customerName, address, contactName, contactEmail };
  }
  return customAddress ? { customerName: customAddress.name, address: customAddress } : null;
}

/** Without an address the card goes to the registered one. */
export const getPostData = (
  service: ChosenService,
  form: SecondarySimForm,
  isBusiness: boolean,
  customAddress: NamedAddress | undefined,
): SecondarySimOrder =>
  createOrder(
    service,
    { simType: form.simType, icc: form.icc, forwardSms: form.forwardSmsToSorbel },
    getDelivery(form, isBusiness, customAddress),
  );
