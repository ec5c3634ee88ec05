import '@/session/testServer';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { store } from '@/session/store/store';
import { answerWith, signIn } from '@/session/testServer';
import { renderInNavigator } from '@/ui/testScreen';
import { TerminateInsuranceScreen } from './TerminateInsuranceScreen';

const insuredDevice = { imei: '490154203237518', valueAddedServiceId: 'ZIVEDOVURADADOR_PLUSS', deviceName: 'Phone' };

it('can be tried again after it failed behind another tab, and notes a success before telling it', async () => {
  await signIn();
  answerWith(() => ({ status: 500 }));
  const [onTerminateError, onTerminateSuccess] = [jest.fn(), jest.fn()];
  const params = { insuredDevice, enrichment: {}, replacementMap: new Map(), onTerminateError, onTerminateSuccess };
  const navigation = { isFocused: () => false };
  renderInNavigator(<TerminateInsuranceScreen navigation={navigation as never} route={{ params } as never} />);
  const ask = () => {
    fireEvent.press(screen.getByTestId('terminateInsuranceButton'));
    return screen.findByTestId('confirmTerminationButton');
  };
  fireEvent.press(await ask());
  await waitFor(() => expect(onTerminateError).toHaveBeenCalled());
  const confirm = await ask();
  expect(confirm).not.toBeBusy();

  answerWith(() => ({}));
  fireEvent.press(confirm);
  await waitFor(() => expect(store.getState().pendingChanges).not.toEqual({}));
  expect(onTerminateSuccess).not.toHaveBeenCalled();
  screen.unmount();
});
