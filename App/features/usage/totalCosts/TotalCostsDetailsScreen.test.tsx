import '@/session/testServer';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { formatCost } from '@/foundation/formatting';
import { selfServiceApi } from '@/session/queries/endpointApi';
import { renewTags } from '@/session/requests/changes';
import { persistor, store } from '@/session/store/store';
import { type Answer, answerWith, signIn } from '@/session/testServer';
import { renderScreen } from '@/ui/testScreen';
import { TotalCostsDetailsScreen } from './TotalCostsDetailsScreen';

const subscription = { msisdn: '40001001', costItems: [] };

it('tells what failed, and then of each subscription at least what it has cost', async () => {
  await persistor.restored;
  await signIn();
  let costs: Answer = { body: null };
  let invoices: Answer | Promise<Answer> = { status: 500 };
  answerWith(({ url }) => (url === '/api/costs' ? costs : invoices));
  renderScreen(<TotalCostsDetailsScreen navigation={{ goBack() {} } as never} route={{} as never} />);
  const pressAgain = async () => fireEvent.press(await screen.findByRole('button', { name: 'Try again' }));
  await waitFor(() => expect(screen.queryByRole('progressbar')).not.toBeOnTheScreen());
  expect(screen.queryByText(/kr$/)).toBeNull();

  const subscriptionCosts = [
    { ...subscription, subscriptionId: 1, username: 'Kari', cost: 349, costItems: [{ title: 'Plan', cost: 299 }] },
    { ...subscription, subscriptionId: 2, username: 'Ola', cost: 50 },
  ];
  costs = { body: { totalCost: 399, subscriptionCosts } };
  await pressAgain();
  expect(await screen.findByText('Ola')).toBeOnTheScreen();
  expect(screen.getAllByText(/kr$/).map(({ props }) => props.children)).toEqual([399, 299, 50].map(formatCost));

  let answer: (invoices: Answer) => void = () => {};
  invoices = new Promise<Answer>((resolve) => {
    answer = resolve;
  });
  await pressAgain();
  await screen.findByRole('progressbar');
  answer({ body: [] });
  await waitFor(() => expect(screen.queryByRole('progressbar')).not.toBeOnTheScreen());
  expect(screen.queryByRole('button', { name: 'Try again' })).toBeNull();
});

it('names the month of the sum as Norway counts it, also on a page that is left open over its end', async () => {
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.parse('2027-01-31T23:50+01:00'));
  await signIn();
  store.dispatch(selfServiceApi.util.resetApiState());
  let invoices = 0;
  answerWith(({ url }) => {
    if (url === '/api/costs') return { body: { totalCost: 399, subscriptionCosts: [] } };
    if (url !== '/api/invoices') return { body: [] };
    invoices += 1;
    return { body: [{ documentId: String(invoices) }] };
  });
  renderScreen(<TotalCostsDetailsScreen navigation={{ goBack() {} } as never} route={{} as never} />);
  await screen.findByText(/in January/);
  now.mockReturnValue(Date.parse('2027-02-01T00:10+01:00'));
  act(() => renewTags(['Invoice']));
  await waitFor(() => expect(invoices).toBe(2));
  expect(screen.getByText(/in January/)).toBeOnTheScreen();
  act(() => renewTags(['Costs']));
  expect(await screen.findByText(/in February/)).toBeOnTheScreen();
  now.mockRestore();
});

it('names each user as the list of subscriptions does, and as the costs do where she is not in the list', async () => {
  await signIn();
  store.dispatch(selfServiceApi.util.resetApiState());
  const subscriptionCosts = [
    { ...subscription, subscriptionId: 1, username: 'Kari', cost: 349 },
    { ...subscription, subscriptionId: 2, username: 'Ola', cost: 50 },
  ];
  answerWith(({ url }) => {
    if (url === '/api/costs') return { body: { totalCost: 399, subscriptionCosts } };
    return { body: url === '/api/invoices' ? [] : [{ id: 1, username: 'Nora' }] };
  });
  renderScreen(<TotalCostsDetailsScreen navigation={{ goBack() {} } as never} route={{} as never} />);
  expect(await screen.findByText('Nora')).toBeOnTheScreen();
  expect(screen.getByText('Ola')).toBeOnTheScreen();
  expect(screen.queryByText('Kari')).toBeNull();
});
