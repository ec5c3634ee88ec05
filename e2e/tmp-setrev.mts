import { startApp } from './app';
import type { Page } from 'playwright-core';

const [only = '', variantNames = 'light-en,dark-nb,small'] = process.argv.slice(2);
const variants: Record<string, object> = {
  'light-en': { colorScheme: 'light', locale: 'en-US', viewport: { width: 390, height: 1500 } },
  'dark-nb': { colorScheme: 'dark', locale: 'nb-NO', viewport: { width: 390, height: 1500 } },
  small: { colorScheme: 'light', locale: 'nb-NO', viewport: { width: 320, height: 1400 } },
  'small-en': { colorScheme: 'dark', locale: 'en-US', viewport: { width: 320, height: 1400 } },
};
const row = (name: string | RegExp) => (page: Page) => page.getByRole('button', { name }).first().click();
const id = (testId: string) => (page: Page) => page.getByTestId(testId).first().click();
const back = (page: Page) => page.goBack();
type Step = [string, ((page: Page) => Promise<unknown>)?];
const hub = (subscriptionId: number) => `/settings/services?subscriptionId=${subscriptionId}`;
const walks: Record<string, { customer: string; path: string; steps: Step[] }> = {
  private: { customer: 'private', path: hub(1001), steps: [
    ['hub'],
    ['mobile', id('SubscriptionMobileServices')],
    ['forward', row(/svarer|answer/)],
    ['', back], ['busy', row(/opptatt|busy/)], ['', back], ['mutex', row(/nummeret mitt|my number/)], ['', back],
    ['pin', row(/PIN/)], ['', back], ['', back],
    ['barring', id('SubscriptionBarring')],
    ['data', row(/EU/)], ['', back], ['cpa', row(/innhold|content/)], ['', back],
    ['limit', row(/Din bel/)], ['limitsheet', id('permanentLimit')], ['', back], ['limitsheet2', id('temporaryLimit')], ['', back], ['', back],
    ['clbs', row(/^Dizudavo/)], ['clbsopen', row(/EU/)], ['clbsask', id('costControlSwitch')], ['', row(/Cancel|Avbryt/)], ['', back], ['', back],
    ['phonebook', id('PhoneBookScreen')], ['phonebookhide', id('checkboxExcludeFromPhoneBook')],
  ] },
  junior: { customer: 'private', path: hub(1003), steps: [['hub'], ['barring', id('SubscriptionBarring')], ['detail', row(/EU/)], ['', back], ['', back], ['mobile', id('SubscriptionMobileServices')], ['', back], ['phonebook', id('PhoneBookScreen')]] },
  other: { customer: 'private', path: hub(1002), steps: [['hub'], ['barring', id('SubscriptionBarring')], ['', back], ['phonebook', id('PhoneBookScreen')]] },
  router: { customer: 'private', path: hub(1004), steps: [['hub'], ['mobile', id('SubscriptionMobileServices')], ['ip', row(/IP/)], ['', back], ['', back], ['barring', id('SubscriptionBarring')], ['', back], ['phonebook', id('PhoneBookScreen')]] },
  business: { customer: 'business', path: '/settings/services', steps: [['hub'], ['additional', id('B2BAdditionalServices')], ['smscopy', row(/SMS/)], ['', back], ['mail', row(/e-post|e-mail/)], ['', back], ['', back], ['company', id('DuvureduveveSettings')], ['companydetail', row(/Frav|Absence/)], ['', back], ['', back], ['barring', id('SubscriptionBarring')], ['data', row(/EU/)], ['', back], ['limit', row(/Din bel/)], ['', back], ['', back], ['phonebook', id('PhoneBookScreen')]] },
  frozen: { customer: 'statuses', path: hub(1101), steps: [['hub'], ['mobile', id('SubscriptionMobileServices')], ['detail', row(/svarer|answer/)], ['', back], ['pin', row(/PIN/)], ['', back], ['', back], ['barring', id('SubscriptionBarring')], ['limit', row(/Din bel/)], ['', back], ['', back], ['phonebook', id('PhoneBookScreen')]] },
  lost: { customer: 'statuses', path: hub(1104), steps: [['hub']] },
  terminated: { customer: 'statuses', path: hub(1102), steps: [['hub']] },
  code: { customer: 'onetimecode', path: hub(1601), steps: [['hub'], ['mobile', id('SubscriptionMobileServices')], ['detail', row(/svarer|answer/)], ['', back], ['pin', row(/PIN/)], ['', back], ['', back], ['barring', id('SubscriptionBarring')], ['data', row(/EU/)], ['', back], ['limit', row(/Din bel/)], ['', back], ['clbs', row(/^Dizudavo/)]] },
  codejunior: { customer: 'onetimecode-junior', path: hub(1602), steps: [['hub'], ['mobile', id('SubscriptionMobileServices')], ['detail', row(/svarer|answer/)]] },
  tiers: { customer: 'data', path: '/abonnement/1207/tjenester/netflix/aktivering', steps: [['tiers'], ['', async (p) => p.getByRole('radio', { name: /^Premium/ }).click()], ['confirm', id('changeTier')]] },
  activate: { customer: 'statuses', path: '/abonnement/1100/tjenester/netflix/aktivering', steps: [['view']] },
  nosupport: { customer: 'statuses', path: '/abonnement/1103/tjenester/netflix/aktivering', steps: [['view']] },
};

const app = await startApp();
for (const variant of variantNames.split(',')) {
  for (const [name, { customer, path, steps }] of Object.entries(walks)) {
    if (only && !only.split(',').includes(name)) continue;
    app.operator.dials.reset();
    app.operator.dials.turn({ customer });
    const page = await app.open({ ...variants[variant], path });
    page.setDefaultTimeout(6000);
    page.on('console', (m) => m.type() === 'error' && !/Failed to load resource/.test(m.text()) && console.log(`${variant} ${name} console:`, m.text().slice(0, 200)));
    let number = 0;
    try {
      await page.getByTestId('loginButton').click();
      await page.waitForTimeout(2500);
      for (const [shot, act] of steps) {
        if (act) { await act(page); await page.waitForTimeout(700); }
        if (shot) await page.screenshot({ path: `/tmp/setrev/pics/${name}-${String(++number).padStart(2, '0')}-${shot}-${variant}.png` });
      }
    } catch (error) {
      console.log(`${variant} ${name} after ${number}:`, String(error).slice(0, 300));
      await page.screenshot({ path: `/tmp/setrev/pics/${name}-FAULT-${variant}.png` });
    }
    await page.context().close();
  }
}
console.log(app.faults);
await app.stop();
