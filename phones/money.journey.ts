import assert from 'node:assert/strict';
import { mock } from 'node:test';
import { journey, logIn } from './journey';
import type { Phone } from './phone';
import type { View } from './views';

async function orderTopUp(phone: Phone): Promise<void> {
  await logIn(phone);
  await phone.press(['Vis databruk', 'Show usage']);
  await phone.press(['Ekstra datapakker i Norge og EU', 'Top-ups in Norway and the EU']);
  await phone.press(['Velg', 'Select'], 'button');
  await phone.see('10 GB');
  await phone.press(['Bekreft', 'Confirm'], 'button');
}

const isToppedUp = [/15.4 GB gjenstår av 22 GB/, /15.4 GB remaining of 22 GB/] as const;

journey('tops up, and shows it on the feed', async (phone, operator) => {
  operator.dials.turn({ deliverAfter: 0 });
  await orderTopUp(phone);
  await phone.see(['Suksess!', 'Success!']);
  if (phone.isIos) await phone.press('Close', 'button');
  else phone.pressBack();
  await phone.press(/^(👍 .*)$/);
  await phone.press(['Tilbake', 'Back'], 'button');
  await phone.press(['Tilbake', 'Back'], 'button');
  await phone.see(isToppedUp);
});

for (const isLost of [false, true]) {
  const outcome = isLost ? 'got lost in the background' : 'had not come';
  journey(`tells of an order whose answer ${outcome} when the phone ended the app`, async (phone, operator) => {
    operator.dials.turn({ deliverAfter: 'on demand' });
    const send = globalThis.fetch;
    const hasArrived = new Promise<void>((resolve) => {
      mock.method(globalThis, 'fetch', async (...request: Parameters<typeof fetch>) => {
        const answer = await send(...request);
        if (request[1]?.method !== 'POST' || !String(request[0]).includes('topups')) return answer;
        resolve();
        if (!isLost) return new Promise(() => {});
        phone.setAppState('background');
        throw new Error('The connection broke');
      });
    });
    await orderTopUp(phone);
    await hasArrived;
    mock.restoreAll();
    if (isLost) await phone.see(['Bestill på nytt', 'Order again'], 'button');

    phone.start();
    await phone.see([/Sjekk forsiden om noen minutter før du bestiller/, /Check your home page in a few minutes/]);
    await phone.see([/^Du har 45 % data igjen/, /^You have 45 % data left/]);
    operator.dials.turn({ deliverAfter: 0 });
    await phone.see(isToppedUp);
    phone.start();
    await phone.see(isToppedUp);
    await phone.seeGone([/Vi fikk ikke svar/, /We got no answer/]);
  });
}

/** Invoices are called by their months. */
const invoice = /^\p{L}+ \d{4}$/u;

journey('leads back from the payment to the invoice, and not to the warning in between', async (phone) => {
  await logIn(phone);
  await phone.press(['Faktura', 'Invoices']);
  await phone.see(invoice, 'button');
  const [, overdue] = phone.look().filter(({ name, role }) => role === 'button' && invoice.test(name));
  await phone.press(overdue?.name ?? '', 'button');
  await phone.press(['Betal nå', 'Pay now'], 'button');
  await phone.see(['En purring er på vei', 'A reminder is on its way']);
  await phone.press(['Betal nå', 'Pay now'], 'button');
  await phone.press(['Tilbake', 'Back'], 'button');
  await phone.see(['KID-nummer', 'KID number']);
  await phone.seeGone(['En purring er på vei', 'A reminder is on its way']);
});

const showsPdf = ({ props, children }: View): boolean =>
  /Tavik_Faktura\.pdf/.test(JSON.stringify([props.path, props.newSource])) || children.some(showsPdf);

journey('shows the PDF of an invoice, and keeps it beyond a logout only if it was downloaded', async (phone) => {
  await logIn(phone);
  await phone.press(['Faktura', 'Invoices']);
  await phone.press(invoice, 'button');
  await phone.press(['Åpne faktura', 'Open invoice'], 'button');
  await phone.see(['Last ned PDF', 'Download PDF'], 'button');
  assert.match([...phone.files].join(), /^file:[^,]*Tavik_Faktura\.pdf,%PDF/);
  assert.ok(phone.look().some(({ view }) => showsPdf(view)));
  if (phone.isIos) {
    await phone.killPage('Invoice');
    await phone.press('Try again', 'button');
    await phone.see('Download PDF', 'button');
  }

  if (!phone.isIos) await phone.press('Last ned PDF', 'button');
  await phone.press(['Profil', 'Profile']);
  await phone.press(['Logg ut', 'Log out'], 'button');
  await phone.see(['Velkommen', 'Welcome']);
  assert.match(
    [...phone.files].join(),
    phone.isIos ? /^$/ : /^content:\/\/Download\/[^,]*Tavik_Faktura\.pdf,%PDF[^,]*$/,
  );
});

journey('pays an invoice, comes back to it, and offers no second payment after a logout', async (phone, operator) => {
  operator.dials.turn({ deliverAfter: 'on demand' });
  await logIn(phone);
  await phone.press(['Faktura', 'Invoices']);
  await phone.see(invoice, 'button');
  const newest = phone.look().find(({ name }) => invoice.test(name))?.name ?? '';
  await phone.press(newest, 'button');
  await phone.press(['Betal nå', 'Pay now'], 'button');
  await phone.killPage(['Betal nå', 'Pay now']);
  await phone.press(['Prøv igjen', 'Try again'], 'button');
  await phone.submitPage(['Betal nå', 'Pay now']);
  await phone.see(['Betaling fullført', 'Payment succeeded']);
  await phone.see(newest, 'header');
  await phone.seeGone(['Betal nå', 'Pay now']);

  await phone.press(['Profil', 'Profile']);
  await phone.press(['Logg ut', 'Log out'], 'button');
  await logIn(phone);
  await phone.press(['Faktura', 'Invoices']);
  await phone.press(newest, 'button');
  await phone.see(['KID-nummer', 'KID number']);
  await phone.seeGone(['Betal nå', 'Pay now']);
});
