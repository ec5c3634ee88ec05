import { randomBytes } from 'node:crypto';
import { buildCustomers } from './customers/all';
import type { DemoCustomer, Subscription } from './customers/records';
import { calendarOf } from './dates';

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
  at: number;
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
  #changes: Change[] = [];
  #codes = new Map<string, SentCode>();
  /** Customers by the codes that sign them in on the web site. */
  #accessCodes = new Map<string, DemoCustomer>();
  #nextId = 3001;

  constructor(now: () => Date) {
    this.#now = now;
    this.reset();
  }

  reset() {
    this.customers = buildCustomers(calendarOf(this.#now()));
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
    const due = this.#changes.filter((change) => change.at <= now).sort((a, b) => a.at - b.at);
    this.#changes = this.#changes.filter((change) => change.at > now);
    for (const change of due) change.apply();
    return this.customers.find((customer) => customer.key === key);
  }

  later(seconds: number, apply: () => void) {
    this.#changes.push({ at: this.#now().getTime() + seconds * 1000, apply });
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
