import type { ConsentRecord } from '@/session/queries/generated/consents';
import { answerItem, createUpdate, isUnanswered, keepEdits, toggleChannel } from './consents';

const item = (answer: Partial<ConsentRecord>): ConsentRecord => ({
  id: 'news',
  heading: 'News',
  displayName: '',
  agree: null,
  ...answer,
});

it('answers for all channels of a kind at once, and leaves the others', () => {
  expect(answerItem('consent', item({ sendSoMe: null }), true)).toEqual(
    item({ agree: true, sendEmail: true, sendSms: true, sendSoMe: null }),
  );
  expect(answerItem('reservation', item({ agree: true, sendSoMe: true }), false)).toEqual(
    item({ agree: false, sendEmail: false, sendSms: false, sendSoMe: false }),
  );
});

it.each([
  ['consent', { agree: null }, 'sendSms', { agree: true, sendSms: true }],
  ['consent', { agree: true, sendSms: true }, 'sendSms', { agree: false, sendSms: false }],
  [
    'consent',
    { agree: true, sendEmail: true, sendSms: true },
    'sendSms',
    { agree: true, sendEmail: true, sendSms: false },
  ],
  [
    'consent',
    { agree: true, sendSms: true, sendSoMe: true },
    'sendSms',
    { agree: false, sendSms: false, sendSoMe: true },
  ],
  ['reservation', { agree: false }, 'sendSoMe', { agree: true, sendSoMe: true }],
] as const)('a %s of %j with %s turned is %j', (kind, before, channel, after) => {
  expect(toggleChannel(kind, item(before), channel)).toEqual(item(after));
});

it.each([
  ['consent', { agree: true, sendEmail: true }, { agree: true, sendEmail: true, sendSms: false }],
  ['consent', { agree: true }, { agree: false, sendEmail: false, sendSms: false }],
  ['consent', { agree: false, sendSms: true }, { agree: false, sendEmail: false, sendSms: true }],
  ['reservation', { agree: true, sendSoMe: true }, { agree: true, sendEmail: false, sendSms: false, sendSoMe: true }],
] as const)('a %s of %j is sent as %j', (kind, answer, choice) => {
  expect(createUpdate(kind, { publicConsentId: 'set', list: [] }, [item(answer)])).toEqual({
    publicConsentId: 'set',
    channel: 'none',
    emailRecipient: '',
    msisdn: '',
    consentAndReservations: [{ id: 'news', ...choice }],
  });
});

it('leaves alone what the customer has not touched', () => {
  const list = [item({ id: 'calls', agree: true }), item({ agree: true, sendSoMe: true })];
  const answers = [list[0]!, toggleChannel('reservation', list[1]!, 'sendSoMe')];
  const { consentAndReservations } = createUpdate('reservation', { publicConsentId: 'set', list }, answers);
  expect(consentAndReservations.map(({ agree }) => agree)).toEqual([true, false]);
});

it('keeps what was edited since the save when the list comes anew', () => {
  const [saved, received] = [false, true].map((agree) => ['news', 'offers'].map((id) => item({ id, agree })));
  const edited = [item({ id: 'news', agree: false }), item({ id: 'offers', agree: null })];
  expect(keepEdits(received ?? [], edited, saved ?? [])).toEqual([
    item({ id: 'news', agree: true }),
    item({ id: 'offers', agree: null }),
  ]);
});

it('does not count a missing answer as a no', () => {
  expect([null, false, true].map((agree) => isUnanswered(item({ agree })))).toEqual([true, false, false]);
});
