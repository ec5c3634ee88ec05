import '@/session/testServer';
import { screen } from '@testing-library/react-native';
import type { SubscriptionListItem } from '@/foundation/records';
import { renderScreen } from '@/ui/testScreen';
import { AllowedNumberList } from './AllowedNumberList';

it.each([
  ['Ella Solberg', /three numbers Ella will/],
  ['', /three numbers 400.01.003 will/],
])('tells a parent who can call the numbers: "%s"', (username, text) => {
  const subscription = { id: 1003, msisdn: '40001003', username, isSubscriptionOwner: true } as SubscriptionListItem;
  const voiceWhitelist = { remainingChangesAllowedCurrentMonth: 5, totalNumberOfAllowedChangesPerMonth: 5 };
  renderScreen(<AllowedNumberList subscription={subscription} voiceWhitelist={voiceWhitelist} />);
  expect(screen.getByText(text)).toBeOnTheScreen();
});
