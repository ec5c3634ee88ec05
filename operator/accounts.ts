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
  orderedAt: number;
  usualSeconds: number;
  apply(): void;
}

const codeLastsMs = 10 * 60_000;
const triesPerCode = 3;
const confirmationCode = '123456';

/** The demo customers as they stand now; what they order takes effect some time later. */
export class Accounts {
  customers: DemoCustomer[] = [];
  readonly unpaid = new Map<string, Purchase>();
  #now: () => Date;
  #deliverAfter: () => DialSettings['deliverAfter'];
  #changes: Change[] = [];
  #codes = new Map<string, SentCode>();
  /** Customers by the codes that sign them in on the web site. */
  #accessCodes = new Map<string, DemoCustomer>();
  #nextId = 3001;

  constructor(dials: Pick<Dials, 'now' | 'settings'>) {
    this.#now = () => dials.now();
    this.#deliverAfter = () => dials.settings.deliverAfter;
    this.reset();
  }

  reset() {
    this.customers = buildCustomers(calendarOf(this.#now()));
    // Past months are billed before anything new is ordered.
    for (const customer of this.customers) invoicesOf(customer, this.#now());
    this.#changes = [];
    this.#codes.clear();
    this.#accessCodes.clear();
    this.unpaid.clear();
  }

  keys() {
    return this.customers.map(({ key }) => key);
  }

  /** The customer with everything applied that is due by now. */
  find(key: string): DemoCustomer | undefined {
    const now = this.#now().getTime();
    const due = this.#changes.filter((change) => this.#dueAt(change) <= now);
    this.#changes = this.#changes.filter((change) => !due.includes(change));
    for (const change of due.sort((a, b) => this.#dueAt(a) - this.#dueAt(b))) change.apply();
    return this.customers.find((customer) => customer.key === key);
  }

  #dueAt({ orderedAt, usualSeconds }: Change): number {
    const deliverAfter = this.#deliverAfter();
    if (deliverAfter === 'on demand') return Number.POSITIVE_INFINITY;
    return orderedAt + (deliverAfter ?? usualSeconds * 1000);
  }

  /** Applies a change some time from now; the dials can make it sooner or later. */
  later(usualSeconds: number, apply: () => void) {
    this.#changes.push({ orderedAt: this.#now().getTime(), usualSeconds, apply });
  }

  newId(): number {
    const id = this.#nextId;
    this.#nextId += 1;
    return id;
  }

  createAccessCode(customer: DemoCustomer): string {
    const code = randomBytes(16).toString('hex');
    this.#accessCodes.set(code, customer);
    return code;
  }

  findByAccessCode(code: string): DemoCustomer | undefined {
    return this.#accessCodes.get(code);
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
