import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { logger } from '@/foundation/logger';
import { openUrl } from '@/foundation/openUrl';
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

  it('opens an address that is still on its way, by the same rules', async () => {
    const late = (url?: string) => openUrl(Promise.resolve(url));
    expect(
      await Promise.all([late('javascript:alert(1)'), late(), openUrl(Promise.reject(new Error('Offline')))]),
    ).toEqual([false, false, false]);
    expect(open).not.toHaveBeenCalled();
    expect(await late('https://tavik.no')).toBe(true);
  });

  it('logs what the system refuses without the codes and numbers in it, and does not fail', async () => {
    const info = jest.spyOn(logger, 'info');
    const url = 'https://tavik.no/in?page=a&otac=secret';
    open.mockRejectedValueOnce(new Error(`Could not open URL '${url}': no app for ${url}`));
    await expect(openUrl(url)).resolves.toBe(false);
    const logged = new Error("Could not open URL 'https://tavik.no/in': no app for https://tavik.no/in");
    expect(info).toHaveBeenCalledWith(logged);
    open.mockRejectedValueOnce(new Error('Unable to open URL: telprompt:+4741234567'));
    await openUrl('telprompt:+4741234567');
    expect(info).toHaveBeenLastCalledWith(new Error('Unable to open URL: telprompt:'));
    // Known as one that has been reported already.
    const failedRequest = Object.assign(new Error('No answer'), { isRequestError: true });
    await openUrl(Promise.reject(failedRequest));
    expect(info.mock.lastCall?.[0]).toBe(failedRequest);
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
