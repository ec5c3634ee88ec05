import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useState } from 'react';
import { Provider } from 'react-redux';
import type { SubscriptionListItem } from '../../App/foundation/records';
import { enhancedApi as settingsApi } from '../../App/session/queries/generated/settings';
import { enhancedApi as subscriptionsApi } from '../../App/session/queries/generated/subscriptions';
import { store } from '../../App/session/store/store';
import { Body } from '../../App/ui/base/text';
import { ContentWrapper } from '../../App/ui/screen/ContentWrapper';
import {
  type WithSubscriptionSelectorProps,
  withSubscriptionSelector,
} from '../../App/ui/sheet/withSubscriptionSelector';
import { withSheets } from './sheets';

const subscriptions = ['41234567', '92345678', '45678901', '580012345678'].map((msisdn, index) => ({
  id: index + 1,
  msisdn,
  username: ['Kari Nordmann', 'Ola Nordmann', '', 'Hytta'][index],
  isSubscriptionUser: true,
})) as SubscriptionListItem[];

function fillStore() {
  store.dispatch(
    settingsApi.util.upsertQueryData('getSettings', undefined, {
      subscriptions: [{ subscriptionId: 1, emoji: '🦊' }],
      locale: 'nb-NO',
    }),
  );
  store.dispatch(subscriptionsApi.util.upsertQueryData('getV2Subscriptionlist', undefined, subscriptions));
}

function ChosenScreen({ subscription, openSubscriptionSelector }: WithSubscriptionSelectorProps) {
  return (
    <ContentWrapper
      firstNavbarTitle={subscription?.msisdn}
      onFirstNavbarTitlePress={openSubscriptionSelector}
      render={() => <Body style={{ padding: 24 }}>{subscription?.username}</Body>}
    />
  );
}

const Stack = createNativeStackNavigator();

const selectorScreen = (accepts: (subscription: SubscriptionListItem) => boolean) => {
  const Screen = withSubscriptionSelector(ChosenScreen, accepts);
  return withSheets(() => {
    useState(fillStore);
    return (
      <Provider store={store}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Chosen" component={Screen} />
        </Stack.Navigator>
      </Provider>
    );
  });
};

export const SelectorScreen = selectorScreen(({ id }) => id !== 2);
export const NoneEligibleScreen = selectorScreen(() => false);
export const OnlyOneScreen = selectorScreen(({ id }) => id === 4);
