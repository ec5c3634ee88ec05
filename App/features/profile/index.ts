export { whyNotChangeAddress, whyNotChangeUser } from './subscriptionUser/canChange';
export { SetMyselfAsUser } from './subscriptionUser/SetMyselfAsUser';
