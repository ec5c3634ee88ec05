import { Languages } from '@/foundation/vocabulary';
import { getPaymentAddress, isOnVipps } from './address';

const app = 'tavik://app.tavik.example';
const back = (id: string) => encodeURIComponent(`${app}/invoices/details?documentId=${id}&paymentSucceeded=true`);

it.each([
  ['987', 'https://pay.example/987', Languages.en, `https://pay.example/987?redirectUrl=${back('987')}&language=en`],
  [
    '987',
    'https://pay.example/?id=1',
    Languages.nb,
    `https://pay.example/?id=1&redirectUrl=${back('987')}&language=no`,
  ],
  ['9&8', 'https://pay.example/9', Languages.en, `https://pay.example/9?redirectUrl=${back('9%268')}&language=en`],
  ['987', 'http://pay.example/987', Languages.en, undefined],
  ['987', 'javascript:alert(1)//https://pay.example', Languages.en, undefined],
  ['987', undefined, Languages.en, undefined],
  ['', 'https://pay.example/987', Languages.en, undefined],
])('invoice %j at %s in %s', (documentId, paymentUrl, language, address) => {
  expect(getPaymentAddress({ documentId, paymentUrl }, language, app)).toBe(address);
});

it.each([
  ['https://api.vipps.no/dwo-api-application/v1/deeplink/vippsgateway?v=2', true],
  ['https://apitest.vipps.no/pay', true],
  ['http://api.vipps.no/pay', false],
  ['https://api.vipps.no.evil.example/', false],
  ['https://evil.example/?next=https://api.vipps.no/', false],
  ['about:blank', false],
])('%s belongs to the payment app: %s', (address, expected) => {
  expect(isOnVipps(address)).toBe(expected);
});
