import { validateVoiceMailPin } from './pin';

const messages = { length: 'length', sequential: 'sequential', repeated: 'repeated' };

it.each([
  ['', 'length'],
  ['407', 'length'],
  ['3456', 'sequential'],
  ['3210', 'sequential'],
  ['7777', 'repeated'],
  ['9012', undefined],
  ['1232', undefined],
  ['7778', undefined],
])('judges the PIN %j: %s', (pin, message) => expect(validateVoiceMailPin(pin, messages)).toBe(message));
