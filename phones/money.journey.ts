import { journey, logIn } from './journey';

journey('tops up, and shows it on the feed', async (phone, operator) => {
  operator.dials.turn({ deliverAfter: 0 });
  await logIn(phone);
  await phone.press(['Vis databruk', 'Show usage']);
  await phone.press(['Ekstra datapakker i Norge og EU', 'Top-ups in Norway and the EU']);
  await phone.press(['Velg', 'Select'], 'button');
  await phone.see('10 GB');
  await phone.press(['Bekreft', 'Confirm'], 'button');
  await phone.see(['Suksess!', 'Success!']);
  if (phone.isIos) await phone.press('Close', 'button');
  else phone.pressBack();
  await phone.press(/^(👍 .*)$/);
  await phone.press(['Tilbake', 'Back'], 'button');
  await phone.press(['Tilbake', 'Back'], 'button');
  await phone.see([/14.5 GB gjenstår av 20 GB/, /14.5 GB remaining of 20 GB/]);
});

/** Invoices are called by their months. */
const invoice = /^\p{L}+ \d{4}$/u;

journey('pays an invoice, and comes back to it', async (phone) => {
  await logIn(phone);
  await phone.press(['Faktura', 'Invoices']);
  await phone.see(invoice, 'button');
  const newest = phone.look().find(({ name }) => invoice.test(name))?.name ?? '';
  await phone.press(newest, 'button');
  await phone.press(['Betal nå', 'Pay now'], 'button');
  await phone.submitPage(['Betal nå', 'Pay now']);
  await phone.see(['Betaling fullført', 'Payment succeeded']);
  await phone.see(newest, 'header');
  await phone.seeGone(['Betal nå', 'Pay now']);
});
