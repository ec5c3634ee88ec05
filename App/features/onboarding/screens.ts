import type { AddSubscriptionScreens } from './addSubscription/flow';
import type { BankIDScreenParams } from './bankId/BankIDScreen';
import type { RegisterScreens } from './register/screens';

/** The ways into the app, with what each screen is told. */
export type OnboardingScreens = AddSubscriptionScreens &
  RegisterScreens & {
    Welcome: undefined;
    BankIDScreen: BankIDScreenParams | undefined;
  };
