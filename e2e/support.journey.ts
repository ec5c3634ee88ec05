import assert from 'node:assert/strict';
import { after, before, beforeEach, describe, it } from 'node:test';
import type { BrowserContextOptions, Page } from 'playwright-core';
import { type App, startApp } from './app';

describe('support', () => {
  let app: App;
  before(async () => {
    app = await startApp();
  });
  beforeEach(() => app.reset());
  after(async () => {
    await app?.stop();
    assert.deepEqual(app.faults, []);
  });

  async function openTab(options?: BrowserContextOptions): Promise<Page> {
    const page = await app.signIn('private', options);
    await page.getByTestId('customerService').click();
    await page.getByTestId('contactChatOrPhoneSection').waitFor();
    return page;
  }

  it('helps people who cannot log in, and lets them go back', async () => {
    const page = await app.open();
    await page.getByTestId('supportButton').click();
    await page.getByText('Who may order for the company? (Business)').waitFor();
    await page.getByTestId('contactChatOrPhoneSection').waitFor();
    assert.equal(await page.getByText('Weekdays').count(), 1);
    await page.getByText('00 00 00 03').waitFor();
    assert.equal(await page.getByTestId('GiveFeedbackButton').count(), 0);
    await page.getByTestId('goBack').click();
    await page.getByTestId('loginButton').waitFor();
  });

  it('asks for everything once, however late the subscriptions come', async () => {
    app.operator.dials.turn({ customer: 'private', paths: { 'api/v2/subscriptionlist': { delay: 'on demand' } } });
    const page = await app.open();
    // The page waits five seconds for this answer. With its clock stopped it goes on waiting.
    await page.clock.setFixedTime(Date.now());
    const asked: string[] = [];
    page.on('request', (request) => {
      const [subject] = /api\/faq|contactInformation/.exec(request.url()) ?? [];
      if (subject) asked.push(subject);
    });
    await page.getByTestId('loginButton').click();
    await page.getByTestId('customerService').click();
    await page.getByTestId('customerServiceScrollView').getByRole('progressbar').first().waitFor();
    app.operator.dials.turn({ paths: {} });
    await page.getByTestId('contactChatOrPhoneSection').waitFor();
    assert.deepEqual(asked, ['api/faq', 'contactInformation']);
  });

  it('answers questions that lead to others', async () => {
    const page = await openTab();
    await page.getByText('Why is my invoice higher than usual?').click();
    await page.getByText('You find every charge in the app').waitFor();
    await page.getByText('1. Can I postpone an invoice?').click();
    await page.getByText('Yes, most invoices can be postponed').waitFor();
    await page.getByText('1. Why is my invoice higher than usual?').click();
    await page.goBack();
    await page.getByText('Yes, most invoices can be postponed').waitFor();
    await page.goBack();
    await page.goBack();
    await page.getByTestId('faqCard').waitFor();
  });

  it('keeps Norwegian hours for somebody far away', async () => {
    const page = await app.signIn('private', { timezoneId: 'Asia/Tokyo' });
    const tab = page.getByTestId('customerService');
    await tab.waitFor();
    // Tuesday evening in Norway.
    await page.clock.setSystemTime(new Date('2026-03-10T20:30:00Z'));
    await tab.click();
    await page.getByTestId('customerServicePhone').click();
    await page.getByText('Please contact us during opening hours').waitFor();
  });

  it('takes feedback, also at the second try', async () => {
    const page = await openTab({ locale: 'nb-NO', colorScheme: 'dark' });
    await page.getByTestId('GiveFeedbackButton').click();
    await page.getByTestId('star3').click();
    await page.getByTestId('feedbackComment').fill('Fin app');
    app.operator.dials.turn({ paths: { 'api/feedback/*': { status: 500 } } });
    await page.getByTestId('feedbackSubmit').click();
    await page.getByRole('button', { name: 'Prøv igjen' }).click();
    app.operator.dials.turn({ paths: {} });
    await page.getByTestId('feedbackSubmit').click();
    await page.getByText('Takk for din tilbakemelding!').waitFor();
  });

  it('tells whoever has left that a comment did not arrive, over an open sheet as well', async () => {
    const page = await openTab();
    await page.getByTestId('GiveFeedbackButton').click();
    await page.getByTestId('star3').click();
    await page.getByTestId('feedbackComment').fill('Nice');
    app.operator.dials.turn({ paths: { 'api/feedback/*': { status: 500, delay: 'on demand' } } });
    await page.getByTestId('feedbackSubmit').click();
    await page.goBack();
    await page.getByTestId('faqCard').waitFor();
    await page.getByTestId('feed').click();
    await page.getByText('Maintenance in').first().click();
    // Begins before the message is there, as that soon goes again. A click also fails if something covers it.
    const press = page.getByText('An error occurred in our servers').click();
    app.operator.dials.turn({ paths: { 'api/feedback/*': { status: 500 } } });
    await press;
  });

  it('stays useful while other services are down', async () => {
    app.operator.dials.turn({
      paths: { messages: { status: 500 }, 'api/faq': { status: 500 }, '*/data/query/*': { status: 500 } },
    });
    const page = await app.open();
    await page.getByTestId('supportButton').click();
    await page.getByText('We could not establish a connection to the announcements server.').waitFor();
    await page.getByText('Could not fetch opening hours').waitFor();
    await page.getByText('Data and MMS settings').waitFor();
    app.operator.dials.turn({ paths: { 'api/faq': { delay: 'on demand' } } });
    await page.getByTestId('faqCard').getByRole('button', { name: 'Retry' }).click();
    await page.getByTestId('faqCard').getByRole('progressbar').waitFor();
    app.operator.dials.turn({ paths: {} });
    await page.getByTestId('faqCard').getByRole('button').nth(1).waitFor();
    await page.getByTestId('refetch').click();
    await page.getByTestId('customerServicePhone').waitFor();
    await page.getByTestId('reloadOperationalMessages').click();
    await page.getByText('You may lose coverage for a few minutes').waitFor();
  });
});
