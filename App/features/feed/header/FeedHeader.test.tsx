import '@/session/testServer';
import {
  act,
  cleanup,
  fireEvent,
  render,
  screen,
  waitFor,
  waitForElementToBeRemoved,
} from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { selfServiceApi } from '@/session/queries/endpointApi';
import { USER_NOTIFICATION } from '@/session/requests/actionTypes';
import { toggleNotificationCenter } from '@/session/state/notifications';
import { persistor, store } from '@/session/store/store';
import { type Answer, answerWith, requests, signIn } from '@/session/testServer';
import { FeedTitle } from './FeedTitle';
import { NetworkProvidersIndicator } from './NetworkProvidersIndicator';
import { TavikNetworkInformationModal } from './TavikNetworkInformationModal';

beforeAll(async () => {
  await persistor.restored;
  await signIn();
});
afterEach(() => {
  cleanup();
  store.dispatch(selfServiceApi.util.resetApiState());
});

describe('the network indicator', () => {
  const indicator = (shouldRefresh = false) => (
    <Provider store={store}>
      <NetworkProvidersIndicator shouldRefresh={shouldRefresh} />
    </Provider>
  );
  const answer = (showNetworkIndicator: boolean, status: Answer) =>
    answerWith(({ url }) => (url === '/api/appstate' ? { body: { showNetworkIndicator } } : status));
  const onNet = { body: [{ subscriptionId: 1, networkStatus: 'onNet' }] };
  const count = (path: string) => requests.filter(({ url }) => url === path).length;

  it.each([
    ['yellow on the own network', true, onNet, 'You are on tavik+'],
    ['grey when the status cannot be had', true, { status: 500 }, 'You are outside tavik+'],
    ['absent when the server does not want it', false, onNet, undefined],
    ['absent without a status', true, { body: null }, undefined],
  ])('is %s', async (_look, isWanted, status, value) => {
    answer(isWanted, status);
    render(indicator());
    await waitForElementToBeRemoved(() => screen.getByRole('progressbar'));
    expect(screen.queryByLabelText('Status for tavik+')?.props.accessibilityValue.text).toBe(value);
  });

  it('asks the server again with each refresh of the feed, and keeps its look meanwhile', async () => {
    answer(true, onNet);
    const { rerender } = render(indicator());
    await screen.findByLabelText('Status for tavik+');
    const before = count('/api/appstate');
    rerender(indicator(true));
    expect(screen.getByLabelText('Status for tavik+')).toBeOnTheScreen();
    await waitFor(() => expect(count('/api/appstate')).toBe(before + 1));
  });

  it('comes back with the status of now', async () => {
    answer(false, onNet);
    const { rerender } = render(indicator());
    await waitForElementToBeRemoved(() => screen.getByRole('progressbar'));
    answer(true, { body: [{ subscriptionId: 1, networkStatus: 'offNet' }] });
    rerender(indicator(true));
    const pill = await screen.findByLabelText('Status for tavik+');
    await waitFor(() => expect(pill.props.accessibilityValue.text).toBe('You are outside tavik+'));
  });
});

it('counts unfolded notices in the title, but neither while the feed first loads nor when there are none', () => {
  const notice = (id: string) => ({ notificationIds: [id], notificationType: 'changeOwnership', text: id });
  const list = (...ids: string[]) =>
    store.dispatch({ type: USER_NOTIFICATION.successType, payload: { notifications: ids.map(notice) } });
  list('1', '2', '3');
  store.dispatch(toggleNotificationCenter());
  const title = (isParentLoading: boolean) => (
    <Provider store={store}>
      <FeedTitle title="Bakken Bygg AS" isOpen isParentLoading={isParentLoading} />
    </Provider>
  );
  const { rerender } = render(title(true));
  expect(screen.queryByText('3 notifications')).toBeNull();
  rerender(title(false));
  expect(screen.getByText('3 notifications')).toBeOnTheScreen();
  act(() => void list());
  expect(screen.queryByText('0 notifications')).toBeNull();
});

it('explains the network after a failed first try, and closes', async () => {
  const goBack = jest.fn();
  let answer: Answer = { status: 500 };
  answerWith(({ url }) => (url === '/api/faq/answers/tavikPlussInfo?customerType=all' ? answer : { status: 404 }));
  render(<TavikNetworkInformationModal navigation={{ goBack }} />);
  expect(await screen.findByText('Could not load questions.')).toBeOnTheScreen();
  answer = { body: { question: 'What is tavik+?' } };
  fireEvent.press(screen.getByText('Retry'));
  expect(await screen.findByText('What is tavik+?')).toBeOnTheScreen();
  expect(screen.queryByText('Retry')).toBeNull();
  for (const button of screen.getAllByRole('button', { name: 'Close' })) fireEvent.press(button);
  expect(goBack).toHaveBeenCalledTimes(2);
});
