import type { IncomingMessage, ServerResponse } from 'node:http';
import type { Accounts } from './accounts';
import { invoicesOf, settle } from './customers/invoices';
import { pathOf, Refusal, sendPage } from './http';
import { languageOf } from './language';
import { customerPage } from './signInPage';

const texts = {
  en: { title: 'Pay your invoice', stand: 'A stand-in: no money is moved.', pay: 'Pay' },
  no: { title: 'Betal fakturaen din', stand: 'Dette er en kulisse: ingen penger flyttes.', pay: 'Betal' },
};

/** Stands in for the page that takes payments; afterwards it leads back to the address it was given. */
export function createPayments(accounts: Accounts, now: () => Date, isOwnAddress: (address: string) => boolean) {
  return (request: IncomingMessage, response: ServerResponse) => {
    const { pathname, searchParams } = pathOf(request);
    const wanted = pathname.split('/').pop();
    const invoice = accounts.customers
      .flatMap((customer) => invoicesOf(customer, now()))
      .find(({ documentId, canPayNow }) => documentId === wanted && canPayNow);
    const redirect = searchParams.get('redirectUrl') ?? '';
    if (!invoice) throw new Refusal(404, { message: 'There is no such invoice to pay.' });
    if (!isOwnAddress(redirect)) throw new Refusal(400, { message: 'This page leads back to our own app only.' });

    if (request.method === 'POST') {
      settle(invoice, now());
      accounts.later(60, () => Object.assign(invoice, { status: 'paid' }));
      response.writeHead(303, { Location: redirect }).end();
      return;
    }
    const language = languageOf(searchParams.get('language'));
    const { title, stand, pay } = texts[language];
    const form = `<p>${stand}</p><form method="post"><button id="pay">${pay} ${invoice.remainingAmount} kr</button></form>`;
    sendPage(response, customerPage(title, form, language, false));
  };
}
