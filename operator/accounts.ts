import { randomBytes } from 'node:crypto';
import { buildCustomers } from './customers/all';
import { invoicesOf } from './customers/invoices';
import type { DemoCustomer, Subscription } from './customers/records';
import { calendarOf } from './dates';
import type { DialSettings, Dials } from './dials';

/** A code sent to a phone number, until it is used up. */
interface SentCode {
  sentAt: number;
  wrongTries: number;
}

/** Something that is delivered once it is paid for. */
interface Purchase {
  kroner: number;
  deliver(): void;
}

interface Change {
  acceptedAt: number;
  usualSeconds: number;
}

interface Order extends Change {
  apply(): void;
}

interface HeldBack extends Change {
  /** All customers as they were before the change. */
  before: DemoCustomer[];
}

const codeLastsMs = 10 * 60_000;
const triesPerCode = 3;
const confirmationCode = '123456';

/**
 * A number that moves here is in use from its porting time on. Checked with each request, as the customer may have
 * changed that time since the order.
 */
function startMovedNumbers({ subscriptions }: DemoCustomer, now: Date) {
  for (const { record } of subscriptions) {
    const { status, portingTimeUtc } = record;
    if (status !== 'assigning' || !portingTimeUtc || new Date(portingTimeUtc) > now) continue;
    Object.assign(record, { status: 'active', isActive: true });
  }
}

/** The demo customers with all that was accepted; what they order takes effect some time later. */
export class Accounts {
  customers: DemoCustomer[] = [];
  readonly unpaid = new Map<string, Purchase>();
  #now: () => Date;
  #deliverAfter: () => DialSettings['deliverAfter'];
  #orders: Order[] = [];
  #heldBack: HeldBack[] = [];
  #codes = new Map<string, SentCode>();
  /** Keys of customers by the codes that sign them in on the web site. */
  #accessCodes = new Map<string, string>();
  #nextId = 3001;

  constructor(dials: Pick<Dials, 'now' | 'settings'>) {
    this.#now = () => dials.now();
    this.#deliverAfter = () => dials.settings.deliverAfter;
    this.reset();
  }

  reset() {
    this.customers = buildCustomers(calendarOf(this.#now()));
    // `invoicesOf` makes the invoices at its first call. Later, past months would be billed for what has been ordered
    // since.
    for (const customer of this.customers) invoicesOf(customer, this.#now());
    this.#orders = [];
    this.#heldBack = [];
    this.#codes.clear();
    this.#accessCodes.clear();
    this.unpaid.clear();
  }

  keys() {
    return this.customers.map(({ key }) => key);
  }

  /**
   * Runs a request for its customer. A GET reads the data without the changes that are still held back. Any other
   * request works on the data with every accepted change.
   */
  answer<T>(method: string, key: string, run: (customer: DemoCustomer) => T): T {
    this.#deliver();
    const runFor = (customers: DemoCustomer[]) => {
      const customer = customers.find((one) => one.key === key);
      if (!customer) throw new Error(`There is no customer "${key}".`);
      startMovedNumbers(customer, this.#now());
      return run(customer);
    };
    return method === 'GET' ? runFor(this.#shown()) : this.accept(() => runFor(this.customers));
  }

  /** Every change of a customer goes through here, so that the dials can hold back what it shows. */
  accept<T>(change: () => T): T {
    if (this.#deliverAfter() === null) return change();
    const before = structuredClone(this.customers);
    const answer = change();
    this.#heldBack.push({ acceptedAt: this.#now().getTime(), usualSeconds: 0, before });
    return answer;
  }

  /** Carries out an order after the time that it usually takes. */
  later(usualSeconds: number, apply: () => void) {
    // With the dial set, `accept` holds back the whole change, this part of it included.
    if (this.#deliverAfter() !== null) apply();
    else this.#orders.push({ acceptedAt: this.#now().getTime(), usualSeconds, apply });
  }

  #deliver() {
    const now = this.#now().getTime();
    const due = this.#orders.filter((order) => this.#dueAt(order) <= now);
    this.#orders = this.#orders.filter((order) => !due.includes(order));
    for (const order of due.sort((a, b) => this.#dueAt(a) - this.#dueAt(b))) order.apply();
  }

  /** The customers as they were before the first change that is still held back. */
  #shown(): DemoCustomer[] {
    const now = this.#now().getTime();
    const next = this.#heldBack.findIndex((change) => this.#dueAt(change) > now);
    this.#heldBack = next < 0 ? [] : this.#heldBack.slice(next);
    return this.#heldBack[0]?.before ?? this.customers;
  }

  #dueAt({ acceptedAt, usualSeconds }: Change): number {
    const deliverAfter = this.#deliverAfter();
    if (deliverAfter === 'on demand') return Number.POSITIVE_INFINITY;
    return acceptedAt + (deliverAfter ?? usualSeconds * 1000);
  }

  newId(): number {
    const id = this.#nextId;
    this.#nextId += 1;
    return id;
  }

  createAccessCode(customer: DemoCustomer): string {
    const code = randomBytes(16).toString('hex');
    this.#accessCodes.set(code, customer.key);
    return code;
  }

  findByAccessCode(code: string): DemoCustomer | undefined {
    const key = this.#accessCodes.get(code);
    return this.customers.find((customer) => customer.key === key);
  }

  endAccessCode(code: string) {
    this.#accessCodes.delete(code);
  }

  sendCode(customer: DemoCustomer, subscription: Subscription) {
    this.#codes.set(`${customer.key} ${subscription.record.id}`, { sentAt: this.#now().getTime(), wrongTries: 0 });
  }

  checkCode(customer: DemoCustomer, subscription: Subscription, code: unknown) {
    const key = `${customer.key} ${subscription.record.id}`;
    const sent = this.#codes.get(key);
    if (!sent || this.#now().getTime() - sent.sentAt > codeLastsMs) return 'expired';
    if (sent.wrongTries >= triesPerCode) return 'numberOfTriesExceeded';
    if (code !== confirmationCode) {
      sent.wrongTries += 1;
      return sent.wrongTries >= triesPerCode ? 'numberOfTriesExceeded' : 'invalid';
    }
    this.#codes.delete(key);
    return 'valid';
  }
}
