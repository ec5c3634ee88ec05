import { renderHook } from '@testing-library/react-native';
import { telemetry } from '@/foundation/telemetry';
import { useSubscriptionInTelemetry } from './useSubscriptionInTelemetry';

it.each([
  ['the one before', () => {}, 1],
  ['what has been chosen meanwhile', () => telemetry.setCurrentSubscriptionId(3), 3],
  ['nothing after a logout', () => telemetry.handleLogout(), undefined],
])('leaves %s behind', (_, act, left) => {
  telemetry.setCurrentSubscriptionId(1);
  const { unmount } = renderHook(() => useSubscriptionInTelemetry(2));
  expect(telemetry.userProperties.subscriptionId).toBe(2);
  act();
  unmount();
  expect(telemetry.userProperties.subscriptionId).toBe(left);
});
