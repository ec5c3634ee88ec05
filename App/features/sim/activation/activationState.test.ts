import { EsimActivationState } from '@/platform/esimMocks';
import type { ESimActivation } from '@/session/state/eSimActivation';
import { type ActivationFacts, getEsimActivationState } from './activationState';

const order = { icc: '1', activationCode: 'LPA', simServiceType: 'mainSim', status: 'notInstalled' };
const activation = { isActivating: false, hasActivated: false, error: null, iccid: '' };
const ready: ActivationFacts = {
  icc: '1',
  page: { sanityId: 'activateEsim' },
  isPageLoading: false,
  isCheckingSupport: false,
  isSupported: true,
  isAskingForOrders: false,
  hasOrdersFailed: false,
  order,
  activation,
  hasStarted: false,
  hasWifi: true,
};
const downloading = (changes: Partial<ESimActivation>) => ({ activation: { ...activation, iccid: '1', ...changes } });
const failed = downloading({ error: { reason: 'PhoneBlocked' } });
const unlisted = { order: undefined };
const fetchFailed = { ...unlisted, hasOrdersFailed: true };

it.each([
  ['BeforeActivation', 'with an older list', { isAskingForOrders: true }],
  ['NoWifi', 'without Wi-Fi', { hasWifi: false }],
  ['EsimNotSupported', 'on a phone that can’t, Wi-Fi or not', { isSupported: false, hasWifi: false }],
  ['SanityError', 'without its texts', { page: null, isSupported: false }],
  ['Loading', 'while an older list lacks the eSIM', { ...unlisted, isAskingForOrders: true }],
  ['EsimNotFound', 'when the list lacks the eSIM', unlisted],
  ['EsimError', 'when there is no list to be had', fetchFailed],
  ['EsimLocked', 'for an order that failed, Wi-Fi or not', { order: { ...order, status: 'failed' }, hasWifi: false }],
  [
    'Activating',
    'while it downloads, whatever the network does',
    { ...fetchFailed, ...downloading({ isActivating: true }) },
  ],
  ['Activated', 'when the order has left the list', { ...unlisted, ...downloading({ hasActivated: true }) }],
  ['Activated', 'when the list can’t be had afterwards', { ...fetchFailed, ...downloading({ hasActivated: true }) }],
  ['ActivatingOtherEsim', 'while another downloads', downloading({ isActivating: true, iccid: '2' })],
  ['ActivationFailed', 'after a failure on this screen', { ...failed, hasStarted: true }],
  ['BeforeActivation', 'after an earlier failure', failed],
] as const)('%s %s', (state, _when, changes) => {
  expect(EsimActivationState[getEsimActivationState({ ...ready, ...changes })]).toBe(state);
});
