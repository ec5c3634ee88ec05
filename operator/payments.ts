/*
 * Serves one payment page for two kinds of debt, told apart by the last segment of the path: an
 * order waiting in accounts.unpaid, put there by payingFirst in dataproducts.ts, or else an
 * invoice with that document id. A POST to the page's own address pays, and other methods show the
 * form. An order is answered with a page of thanks, while a paid invoice sends the browser on to
 * redirectUrl.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import type { Accounts } from './accounts';
import { invoicesOf, settle } from './customers/invoices';
import { pathOf, Refusal, sendPage } from './http';
import { languageOf } from './language';
import { customerPage, escapeHtml } from './signInPage';

const texts = {
  en: {
    title: 'Pay your invoice',
    purchase: 'Pay for your order',
    stand: 'A stand-in: no money is moved.',
    pay: 'Pay',
    paid: 'Paid. You can go back to the app.',
    outside: 'Pay outside the app',
  },
  no: {
    title: 'Betal fakturaen din',
    purchase: 'Betal for bestillingen din',
    stand: 'Dette er en kulisse: ingen penger flyttes.',
    pay: 'Betal',
    paid: 'Betalt. Du kan gå tilbake til appen.',
    outside: 'Betal utenfor appen',
  },
};

/** Stands in for the page that takes payments; afterwards it leads back to the address it was given. */
export function createPayments(accounts: Accounts, now: () => Date, isOwnAddress: (address: string) => boolean) {
  return (request: IncomingMessage, response: ServerResponse) => {
    const { pathname, searchParams } = pathOf(request);
    const wanted = pathname.split('/').pop() ?? '';
    const language = languageOf(searchParams.get('language'));
    const { title, purchase, stand, pay, paid, outside } = texts[language];
    const { host, 'user-agent': browser = '' } = request.headers;
    // On Android, payment pages open other apps by such links. This one opens the page itself, outside of the app.
    const elsewhere = escapeHtml(`intent://${host}${request.url}#Intent;scheme=http;end`);
    const form = (kroner: number) =>
      `<p>${stand}</p><form method="post"><button id="pay">${pay} ${kroner} kr</button></form>
${/Android/.test(browser) ? `<p><a href="${elsewhere}">${outside}</a></p>` : ''}`;

    const order = accounts.unpaid.get(wanted);
    if (order) {
      const isPaid = request.method === 'POST';
      if (isPaid) {
        // Removed before the delivery is accepted, so a repeated POST finds no order here and
        // cannot deliver twice.
        accounts.unpaid.delete(wanted);
        accounts.accept(order.deliver);
      }
      sendPage(response, customerPage(purchase, isPaid ? `<p>${paid}</p>` : form(order.kroner), language));
      return;
    }
    const invoice = accounts.customers
      .flatMap((customer) => invoicesOf(customer, now()))
      .find(({ documentId }) => documentId === wanted);
    const redirect = searchParams.get('redirectUrl') ?? '';
    if (!invoice) throw new Refusal(404, { message: 'There is no such invoice to pay.' });
    // Checked ahead of the payment below, since this address goes into the Location header once
    // the invoice is settled.
    if (!isOwnAddress(redirect)) throw new Refusal(400, { message: 'This page leads back to our own app only.' });
    // The browser's Back button leads here again from the app.
    if (!invoice.canPayNow) return sendPage(response, customerPage(title, `<p>${paid}</p>`, language));

    if (request.method === 'POST') {
      // The invoice is settled first; its status turns to 'paid' 60 seconds later, by way of
      // accounts.later.
      accounts.accept(() => {
        settle(invoice, now());
        accounts.later(60, () => Object.assign(invoice, { status: 'paid' }));
      });
      // A 303 makes the browser fetch the next page with GET, so reloading that page does not send
      // the payment again.
      response.writeHead(303, { Location: redirect }).end();
      return;
    }
    sendPage(response, customerPage(title, form(invoice.remainingAmount ?? 0), language));
  };
}
