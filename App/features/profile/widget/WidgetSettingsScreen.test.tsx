import '@/session/testServer';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { TurboModuleRegistry } from 'react-native';
import { enhancedApi } from '@/session/queries/generated/subscriptions';
import { persistor, store } from '@/session/store/store';
import { renderInNavigator } from '@/ui/testScreen';
import { privateCustomer } from '../../../../operator/customers/private';
import { calendarOf } from '../../../../operator/dates';
import type { ProfileScreenProps } from '../screens';
import { WidgetSettingsScreen } from './WidgetSettingsScreen';

const [own, other, inactive] = privateCustomer(calendarOf(new Date())).subscriptions.map(({ record }) => record);
const subscriptions = [
  own,
  other,
  { ...inactive, status: 'terminated' },
  { ...own, id: 9, isSupportedBySelfService: false },
];

async function openWith(stored: number, setSubscriptionId: (id: number) => Promise<void>) {
  const getModule = TurboModuleRegistry.get;
  jest
    .spyOn(TurboModuleRegistry, 'get')
    .mockImplementation((name) =>
      name === 'AppGroupStorage'
        ? ({ getSubscriptionId: async () => stored, setSubscriptionId } as never)
        : getModule(name),
    );
  await persistor.restored;
  await store.dispatch(enhancedApi.util.upsertQueryData('getV2Subscriptionlist', undefined, subscriptions as never));
  renderInNavigator(<WidgetSettingsScreen {...({ navigation: {} } as ProfileScreenProps<'WidgetSettings'>)} />);
}
const ticked = () =>
  screen.getAllByRole('radio').map((row) => row.props.accessibilityState?.checked ?? row.props['aria-checked']);

it('hands the choice to the phone, and of several quick ones the last counts', async () => {
  const finish: (() => void)[] = [];
  const handedOver: number[] = [];
  await openWith(own!.id, (id) => {
    handedOver.push(id);
    return new Promise((resolve) => finish.push(resolve));
  });
  await waitFor(() => expect(ticked()).toEqual([true, false, false]));
  const rows = screen.getAllByRole('radio');
  fireEvent.press(rows[1]!);
  fireEvent.press(rows[2]!);
  fireEvent.press(rows[0]!);
  finish[0]!();
  await waitFor(() => expect(handedOver).toEqual([other!.id, own!.id]));
  expect(ticked()).toEqual([true, false, false]);
  expect(screen.getByLabelText('Loading', { exact: false })).toBeOnTheScreen();
});
