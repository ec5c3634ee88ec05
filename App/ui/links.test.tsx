import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { logger } from '../foundation/logger';
import { openUrl } from '../foundation/openUrl';
import { InlineLink } from './links';

const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
beforeEach(() => open.mockClear());

describe('the opener of outside addresses', () => {
  it.each(['https://tavik.no/?a=data:1', 'tel:+4741234567', 'mailto:a@b.no', 'sms:1933'])('opens %s', async (url) => {
    await openUrl(url);
    expect(open).toHaveBeenCalledWith(url);
  });

  it.each([
    'javascript:alert(1)',
    ' JavaScript:alert(1)',
    'java\nscript:alert(1)',
    '\u0001javascript:alert(1)',
    'data:text/html,x',
    'file:///etc/passwd',
    'blob:https://tavik.no/1',
    'content://contacts',
    '',
    undefined,
  ])('leaves %j closed', async (url) => {
    await openUrl(url);
    expect(open).not.toHaveBeenCalled();
  });

  it('logs what the system refuses, and does not fail', async () => {
    const info = jest.spyOn(logger, 'info');
    const refusal = new Error('No app for this');
    open.mockRejectedValueOnce(refusal);
    await expect(openUrl('tel:1')).resolves.toBe(false);
    expect(info).toHaveBeenCalledWith(refusal);
  });
});

it.each([
  { onPress: undefined, opens: 1 },
  { onPress: () => undefined, opens: 1 },
  { onPress: () => true, opens: 0 },
])('%#: an inline link opens its address unless its own action took over', async ({ onPress, opens }) => {
  render(<InlineLink label="Terms" url="https://tavik.no" onPress={onPress} />);
  fireEvent.press(screen.getByRole('link', { name: 'Terms' }));
  await waitFor(() => expect(open).toHaveBeenCalledTimes(opens));
});
