import '@/session/testServer';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { answerWith, signIn } from '@/session/testServer';
import { renderInNavigator } from '@/ui/testScreen';
import { customerRecord, homeAddress, person } from '../../../operator/customers/base';
import { OrderReplacementSIMScreen } from './replacement/OrderReplacementSIMScreen';
import { OrderSecondarySimScreen } from './secondary/OrderSecondarySimScreen';

const customer = customerRecord(person('Ingrid', 'Solberg'), {
  legalAddress: { ...homeAddress, streetAddress: 'Nyveien 1' },
});

it.each([
  ['the own record of the owner', { isSubscriptionOwner: true }, /^Nyveien 1/],
  ['that of the subscription for another user', { isSubscriptionUser: true }, /^Storgata 12/],
  ['that of the subscription for a company', { isSubscriptionOwner: true, customerNumber: '9001' }, /^Storgata 12/],
])('a card goes to the address in %s', async (_record, role, address) => {
  await signIn();
  answerWith(({ url }) => ({ body: url.endsWith('/api/customer') ? customer : { legalAddress: homeAddress } }));
  const subscription = { id: 1, customerNumber: customer.customerNumber, ...role };
  const route = { params: { subscription, simCard: { simServiceType: 'mainSim' } } };
  const props = { route } as unknown as ComponentProps<typeof OrderReplacementSIMScreen>;
  renderInNavigator(<OrderReplacementSIMScreen {...props} />);
  expect(await screen.findByText(address)).toBeOnTheScreen();
});

it.each([
  ['a new card', OrderReplacementSIMScreen, []],
  ['an extra SIM', OrderSecondarySimScreen, ['SIM card in the mail']],
])('%s goes to the address that was typed', async (_, Screen, steps) => {
  await signIn();
  answerWith(() => ({ body: { legalAddress: homeAddress } }));
  const navigate = jest.fn();
  const sim = { simServiceType: 'extraDataSim' };
  const params = { subscription: { id: 1, isSubscriptionUser: true }, simCard: sim, secondarySimService: sim };
  renderInNavigator(<Screen navigation={{ navigate } as never} route={{ params } as never} />);
  for (const step of [...steps, /different address/]) fireEvent.press(await screen.findByText(step));
  const fields = screen.getAllByDisplayValue('');
  for (const [index, text] of ['Kari Moe', 'Havnegata 3', '0184', 'Oslo'].entries()) {
    fireEvent.changeText(fields[index]!, text);
  }
  fireEvent.press(await screen.findByTestId('order-button'));
  await waitFor(() => expect(JSON.stringify(navigate.mock.calls)).toContain('Havnegata 3'));
});
