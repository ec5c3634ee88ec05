import { signInAddress } from './signInAddress';

it.each([
  ['A+b&1', 'A%2Bb%261'],
  ['A%2Bb%261', 'A%2Bb%261'],
  ['50%#=ø x', '50%25%23%3D%C3%B8%20x'],
])('brings the one-time code %s to the web site whole', (otac, sent) => {
  const [, query] = signInAddress({ customerId: 7, page: 'faktura', otac, darkMode: true }).split('?');
  expect(query).toBe(`customerId=7&page=faktura&otac=${sent}&darkMode=true`);
});
