import assert from 'node:assert/strict';
import { journey, logIn } from './journey';

/** What the phone's screen reader was told to say. */
const said: string[] = [];
const say = (text: string) => void said.push(text);
const yes = (done: (isOn: boolean) => void) => done(true);
const screenReader = {
  addListener() {},
  removeListeners() {},
  announceForAccessibility: say,
  announceForAccessibilityWithOptions: say,
  isTouchExplorationEnabled: yes,
  getCurrentVoiceOverState: yes,
};

journey(
  'a screen reader says once what became of an order',
  async (phone, operator) => {
    await logIn(phone);
    await phone.press(['Vis databruk', 'Show usage']);
    await phone.press(['Ekstra datapakker i Norge og EU', 'Top-ups in Norway and the EU']);
    await phone.press(['Velg', 'Select'], 'button');
    const refusal = { status: 400, body: { detail: 'Not today' }, times: 1 };
    operator.dials.turn({ paths: { 'POST api/subscriptions/1001/topups/*': refusal } });
    said.length = 0;
    await phone.press(['Bekreft', 'Confirm'], 'button');
    await phone.see('Not today');
    await phone.press(['Bekreft', 'Confirm'], 'button');
    await phone.see(['Suksess!', 'Success!']);
    assert.deepEqual(said, ['Not today', phone.isIos ? 'Success!' : 'Suksess!']);
  },
  { modules: { AccessibilityInfo: screenReader, AccessibilityManager: screenReader } },
);
