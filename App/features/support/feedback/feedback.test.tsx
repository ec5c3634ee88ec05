import '@/session/testServer';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { navigationRef, offerRoute, openRoute } from '@/foundation/navigation';
import * as snackbar from '@/foundation/snackbar';
import { store } from '@/session/store/store';
import { type Answer, answerWith, requests, signIn } from '@/session/testServer';
import { provideRoutes } from '@/shell/appRoutes';
import { Navigator } from '@/shell/Navigator';
import type { RouteTable } from '@/shell/routes';
import { renderInNavigator, renderScreen } from '@/ui/testScreen';
import { supportRoutes } from '../routes';
import { FeatureFeedback } from './FeatureFeedback';

beforeAll(() => signIn());

const Feed = () => <Text>Feed</Text>;

const sent = () =>
  requests.map(({ method, url, body }) => {
    const { rating, text, canBeContacted, tag } = JSON.parse(body);
    return [`${method} ${url}`, rating, text, canBeContacted, tag];
  });
const create = 'POST /api/feedback/tavikgateway';
const change = 'PUT /api/feedback/tavikgateway/7';
const tap = (star: number) => fireEvent.press(screen.getByTestId(`star${star}`));

describe('feedback on a feature', () => {
  it('changes one record however quickly the stars are tapped, and asks what was wrong', async () => {
    answerWith(() => ({ body: { id: 7 } }));
    const hideCard = jest.fn();
    renderInNavigator(<FeatureFeedback tag="new" title="How was it?" hideCard={hideCard} />);
    tap(2);
    tap(2);
    await waitFor(() => expect(sent()).toHaveLength(2));
    fireEvent.changeText(screen.getByTestId('feedbackComment'), 'Slow');
    tap(4);
    expect(hideCard).not.toHaveBeenCalled();
    await waitFor(() => expect(sent()).toHaveLength(3));
    fireEvent.press(screen.getByTestId('feedbackSubmit'));
    expect(hideCard).toHaveBeenCalledTimes(1);
    expect(screen.getByText('Thank you!')).toBeOnTheScreen();
    await waitFor(() =>
      expect(sent()).toEqual([
        [create, 2, '', false, 'new'],
        [change, 1, '', false, 'new'],
        [change, 4, 'Slow', true, 'new'],
        [change, 4, 'Slow', true, 'new'],
      ]),
    );
  });

  it('sends the next change when the one before has ended, and tells when what was written is lost', async () => {
    const answers: ((answer: Answer) => void)[] = [];
    answerWith(() => new Promise((resolve) => answers.push(resolve)));
    const tell = jest.spyOn(snackbar, 'showSnackbar');
    renderInNavigator(<FeatureFeedback tag="new" title="How was it?" />);
    tap(1);
    fireEvent.changeText(screen.getByTestId('feedbackComment'), 'Slow');
    tap(2);
    fireEvent.press(screen.getByTestId('feedbackSubmit'));
    for (const answer of [{ body: { id: 7 } }, { body: {} }, { status: 500 }]) {
      await waitFor(() => expect(answers).toHaveLength(1));
      expect(tell).not.toHaveBeenCalled();
      answers.pop()?.(answer);
    }
    await waitFor(() => expect(tell).toHaveBeenCalledTimes(1));
    expect(sent().map(([request, , text]) => [request, text])).toEqual([
      [create, ''],
      [change, 'Slow'],
      [change, 'Slow'],
    ]);
  });

  it('begins anew when the first try did not arrive, and thanks at once for many stars', async () => {
    answerWith(() => (requests.length === 1 ? { status: 500 } : { body: { id: 7 } }));
    renderInNavigator(<FeatureFeedback tag="new" title="How was it?" />);
    tap(1);
    await waitFor(() => expect(requests).toHaveLength(1));
    fireEvent.press(screen.getByTestId('feedbackSubmit'));
    await waitFor(() => expect(sent().map(([request]) => request)).toEqual([create, create]));
  });
});

describe('the question whether the app is liked', () => {
  async function openFeed(routes: RouteTable = supportRoutes) {
    provideRoutes({ ...routes, Feed: { getComponent: async () => Feed, stacks: ['FeedTab'] } });
    answerWith(() => ({ status: 404 }));
    renderScreen(<Navigator group="Main" onScreenChanged={() => {}} />);
    await screen.findByText('Feed');
  }
  async function ask() {
    await openFeed();
    await act(async () => void openRoute('CustomerSatisfactionModal'));
    await screen.findByTestId('happinessModal');
  }

  it('is left out while its screen cannot be loaded', async () => {
    const { CustomerSatisfactionModal: question } = supportRoutes;
    const getComponent = jest.fn(question?.getComponent).mockRejectedValueOnce(new Error('offline'));
    await openFeed({ CustomerSatisfactionModal: { ...question, stacks: ['Main'], getComponent } });
    await act(() => offerRoute('CustomerSatisfactionModal'));
    expect(navigationRef.getCurrentRoute()?.name).toBe('Feed');
    await act(() => offerRoute('CustomerSatisfactionModal'));
    await screen.findByTestId('happinessModal');
  });

  const lastAnswer = () => store.getState().userSettings.lastCustomerHappinessTimestamp;

  it.each([
    ['is put off', () => fireEvent.press(screen.getByTestId('notNowButton'))],
    ["is left by the phone's own key", () => act(() => navigationRef.goBack())],
  ])('may come again when it %s', async (_name, leave) => {
    await ask();
    leave();
    await waitFor(() => expect(screen.queryByTestId('happinessModal')).not.toBeOnTheScreen());
    expect(lastAnswer()).toBeNull();
  });

  it('lets the user tell what is wrong', async () => {
    await ask();
    fireEvent.press(screen.getByText('👎'));
    expect(lastAnswer()).toBeGreaterThan(0);
    await act(async () => void fireEvent.press(screen.getByText('Please give us your feedback')));
    await screen.findByTestId('ratingTitle');
    act(() => navigationRef.goBack());
    await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('Feed'));
    expect(screen.queryByTestId('happinessModal')).toBeNull();
  });
});
