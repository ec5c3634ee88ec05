import { feedRoutes } from './features/feed/routes';
import { onboardingRoutes } from './features/onboarding/routes';
import { devMenuRoutes } from './shell/devMenu/routes';
import type { RouteTable } from './shell/routes';

/** Every screen of the app. */
export const routes: RouteTable = {
  ...onboardingRoutes,
  ...feedRoutes,
  ...devMenuRoutes,
};
