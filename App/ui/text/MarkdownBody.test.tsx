import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo, Linking } from 'react-native';
import { MarkdownBody } from './MarkdownBody';

const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
beforeEach(() => open.mockClear());
// The first load may take longer than a query waits.
beforeAll(() => import('./MarkdownText'));

it.each([
  { text: '3. a\n4. b', markers: ['1.', '2.'] },
  { text: '1) a\n2) b', markers: ['1)', '2)'] },
  { text: '1. a\n   - b\n   - c\n2. d', markers: ['1.', '1.', '2.', '2.'] },
  { text: '- a\n- b', markers: [] },
])('numbers the list $text', async ({ text, markers }) => {
  render(<MarkdownBody>{text}</MarkdownBody>);
  await screen.findByText('a');
  expect(screen.queryAllByText(/^\d+[.)]$/).map(({ props }) => props.children)).toEqual(markers);
});

it('takes a text for bold that ends with a blank', async () => {
  render(<MarkdownBody>{'**Choose** one: **Enable LTE ** or **none**'}</MarkdownBody>);
  await screen.findByText('Choose one: Enable LTE  or none');
  screen.getByText('Enable LTE');
});

it('opens the link that was pressed, with a screen reader as well', async () => {
  const follow = jest.spyOn(AccessibilityInfo, 'addEventListener');
  render(<MarkdownBody>{'See **our** [terms](https://a.no) or [ask](https://b.no)'}</MarkdownBody>);
  fireEvent.press(await screen.findByRole('link', { name: 'ask' }));
  await waitFor(() => expect(open).toHaveBeenLastCalledWith('https://b.no'));

  const calls: unknown[][] = follow.mock.calls;
  const report = calls.find(([event]) => event === 'screenReaderChanged')?.[1] as (on: boolean) => void;
  await act(async () => report(true));
  fireEvent.press(screen.getByRole('link', { name: 'See our terms or ask' }));
  await waitFor(() => expect(open).toHaveBeenLastCalledWith('https://a.no'));
  const last = screen.getAllByRole('link').at(-1);
  expect(last).toHaveTextContent('ask');
  if (last) fireEvent.press(last);
  await waitFor(() => expect(open).toHaveBeenLastCalledWith('https://b.no'));
});
