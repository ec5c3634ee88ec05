import '@/session/testServer';
import { fireEvent, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { renderScreen } from '@/ui/testScreen';
import { createAsker } from '../../../../operator/asker.fixture';
import { OrderSecondarySimChooseSimTypeScreen } from './OrderSecondarySimChooseSimTypeScreen';

jest.mock('react-native-webview', () => ({ WebView: () => null }));

const ask = createAsker({ customer: null, delay: 0, clockAhead: 0, deliverAfter: null, paths: {} }, new Date());

it.each([
  ['the owner', 'family', 1801, 1],
  ['a child with a one-time code', 'onetimecode-junior', 1602, 0],
])('leads %s to the order only when the operator allows it', (_who, key, id, times) => {
  const [subscription] = ask(key, 'GET v2/subscriptionlist') as object[];
  const services = ask(key, `GET subscriptions/${id}/slavesimservices`) as object[];
  const params = {
    subscription,
    // One service of a kind may be refused while the next one can be ordered.
    secondarySimServices: [{ ...services[0], canOrderOrCancel: 'missingRole' }, ...services],
    secondarySimAvailability: ask(key, `GET subscriptions/${id}/secondary-sim-availability`),
  };
  const navigate = jest.fn();
  const props = { navigation: { navigate }, route: { params } } as unknown;
  renderScreen(
    <OrderSecondarySimChooseSimTypeScreen
      {...(props as ComponentProps<typeof OrderSecondarySimChooseSimTypeScreen>)}
    />,
  );
  fireEvent.press(screen.getByText(/^Smart watch/));
  expect(navigate).toHaveBeenCalledTimes(times);
  expect(screen.queryAllByText(/^Only the owner of this subscription \(Anne Strand\)/)).toHaveLength(times ? 0 : 3);
});
