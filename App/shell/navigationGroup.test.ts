import '@/session/testServer';
import { renderHook, waitFor } from '@testing-library/react-native';
import { ConfigHandler } from '@/session/configuration/configuration';
import { chooseGroup, useWarnsAboutPassword } from './navigationGroup';

const login = { isLoggedIn: true, isOnboarding: false, hasBreachedPasswordAfterLogin: false };

it.each([
  ['Welcome', 'nobody is logged in', { ...login, isLoggedIn: false, isOnboarding: true }, true],
  ['Welcome', 'the password has leaked', { ...login, hasBreachedPasswordAfterLogin: true, isOnboarding: true }, true],
  ['Main', 'the password has leaked, but nobody warns', { ...login, hasBreachedPasswordAfterLogin: true }, false],
  ['Onboarding', 'the register wizard runs', { ...login, isOnboarding: true }, true],
  ['Main', 'somebody is logged in', login, true],
])('shows %s while %s', (group, _when, state, warns) => {
  expect(chooseGroup(state, warns)).toBe(group);
});

it.each([false, true])('warns when the app is first drawn with a login that is through: %s', async (isLoggedIn) => {
  await ConfigHandler.set({ ...ConfigHandler.getDefault(), showPasswordWarningOnLogin: true });
  const { result } = renderHook(() => useWarnsAboutPassword(isLoggedIn));
  await waitFor(() => expect(result.current).toBe(true));
});
