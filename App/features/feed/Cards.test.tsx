import '@/session/testServer';
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { renderScreen } from '@/ui/testScreen';
import { Cards } from './Cards';

let isBroken = true;
function Costs() {
  if (isBroken) throw new Error('No such month');
  return <Text>Costs</Text>;
}

it('goes on with the other cards when one cannot be drawn', () => {
  // React reports what a boundary has caught.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  renderScreen(
    <Cards>
      <Costs />
      <Text>Usage</Text>
    </Cards>,
  );
  screen.getByText('Usage');
  isBroken = false;
  fireEvent.press(screen.getByTestId('refetch'));
  screen.getByText('Costs');
});
