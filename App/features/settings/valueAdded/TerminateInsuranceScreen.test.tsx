import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { answerWith, signIn } from '../../../session/testServer';
import { renderInNavigator } from '../../../ui/testScreen';
import { TerminateInsuranceScreen } from './TerminateInsuranceScreen';

const insuredDevice = { imei: '490154203237518', valueAddedServiceId: 'ZIVEDOVURADADOR_PLUSS', deviceName: 'Phone' };

it('can be tried again by somebody who was elsewhere when it failed', async () => {
  await signIn();
  answerWith(() => ({ status: 500 }));
  const onTerminateError = jest.fn();
  const params = { insuredDevice, enrichment: {}, replacementMap: new Map(), onTerminateError };
  const navigation = { isFocused: () => false };
  renderInNavigator(<TerminateInsuranceScreen navigation={navigation as never} route={{ params } as never} />);
  const ask = () => {
    fireEvent.press(screen.getByTestId('terminateInsuranceButton'));
    return screen.findByTestId('confirmTerminationButton');
  };
  fireEvent.press(await ask());
  await waitFor(() => expect(onTerminateError).toHaveBeenCalled(), { timeout: 4_000 });
  expect(await ask()).not.toBeBusy();
  screen.unmount();
});
