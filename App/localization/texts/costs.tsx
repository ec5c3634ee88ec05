import type { StyleProp, TextStyle } from 'react-native';
import { formatPrice } from '@/foundation/formatting';
import { buildValue } from '@/platform/build';
import { TextWithStyledFont } from '@/ui/base/text';
import type { Pair } from '../both';
import { both, same } from '../both';
import { counted } from '../counted';
import { webPage } from '../webPage';

const paymentPage = `${buildValue('MOBILE_PAYMENT_HOST')}/min-side`;

const invoiceStatuses = new Map<string, Pair<string>>([
  ['paid', both('Paid', 'Betalt')],
  ['postDue', both('Past due', 'Forfalt')],
  ['unpaid', both('Unpaid', 'Ubetalt')],
  ['reserved', both('Reserved', 'Reservert')],
]);

export const ConfirmTopUp = {
  confirmTitle: both('Your order', 'Din bestilling'),
  successTitle: both('Success!', 'Suksess!'),
  successDescription: both(
    'Data is ordered and will soon be added to your subscription',
    'Data er bestilt og er nå på vei til ditt abonnement.',
  ),
  successInfo: both(
    'We will send you an SMS when the top-up is added to your subscription',
    'Vi sender deg en SMS når dataen er overført til abonnementet',
  ),
};

export const CostCard = {
  title: both('Spent this period', 'Kostnader'),
  bottom_button_label: both('Detailed spend', 'Kostnadsoversikt'),
  owner_pays: both('Not invoiced to you', 'Utenfor faktura'),
  your_costs: {
    start: same(''),
    highlighted: both('Estimated spend so far', 'Foreløpige kostnader'),
    end: both(
      (monthName: string) => `in ${monthName}`,
      (monthName) => `i ${monthName}`,
    ),
  },
};

export const CostDetails = {
  title: both('Detailed spend', 'Kostnader'),
  accrued_costs: {
    highlighted: both('Spending so far', 'Foreløpige kostnader'),
    end: both(
      (monthName: string) => `in ${monthName}`,
      (monthName) => `i ${monthName}`,
    ),
  },
  terms: both('Usage charges can be delayed', 'Kostnader kan være forsinket'),
  included_vat: both('All prices include VAT', 'Alle priser for private abonnement er inkl. mva.'),
  excluded_vat: both(
    'All prices exclude VAT',
    'Priser for bedriftsabonnement er eks. mva, med mindre annet er oppgitt.',
  ),
  strex: {
    infoText: both(
      'In order to protect your rights regarding privacy, tavik does not have access to see your details through Strex.',
      'For å ivareta dine rettigheter knyttet til personvern har ikke tavik anledning til å se detaljer på dine betalingstransaksjoner via Strex.',
    ),
    rerArirUrl: same(paymentPage),
    rerArirLink: both(
      (onPress: () => void, linkText: string, style: StyleProp<TextStyle>) => (
        <TextWithStyledFont>
          Log in at{' '}
          <TextWithStyledFont style={style} onPress={onPress}>
            {linkText}
          </TextWithStyledFont>{' '}
          to get details on all payments charged to your phone.
        </TextWithStyledFont>
      ),
      (onPress, linkText, style) => (
        <TextWithStyledFont>
          Logg deg inn på{' '}
          <TextWithStyledFont style={style} onPress={onPress}>
            {linkText}
          </TextWithStyledFont>{' '}
          for oversikt over alle betalinger gjort over mobilregningen din.
        </TextWithStyledFont>
      ),
    ),
    strexUrl: same(webPage('/produkt/strex')),
    strexLink: both(
      (onPress: () => void, style: StyleProp<TextStyle>) => (
        <TextWithStyledFont>
          Read more about{' '}
          <TextWithStyledFont style={style} onPress={onPress}>
            Strex
          </TextWithStyledFont>{' '}
          here.
        </TextWithStyledFont>
      ),
      (onPress, style) => (
        <TextWithStyledFont>
          Les mer om{' '}
          <TextWithStyledFont style={style} onPress={onPress}>
            Strex
          </TextWithStyledFont>{' '}
          her.
        </TextWithStyledFont>
      ),
    ),
  },
};

export const Costs = {
  monthly_costs: both('Monthly charge', 'Faste kostnader'),
  oneTime_costs: both('Other costs', 'Andre kostnader'),
  domestic_costs: both('Cost Norway', 'Kostnader Norge'),
  international_costs: both('Cost outside of Norway', 'Kostnader utland'),
  domestic_data: same('Data'),
  international_data: both('Data abroad', 'Data utland'),
  domestic_voice: both('Voice', 'Tale'),
  international_voice: both('Voice abroad', 'Tale utland'),
  domestic_sms_mms: both('SMS and MMS', 'SMS og MMS'),
  international_sms_mms: both('SMS and MMS abroad', 'SMS og MMS utland'),
  domestic_service: both('Services', 'Innholdstjenester'),
  expandable: {
    amount: both('Amount', 'Mengde'),
    duration: both('Duration', 'Varighet'),
    count: both('Count', 'Antall'),
    phone_number: both('Phone number', 'Telefonnummer'),
    tariffDescription: both('Description', 'Beskrivelse'),
    cpaCompany: both('Provider', 'Leverandør'),
    cpaProduct: both('Product', 'Tjeneste'),
  },
  no_cost: both('No costs', 'Ingen kostnader'),
  no_historical_cost: both(
    'Cannot show historical data for this category',
    'Kan ikke vise historisk data for denne kategorien',
  ),
};

export const Invoice = {
  settings: {
    title: both('Invoice settings', 'Fakturainnstillinger'),
    paper: both('Paper invoice by mail', 'Papirfaktura i posten'),
    email: both('Invoice sent to the following email address:', 'Faktura sendt til følgende e-postadresse:'),
    efaktura: same('eFaktura'),
    navigateToSettingsButtonText: both('Invoice settings', 'Valg for faktura'),
  },
};

export const InvoiceSettings = {
  navbarTitle: both('Invoice settings', 'Faktura-innstillinger'),
  invoiceIsSentTo: both('Invoice is sent to', 'Faktura sendes til'),
  successMessage: both('Invoice settings updated', 'Fakturavalg er oppdatert'),
  requestErrorText: both(
    'Could not update invoice settings. Try again in a little while!',
    'Kunne ikke oppdatere fakturavalg. Prøv igjen litt senere!',
  ),
  awaitingChange: both(
    'We are currently updating your invoice settings. To make changes, please try again a bit later.',
    'Vi oppdaterer fakturainnstillingene dine. For å gjøre endringer, prøv igjen litt senere.',
  ),
  paperSection: {
    title: both('Paper invoice', 'Papirfaktura'),
    price: both(
      (fee: number) => `Fee: ${formatPrice(fee)} per invoice`,
      (fee) => `Avgift: ${formatPrice(fee)} per faktura`,
    ),
  },
  emailSection: {
    title: both('Invoice by email', 'E-postfaktura'),
    warning: both(
      'If you change to paper invoice, you cannot change back to an invoice by e-mail.',
      'Endrer du til papirfaktura kan du ikke endre tilbake til e-postfaktura.',
    ),
  },
  eFakturaSection: {
    title: same('eFaktura'),
    description: both(
      'eFaktura is the easiest way to pay bills! In addition to avoiding paper invoices, you also avoid invoice fees. If you want eFaktura, you can order this in your online banking or through Vipps.',
      'eFaktura er den aller enkleste måten å betale regninger på! I tillegg til å slippe papirfakturaer, slipper du også fakturaavgift. Ønsker du eFaktura kan dette bestilles i din nettbank eller via VIPPS.',
    ),
    readMore: both('Read more on eFaktura', 'Les mer om eFaktura'),
    activeText: both(
      'If you want to terminate eFaktura, do this under settings in your online bank.',
      'Ønsker du å skru av eFaktura gjør du dette under innstillinger i din nettbank.',
    ),
  },
  avtaleGiroSection: {
    title: both('Avtalegiro without notice of withdrawal', 'Avtalegiro uten trekkvarsel'),
    activeText: both(
      'Cancellation of Avtalegiro (Automatic Direct Debit) must be done under settings in your online bank.',
      'Sletting av Avtalegiro må gjøres i nettbanken din.',
    ),
  },
};

export const Invoices = {
  no_invoices: both('You have not received any invoices yet.', 'Du har ikke mottatt noen faktura ennå.'),
  no_invoices_owner: both(
    'Your invoices are handled by someone else. For business subscriptions, only company administrators can view invoices.',
    'Dine fakturaer blir administrert av noen andre. For bedriftsabonnement kan bare bedriftsadministratorer se fakturaer.',
  ),
  original_amount: both('Invoice amount', 'Fakturabeløp'),
  partially_paid_amount: both('Paid amount', 'Delvis betalt'),
  download_button_label: both('Open invoice', 'Åpne faktura'),
  pay_now_button_label: both('Pay now', 'Betal nå'),
  payment_succeeded: both('Payment succeeded', 'Betaling fullført'),
  account: both('Account number', 'Kontonummer'),
  kid_nr: both('KID number', 'KID-nummer'),
  error_fetching: both(
    'We were unable to contact our server. Can you please check your internet connection?',
    'Vi klarte ikke å kontakte serveren vår. Kan du sjekke om du har nett?',
  ),
  title: both('Invoices', 'Fakturaer'),
  show_invoices_accessibility_label: both('Show invoices', 'Vis fakturaer'),
  details_title: both('Invoice', 'Faktura'),
  future_due_date: both(
    (date: string) => `Due ${date}`,
    (date) => `Forfaller ${date}`,
  ),
  past_due_date: both(
    (date: string) => `Was due ${date}`,
    (date) => `Forfalt ${date}`,
  ),
  relative_future_due_date: both(
    (days: number) => (days <= 0 ? 'Due today' : `Due in ${counted(days, 'day', 'days')}`),
    (days) => (days <= 0 ? 'Forfaller i dag' : `Forfaller om ${counted(days, 'dag', 'dager')}`),
  ),
  relative_past_due_date: both(
    (days: number) => `Was due ${counted(days, 'day', 'days')} ago`,
    (days) => `Forfalt for ${counted(days, 'dag', 'dager')} siden`,
  ),
  invoice_paid_at: both(
    (date: string) => `Paid ${date}`,
    (date) => `Betalt ${date}`,
  ),
  reserved: both(
    (date: string) => `Reserved ${date}`,
    (date) => `Reservert ${date}`,
  ),
  copy_text_accessibility_hint: both('Copies value to clipboard.', 'Kopierer til utklippstavlen.'),
  text_copied_message: both('Copied to clipboard.', 'Kopierte til utklippstavlen.'),
  status: both(
    (status: string) => invoiceStatuses.get(status)?.[0] ?? 'Unknown',
    (status) => invoiceStatuses.get(status)?.[1] ?? 'Ukjent',
  ),
  see_invoices_for_otp: both(
    'You cannot view invoices when logged in with SMS code',
    'Du kan ikke se fakturaer når du er logget inn med SMS-kode',
  ),
  see_invoices_for_company: both('See invoices for your company', 'Se fakturaer for bedriften'),
  see_invoices_for_company_descr: both(
    'You can find company invoices on Vessa',
    'Du kan finne bedriftsfakturaer på Vessa',
  ),
  invoice_not_found: both(
    "Oops, we didn't find the invoice you were looking for",
    'Oi, vi fant ikke fakturaen du lette etter',
  ),
  avtaleGiro_postpone_info: both(
    'You have AvtaleGiro scheduled for the due date; remember to change this in your internet bank.',
    'Du har AvtaleGiro som er satt til forfall, husk å endre dette i din nettbank.',
  ),
  postpone_navigation_button: both('Postpone invoice', 'Utsett faktura'),
  postpone_invoice_title: both('Postpone invoice', 'Utsett faktura'),
  postpone_info: both('You can postpone this invoice to ', 'Du kan utsette denne fakturaen til '),
  postpone_now_button: both('Postpone invoice now', 'Utsett faktura nå'),
  postpone_confirm_title: both(
    (month: string, newDueDate: string) => `Postpone invoice for ${month} to ${newDueDate}`,
    (month, newDueDate) => `Utsett faktura for ${month} til ${newDueDate}`,
  ),
  postpone_confirm_subtitle: both('Are you sure?', 'Helt sikker?'),
  postpone_confirm_description: both(
    'You can postpone 6 invoices per 12 months.',
    'Du kan utsette 6 fakturaer i løpet av 12 måneder.',
  ),
  postpone_confirm_button: both('Postpone invoice', 'Utsett faktura'),
  postpone_success_title: both(
    (month: string) => `Invoice postponed for ${month}`,
    (month) => `Faktura utsatt for ${month}`,
  ),
  postpone_success_description: both(
    (newDueDate: string) => `New due date is ${newDueDate}`,
    (newDueDate) => `Ny forfallsdato er ${newDueDate}`,
  ),
  postpone_success_close_button: both('To invoice', 'Til faktura'),
  strike_through_accessibility_hint: both('Strikethrough text', 'Gjennomstreket tekst'),
  invoice_balance_title: both('Amount to be credited', 'Beløp til gode'),
  invoice_balance_description: both(
    'The amount will be deducted from your next invoice',
    'Beløpet vil bli trukket fra på neste faktura',
  ),
};
