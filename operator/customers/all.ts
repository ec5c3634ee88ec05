import type { Calendar } from '../dates';
import { dataCustomer } from './dataStates';
import { largeCompanyCustomer } from './largeCompany';
import {
  agreementCustomer,
  breachedCustomer,
  businessCustomer,
  esimCustomer,
  familyCustomer,
  juniorOneTimeCodeCustomer,
  kycCustomer,
  newcomerCustomer,
  oneTimeCodeCustomer,
  ownerCustomer,
  unregisteredUserCustomer,
} from './people';
import { privateCustomer } from './private';
import type { DemoCustomer } from './records';
import { statusesCustomer } from './statuses';

/** In the order of the sign-in page. */
const builders = [
  privateCustomer,
  dataCustomer,
  statusesCustomer,
  ownerCustomer,
  newcomerCustomer,
  businessCustomer,
  agreementCustomer,
  oneTimeCodeCustomer,
  juniorOneTimeCodeCustomer,
  breachedCustomer,
  familyCustomer,
  kycCustomer,
  esimCustomer,
  unregisteredUserCustomer,
  largeCompanyCustomer,
];

export const buildCustomers = (calendar: Calendar): DemoCustomer[] => builders.map((build) => build(calendar));
