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
 * Whether a customer with a leaked password is kept at the welcome page after her login. For that the switch must have
 * been on before the login, and still be: the page shows its warning only while it is on, and nobody is to be kept
 * there without a reason.
 */
export function useWarnsAboutPassword(isLoggedIn: boolean): boolean {
  const isOn = useIsToggleOn('showPasswordWarningOnLogin');
  const [wasOn, setWasOn] = useState<boolean>();
  useEffect(() => {
    // In a browser the login may be complete before this is first asked.
    if (!isLoggedIn || wasOn === undefined) isToggleOn('showPasswordWarningOnLogin').then(setWasOn);
  }, [isLoggedIn]);
  return isOn && wasOn === true;
}
