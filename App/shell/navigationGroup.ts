import { useEffect, useState } from 'react';
import { isToggleOn, useIsToggleOn } from '@/session/configuration/toggles';
import type { LoginState } from '@/session/login/login';
import type { NavigationGroup } from './routes';

type Login = Pick<LoginState, 'isLoggedIn' | 'isOnboarding' | 'hasBreachedPasswordAfterLogin'>;

export function chooseGroup(login: Login, warnsAboutPassword: boolean): NavigationGroup {
  if (!login.isLoggedIn || (warnsAboutPassword && login.hasBreachedPasswordAfterLogin)) return 'Welcome';
  return login.isOnboarding ? 'Onboarding' : 'Main';
}

/**
 * Whether a login with a leaked password waits at the welcome page: the switch was on before it, and still is. The page
 * itself goes by the switch as it is now, so nobody is held there without seeing why. In a browser the login may be
 * through before this is first asked.
 */
export function useWarnsAboutPassword(isLoggedIn: boolean): boolean {
  const isOn = useIsToggleOn('showPasswordWarningOnLogin');
  const [wasOn, setWasOn] = useState<boolean>();
  useEffect(() => {
    if (!isLoggedIn || wasOn === undefined) isToggleOn('showPasswordWarningOnLogin').then(setWasOn);
  }, [isLoggedIn]);
  return isOn && wasOn === true;
}
