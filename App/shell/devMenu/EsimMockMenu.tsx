import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import {
  clearMockActivationError,
  clearMockActivationState,
  EsimActivationState,
  FAKE_ERROR_USER_INFOS,
  type FakeEsimError,
  MOCK_ACTIVATION_ERROR_TYPE,
  MOCK_ACTIVATION_STATE,
  MOCK_ESIM_SUPPORT,
  MOCK_RESPONSE_WHEN_ORDERING_ESIM_REPLACEMENT,
  mockActivationError,
  mockActivationState,
  mockEsimSupport,
  mockReplacementEsimResponse,
} from '@/platform/esimMocks';
import { Body, Label } from '@/ui/base/text';
import { Button, ButtonType } from '@/ui/controls/Button';
import { RadioInput } from '@/ui/rows/radio';

const readMocks = () => ({
  support: MOCK_ESIM_SUPPORT,
  replacement: MOCK_RESPONSE_WHEN_ORDERING_ESIM_REPLACEMENT,
  state: MOCK_ACTIVATION_STATE,
  error: MOCK_ACTIVATION_ERROR_TYPE,
});

const states = Object.entries(EsimActivationState).filter(
  (entry): entry is [string, EsimActivationState] => typeof entry[1] === 'number',
);
const errors = Object.keys(FAKE_ERROR_USER_INFOS) as FakeEsimError[];

/** Lets the eSIM screens show states that no test phone can get into. */
export function EsimMockMenu({ close, closeDevMenu }: { close: () => void; closeDevMenu: () => void }) {
  const [mocks, setMocks] = useState(readMocks);
  const set = (change: () => void) => () => {
    change();
    setMocks(readMocks());
  };
  const chooseState = (state: EsimActivationState) => {
    mockActivationState(state);
    clearMockActivationError();
  };

  return (
    <ScrollView contentContainerStyle={styles.content}>
      <Body bold role="heading">
        Mock behaviour for eSIM
      </Body>
      <RadioInput
        variant="checkbox"
        label="Mock device eSIM support"
        isChecked={mocks.support}
        onPress={set(() => mockEsimSupport(!MOCK_ESIM_SUPPORT))}
      />
      <RadioInput
        variant="checkbox"
        label="Mock eSIM replacement order response"
        isChecked={mocks.replacement}
        onPress={set(() => mockReplacementEsimResponse(!MOCK_RESPONSE_WHEN_ORDERING_ESIM_REPLACEMENT))}
      />

      <Label>Mock status during eSIM activation</Label>
      <RadioInput label="Off" isChecked={mocks.state === null} onPress={set(clearMockActivationState)} />
      {states.map(([name, state]) => (
        <RadioInput key={name} label={name} isChecked={mocks.state === state} onPress={set(() => chooseState(state))} />
      ))}

      <Label>Mock detailed activation error on Android</Label>
      <RadioInput label="Off" isChecked={mocks.error === null} onPress={set(clearMockActivationError)} />
      {errors.map((name) => (
        <RadioInput
          key={name}
          label={name}
          isChecked={mocks.error === name}
          onPress={set(() => mockActivationError(name))}
        />
      ))}

      <Button type={ButtonType.Primary} fullWidth label="Close eSIM mocking menu" onPress={close} />
      <Button type={ButtonType.Primary} fullWidth label="Close dev menu" onPress={closeDevMenu} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ content: { padding: 16, gap: 12 } });
