import '../../../session/testServer';
import { fireEvent, screen } from '@testing-library/react-native';
import { formatCost } from '../../../foundation/formatting';
import { persistor } from '../../../session/store';
import { type Answer, answerWith, signIn } from '../../../session/testServer';
import { renderScreen } from '../../../ui/testScreen';
import { TotalCostsDetailsScreen } from './TotalCostsDetailsScreen';

const subscription = { msisdn: '40001001', costItems: [] };

it('tells what failed, and then of each subscription at least what it has cost', async () => {
  await persistor.restored;
  await signIn();
  let costs: Answer = { body: null };
  answerWith(({ url }) => (url === '/api/costs' ? costs : { body: [] }));
  renderScreen(<TotalCostsDetailsScreen navigation={{ goBack() {} } as never} route={{} as never} />);
  const again = await screen.findByRole('button', { name: 'Try again' });
  expect(screen.queryByText(/kr$/)).toBeNull();

  const subscriptionCosts = [
    { ...subscription, subscriptionId: 1, username: 'Kari', cost: 349, costItems: [{ title: 'Plan', cost: 299 }] },
    { ...subscription, subscriptionId: 2, username: 'Ola', cost: 50 },
  ];
  costs = { body: { totalCost: 399, subscriptionCosts } };
  fireEvent.press(again);
  expect(await screen.findByText('Ola')).toBeOnTheScreen();
  expect(screen.getAllByText(/kr$/).map(({ props }) => props.children)).toEqual([399, 299, 50].map(formatCost));
});
