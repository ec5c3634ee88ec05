import '@/session/testServer';
import { selfServiceApi } from '@/session/queries/endpointApi';
import { enhancedApi } from '@/session/queries/generated/appState';
import { apiRequest } from '@/session/requests/request';
import { dispatch } from '@/session/store/store';
import { answerWith, signIn } from '@/session/testServer';
import { toggleFailingAnswers } from './failingAnswers';

// The cache would keep the run open until it forgets an answer.
afterAll(() => dispatch(selfServiceApi.util.resetApiState()));

const ask = () =>
  Promise.all([
    apiRequest({ options: { url: 'customer' } }).then(
      () => 'answer',
      () => 'failure',
    ),
    dispatch(enhancedApi.endpoints.getAppstate.initiate(undefined, { forceRefetch: true, subscribe: false })).then(
      ({ isError }) => (isError ? 'failure' : 'answer'),
    ),
  ]);

it('makes both ways to the API fail until it is switched off, but lets people log in', async () => {
  answerWith(() => ({ body: {} }));
  await signIn({ sub: 'kari' });
  toggleFailingAnswers();
  expect(await ask()).toEqual(['failure', 'failure']);
  await expect(apiRequest({ options: { url: 'user/login' } })).resolves.toEqual({});
  toggleFailingAnswers();
  expect(await ask()).toEqual(['answer', 'answer']);
});
