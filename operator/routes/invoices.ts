import { type Call, field, found, type Route, text } from '../call';
import { balanceOf, invoicesOf, postponementOf } from '../customers/invoices';
import { Refusal } from '../http';
import { createPdf } from '../invoicePdf';
import { both, type Text } from '../language';

const findInvoice = ({ customer, values, now }: Call) =>
  found(invoicesOf(customer, now).find(({ documentId }) => documentId === values.invoice));

const postpone: Route = (call) => {
  const invoice = findInvoice(call);
  const { isPostponable, dueDate } = postponementOf(invoice);
  if (!isPostponable) {
    throw new Refusal(400, { detail: call.language === 'no' ? 'Fakturaen kan ikke utsettes.' : 'It is too late.' });
  }
  invoice.dueDate = dueDate;
};

const pdf: Route = (call) => {
  const { documentDate, dueDate, amount, accountNumber, kid } = findInvoice(call);
  return createPdf([
    'Faktura fra Tavik',
    call.customer.user.fullName,
    `Fakturadato: ${documentDate}`,
    `Forfall: ${dueDate}`,
    `Beløp: ${amount} kr`,
    `Konto: ${accountNumber}`,
    `KID: ${kid}`,
  ]);
};

/** Changes of how invoices are sent take a while. */
function changeDelivery({ accounts, customer }: Call, change: object) {
  const record = found(customer.customer);
  accounts.later(20, () => Object.assign(record, change));
}

const changeEmail: Route = (call) => {
  const invoiceEmail = text(field(call.body, 'newEmail'));
  if (!invoiceEmail) throw new Refusal(400);
  changeDelivery(call, { invoiceEmail, invoiceType: 'email' });
};

const changeAddress: Route = (call) => {
  if (!text(field(call.body, 'streetAddress'))) throw new Refusal(400);
  changeDelivery(call, { invoiceAddress: call.body, invoiceType: 'paper' });
};

const paragraph = (key: string, words: Text, link?: string) => ({
  _key: key,
  _type: 'block',
  style: 'normal',
  markDefs: link ? [{ _key: `${key}l`, _type: 'link', href: link }] : [],
  children: [{ _key: `${key}s`, _type: 'span', text: words, marks: link ? [`${key}l`] : [] }],
});

const aboutEfaktura = [
  paragraph(
    'what',
    both(
      'With eFaktura your invoices come straight to your bank and to Vipps. You approve them there, and pay no invoice fee.',
      'Med eFaktura kommer fakturaene rett til nettbanken og Vipps. Du godkjenner dem der, og slipper fakturagebyr.',
    ),
  ),
  paragraph(
    'how',
    both(
      'Open Vipps, choose Payments and then eFaktura, and say yes to invoices from Tavik.',
      'Åpne Vipps, velg Betalinger og så eFaktura, og si ja til fakturaer fra Tavik.',
    ),
  ),
  paragraph(
    'more',
    both('Read more on our web site', 'Les mer på nettsidene våre'),
    'https://www.tavik.example/efaktura',
  ),
];

const findAgreement = (kind: 'equipmentUpgradeAgreements' | 'downPaymentAgreements'): Route => {
  return ({ customer, values }) =>
    found(customer.agreements[kind].find(({ agreementNumber }) => agreementNumber === values.agreement));
};

export const invoiceRoutes: Record<string, Route> = {
  'GET invoices': ({ customer, now, bankIdAddress }) =>
    invoicesOf(customer, now).map((invoice) => ({
      ...invoice,
      paymentUrl: invoice.canPayNow ? new URL(`payment/${invoice.documentId}`, bankIdAddress).href : undefined,
    })),
  'GET invoices/balance': ({ customer }) => balanceOf(customer),
  'GET invoices/{invoice}/postpone': (call) => postponementOf(findInvoice(call)),
  'POST invoices/{invoice}/postpone': postpone,
  'GET v2/invoices/vippsinfo': () => ({ content: aboutEfaktura }),
  'GET v2/invoices/{invoice}': pdf,
  'POST customer/invoice-email': changeEmail,
  'PUT customer/invoiceaddress': changeAddress,
  'GET agreements/equipmentupgrades/{agreement}': findAgreement('equipmentUpgradeAgreements'),
  'GET agreements/downpayments/{agreement}': findAgreement('downPaymentAgreements'),
};
