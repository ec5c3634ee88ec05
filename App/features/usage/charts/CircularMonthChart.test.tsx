import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { CircularMonthChart } from './CircularMonthChart';
import { createProgressItems } from './usageModel';

const metrics = { frame: { x: 0, y: 0, width: 375, height: 667 }, insets: { top: 0, right: 0, bottom: 0, left: 0 } };
const months = [1, 2].map((month) => ({
  month,
  onNetUsageInGb: month,
  offNetUsageInGb: 0,
  euUsageInGb: 0,
  giftedDataInGb: 0.5,
}));

it('gives a screen reader one month at a time, with each amount named', async () => {
  jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled').mockResolvedValue(true);
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <CircularMonthChart
        progressItems={createProgressItems(months, [])}
        initialIndex={1}
        includeGifting={false}
        onClose={() => {}}
      />
    </SafeAreaProvider>,
  );
  await act(async () => {});
  const next = { name: 'Next month', disabled: true };
  screen.getByRole('button', next);
  screen.getByLabelText('February');
  screen.getByLabelText('2.5 gigabytes');
  screen.getByLabelText('Data used on tavik+: 2.0 gigabytes');
  expect(screen.queryByLabelText(/gifted/)).toBeNull();

  const speak = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  fireEvent.press(screen.getByRole('button', { name: 'Previous month' }));
  expect(speak.mock.calls.map(([text]) => text)).toEqual(['January']);
  screen.getByLabelText('January');
  screen.getByLabelText('1.5 gigabytes');
  expect(screen.queryByRole('button', next)).toBeNull();
});
