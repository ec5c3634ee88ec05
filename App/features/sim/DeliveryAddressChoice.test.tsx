import '../../session/testServer';
import { screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { customerRecord, homeAddress, person } from '../../../operator/customers/base';
import { answerWith, signIn } from '../../session/testServer';
import { renderInNavigator } from '../../ui/testScreen';
import { OrderReplacementSIMScreen } from './replacement/OrderReplacementSIMScreen';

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
