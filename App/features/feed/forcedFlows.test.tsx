import '@/session/testServer';
import { act, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { navigationRef, provideRouteOpener } from '@/foundation/navigation';
import { heldLink } from '@/platform/incomingLinks';
import { selfServiceApi } from '@/session/queries/endpointApi';
import { renewTags } from '@/session/requests/changes';
import { store } from '@/session/store/store';
import { type Answer, answerWith, signIn } from '@/session/testServer';
import { setAppRoutes } from '@/shell/routes';
import { BottomSheet } from '@/ui/sheet/BottomSheet';
import { renderInNavigator } from '@/ui/testScreen';
import { putKycOff, useRunForcedFlows } from './forcedFlows';

const route = { getComponent: async () => () => null, stacks: ['Main'] } as const;
const required = { body: { isRequiredToUpdate: true } };
const customer = { body: { name: 'Åse Berg' } };
const newFamily = { body: { isOnboarded: false } };

let answers: Record<string, Answer> = {};
let opened: string[] = [];

let closeSheet = () => {};

function Feed({ hasSheet }: { hasSheet: boolean }) {
  const [isOpen, setIsOpen] = useState(hasSheet);
  closeSheet = () => setIsOpen(false);
  useRunForcedFlows(true);
  return <BottomSheet visible={isOpen} />;
}

/** All that was asked for has come and has been acted on, the customer's record last. */
async function settle() {
  for (let round = 0; round < 2; round++) {
    await act(async () => {
      await Promise.all(store.dispatch(selfServiceApi.util.getRunningQueriesThunk()));
      await new Promise(requestAnimationFrame);
    });
  }
}
const leave = () => act(async () => navigationRef.navigate('Elsewhere'));
const comeBack = () => act(async () => navigationRef.goBack());

async function openFeed(special: Record<string, Answer> = {}, hasSheet = false) {
  answers = { kyc: required, customer, ...special };
  renderInNavigator(<Feed hasSheet={hasSheet} />);
  await settle();
}

beforeAll(async () => {
  await signIn();
  setAppRoutes({ FamilyWizard: route, KycStack: route });
  provideRouteOpener((name) => {
    opened.push(name);
    navigationRef.navigate('Elsewhere');
    return true;
  });
});
beforeEach(() => {
  opened = [];
  answerWith(({ url }) => answers[url.replace(/.*\/|\?.*/g, '')] ?? { body: null });
  store.dispatch(selfServiceApi.util.resetApiState());
});

it.each<[string, Record<string, Answer>, string[]]>([
  ['its family before the identity', { family: newFamily }, ['FamilyWizard']],
  ['the identity', { family: { body: { isOnboarded: true } } }, ['KycStack']],
  ['nothing that it cannot show', { customer: { body: {} } }, []],
  ['nothing that is not required', { kyc: { body: { isRequiredToUpdate: false } } }, []],
])('asks the customer about %s', async (_what, special, expected) => {
  await openFeed(special);
  expect(opened).toEqual(expected);
});

it('waits until the feed is in front, and asks once', async () => {
  await openFeed({ kyc: { body: null } });
  await leave();
  answers.kyc = required;
  renewTags(['Kyc']);
  await settle();
  expect(opened).toEqual([]);
  await comeBack();
  expect(opened).toEqual(['KycStack']);
  await comeBack();
  expect(opened).toEqual(['KycStack']);
});

it('waits until nothing lies over the feed', async () => {
  await openFeed({}, true);
  expect(opened).toEqual([]);
  act(() => closeSheet());
  await waitFor(() => expect(opened).toEqual(['KycStack']));
});

it('leaves a link alone that waits for something else', async () => {
  await openFeed({ kyc: { body: null } });
  const setLink = jest.spyOn(heldLink, 'set');
  heldLink.set('/invoices/details?documentId=7');
  await leave();
  await comeBack();
  expect(setLink).toHaveBeenCalledTimes(1);
  heldLink.set(undefined);
});

it('asks with the next refresh when the customer could not be read', async () => {
  await openFeed({ customer: { status: 500 } });
  expect(opened).toEqual([]);
  answers.customer = customer;
  renewTags(['Customer']);
  await settle();
  expect(opened).toEqual(['KycStack']);
});

it('asks again a day after the customer has put it off, in an app that has stayed open', async () => {
  await openFeed();
  await comeBack();
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  await act(async () => void store.dispatch(putKycOff()));
  await act(async () => jest.advanceTimersByTime(86_399_000));
  expect(opened).toEqual(['KycStack']);
  await act(async () => jest.advanceTimersByTime(1000));
  jest.useRealTimers();
  await waitFor(() => expect(opened).toEqual(['KycStack', 'KycStack']));
});
