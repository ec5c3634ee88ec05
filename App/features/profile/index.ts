export { whyNotChangeAddress } from './subscriptionUser/canChange';
