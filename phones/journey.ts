import assert from 'node:assert/strict';
import { after, before, describe, it } from 'node:test';
import { type Operator, startOperator } from '../operator/main';
import { Phone, type PhoneOptions } from './phone';

interface JourneyOptions extends Pick<PhoneOptions, 'modules' | 'values'> {
  /** Who is signed in without being asked. */
  customer?: string;
}

const phones = [
  { platform: 'android', language: 'nb-NO' },
  { platform: 'ios', language: 'en-US' },
] as const;

let operator: Operator;
before(async () => {
  operator = await startOperator({ freePorts: true, log: () => {} });
});
after(() => operator?.stop());

/**
 * Tells a journey on both phones, each new and with the app just started: in Norwegian on Android, in English on an
 * iPhone. It fails as well when the app logs an error or leaves one uncaught.
 */
export function journey(
  name: string,
  tell: (phone: Phone, operator: Operator) => Promise<void>,
  { customer = 'private', ...options }: JourneyOptions = {},
): void {
  describe(name, () => {
    for (const { platform, language } of phones) {
      it(`on ${platform}`, async () => {
        operator.dials.reset();
        operator.dials.turn({ customer });
        const phone = new Phone({ platform, language, operator, ...options });
        const onRejection = (reason: unknown) => phone.faults.push(String((reason as Error)?.stack ?? reason));
        process.on('unhandledRejection', onRejection);
        try {
          phone.start();
          await tell(phone, operator);
        } finally {
          phone.stop();
          process.off('unhandledRejection', onRejection);
        }
        assert.deepEqual(phone.faults, []);
      });
    }
  });
}

export async function logIn(phone: Phone): Promise<void> {
  await phone.press(['Gå til innlogging', 'Go to login']);
  await phone.see(['Varslingssenter', 'Notification Center']);
}
