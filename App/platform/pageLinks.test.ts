import { Linking } from 'react-native';
import { pageLinks } from './pageLinks';

const isThere = jest.fn((address: string) => address.startsWith('bank:'));
jest.spyOn(Linking, 'openURL').mockImplementation(async (address) => {
  if (!isThere(address)) throw new Error('No app for it');
});

const fallback = `S.browser_fallback_url=${encodeURIComponent('https://bank.example/get?app=1')}`;

/** What becomes of a page's link: [its address, whether it opens here, in another app, or what is loaded instead]. */
it.each([
  ['https://pay.example/2', { isLoaded: true }],
  ['bank://pay?id=1', { opened: 'bank://pay?id=1' }],
  ['javascript:alert(1)', {}],
  ['intent://pay?id=1#Intent;package=evil;component=evil/.Steal;scheme=bank;end', { opened: 'bank://pay?id=1' }],
  [`intent://pay#Intent;scheme=bank;${fallback};end`, { opened: 'bank://pay' }],
  [
    `intent://pay#Intent;scheme=other;${fallback};end`,
    { opened: 'other://pay', shown: 'https://bank.example/get?app=1' },
  ],
  [`intent:#Intent;action=evil;${fallback};end`, { shown: 'https://bank.example/get?app=1' }],
  ['intent://pay#Intent;scheme=other;S.browser_fallback_url=http%3A%2F%2Fbank.example;end', { opened: 'other://pay' }],
  ['intent:///data/tokens#Intent;scheme=file;end', {}],
  ['intent://pay.example/2#Intent;scheme=https;end', { shown: 'https://pay.example/2' }],
  ['intent://back?paid=true#Intent;scheme=app;end', { taken: 'app://back?paid=true' }],
])('%s', async (url, outcome) => {
  isThere.mockClear();
  let taken: string | undefined;
  const load = jest.fn();
  const shouldLoad = (address: string) => {
    if (address.startsWith('app:')) taken = address;
    return !taken;
  };
  const { onShouldStartLoadWithRequest } = pageLinks({ shownHere: /^(https|app):/, shouldLoad }, load);
  const isLoaded = onShouldStartLoadWithRequest({ url });
  await new Promise(setImmediate);
  const [[opened] = [], [shown] = []] = [isThere.mock.lastCall, load.mock.lastCall];
  expect({ isLoaded, taken, opened, shown }).toEqual({ isLoaded: false, ...outcome });
});
