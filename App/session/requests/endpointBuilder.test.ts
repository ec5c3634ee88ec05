import '../testServer';
import { navigationRef, provideRouteOpener } from '@/foundation/navigation';
import { createCancelSource, isCancellation } from '../http/http';
import { setBankIdToken } from '../login/bankId';
import { ApiTokens } from '../login/tokens';
import { persistor, store } from '../store/store';
import { answerWith, createToken, requests, until } from '../testServer';
import { buildEndpoint } from './endpointBuilder';
import { apiRequest } from './request';

const failure = expect.objectContaining({ response: expect.objectContaining({ status: 500 }) });

/** The endpoint's actions as they come to the store. */
const dispatched: unknown[] = [];
const realDispatch = store.dispatch;

beforeAll(() => persistor.restored);

beforeEach(() => {
  dispatched.length = 0;
  jest.spyOn(store, 'dispatch').mockImplementation((action) => {
    if ('type' in action && String(action.type).startsWith('TEST')) dispatched.push(action);
    return realDispatch(action);
  });
  answerWith(() => ({ body: '"fine"' }));
  return ApiTokens.set({
    accessToken: createToken({ sub: 'Kari' }),
    refreshToken: 'refresh',
    expiresAt: Date.now() + 3_600_000,
    idToken: 'id',
  });
});

afterEach(() => jest.restoreAllMocks());

it('keeps the place of a parameter that is given again, and leaves out absent ones', () => {
  const endpoint = buildEndpoint('list?a=1&b=x%20y').withParameters({ a: 2, c: undefined, d: 'ø&' });
  expect(endpoint.url).toBe('list?a=2&b=x%20y&d=%C3%B8%26');
});

it.each([
  ['a record as it is', buildEndpoint('x'), { name: 'Kari' }, { name: 'Kari' }],
  ['a text as a JSON string', buildEndpoint('x'), 'visible', '"visible"'],
  ['a record as text when asked to', buildEndpoint('x').withStringify(), { a: 1 }, '{"a":1}'],
  ['null in place of an earlier body', buildEndpoint('x').withOptions({ data: 'old' }), null, null],
  ['the stored body', buildEndpoint('x').withPostBody({ a: 1 }), undefined, { a: 1 }],
])('requests with %s', (_form, endpoint, body, data) => {
  expect(endpoint.withHeaders({ A: 'a' }).withTimeout().asRequest('POST', body)).toEqual({
    options: { url: 'x', method: 'POST', headers: { A: 'a' }, timeout: 10_000, data },
    secure: true,
  });
  expect(endpoint.asRequest('DELETE').options).not.toHaveProperty('data', data);
});

it('clones what it has collected without sharing it', () => {
  const endpoint = buildEndpoint('x?a=1').withHeaders({ A: 'a' }).withPutBody({ b: 1 }).withMethod('PUT');
  const clone = endpoint.clone().withParameter('a', 2).withHeaders({ A: 'other' });
  expect(endpoint.asRequest()).toMatchObject({ options: { url: 'x?a=1', headers: { A: 'a' }, data: { b: 1 } } });
  expect(clone.asRequest()).toMatchObject({ options: { url: 'x?a=2', headers: { A: 'other' }, data: { b: 1 } } });
});

it('runs its steps in order around the request', async () => {
  const steps: string[] = [];
  const answer = await buildEndpoint('order')
    .withDispatch('POST', 'TEST')
    .withBodyTransform('POST', (body: object) => ({ ...body, second: steps.push('body 1') }))
    .withBodyTransform('POST', async (body: object) => ({ ...body, first: steps.push('body 2') }))
    .onRequest('POST', async (body: { contact?: string }) => {
      await new Promise((resolve) => setTimeout(resolve, 10));
      body.contact = 'Kari';
    })
    .onRequest('POST', () => Promise.reject(new Error('ignored')))
    .withTransform('POST', (body: string) => `${body} 1`)
    .withTransform('POST', async (body: string) => `${body} 2`)
    .onSuccess('POST', () => {
      throw new Error('logged');
    })
    .onSuccess('POST', (body: string) => steps.push(body))
    .POST({ id: 7 });

  expect(JSON.parse(requests[0]?.body ?? '')).toEqual({ id: 7, first: 1, second: 2, contact: 'Kari' });
  expect(answer).toBe('fine 1 2');
  expect(steps).toEqual(['body 2', 'body 1', 'fine 1 2']);
  expect(dispatched).toEqual([{ type: 'TEST_REQUEST' }, { type: 'TEST_SUCCESS', payload: 'fine 1 2' }]);
});

it('sends no body when a transform leaves none', async () => {
  await buildEndpoint('order')
    .withPostBody({ id: 7 })
    .withBodyTransform('POST', () => undefined)
    .POST();
  expect(requests[0]?.body).toBe('');
});

it('sends again when a screen that is left cancels the run it shared, and not when it is cancelled itself', async () => {
  const [other, own] = [createCancelSource(), createCancelSource()];
  answerWith(() => (requests.length > 2 ? { body: '"fine"' } : new Promise<never>(() => {})));
  const options = { method: 'GET', url: 'user' };
  apiRequest({ options: { ...options, cancelToken: other.token }, secure: true }).catch(() => {});
  const shared = buildEndpoint('user').GET();
  const cancelled = buildEndpoint('customer').withCancelToken(own.token).GET().catch(isCancellation);
  await until(() => requests.length === 2);
  other.cancel('left the screen');
  own.cancel('left the screen');
  expect(await shared).toBe('fine');
  expect(await cancelled).toBe(true);
  expect(requests.map(({ url }) => url).sort()).toEqual(['/api/customer', '/api/user', '/api/user']);
});

describe('a read that brings nothing', () => {
  beforeEach(() => answerWith(() => ({ status: 204 })));

  it.each<[string, { GET: () => Promise<unknown> }, unknown]>([
    ['null', buildEndpoint('x'), null],
    ['what that means', buildEndpoint<string[]>('x').orWhenEmpty([]).clone(), []],
    ['nothing when failures are wanted so', buildEndpoint('x').neverEmpty().withoutError(), undefined],
  ])('gives %s', async (_what, endpoint, value) => {
    expect(await endpoint.GET()).toEqual(value);
  });

  it('has failed where there is always something, unlike a change', async () => {
    const user = buildEndpoint('user').neverEmpty().withDispatch('GET', 'TEST');
    await expect(user.GET()).rejects.toThrow('nothing in it');
    expect(dispatched.at(-1)).toMatchObject({ type: 'TEST_ERROR' });
    expect(await user.PUT({ name: 'Kari' })).toBeNull();
  });
});

it('takes an object in place of a list for a failure', async () => {
  answerWith(() => ({ body: { title: 'Too many requests' } }));
  const list = buildEndpoint<string[]>('x').orWhenEmpty([]);
  await expect(list.clone().GET()).rejects.toThrow('no list');
  await expect(list.neverEmpty().GET()).rejects.toThrow('no list');
});

describe('a failed run', () => {
  beforeEach(() => answerWith(() => ({ status: 500 })));
  const endpoint = () => buildEndpoint('x').withDispatch('GET', 'TEST');

  it.each([
    ['nothing', endpoint().withoutError(), undefined],
    ['the value for errors', endpoint().withoutError().withValueOnError('GET', []), []],
    ['an absent value for errors', endpoint().withValueOnError('GET', undefined), undefined],
    [
      "the error handler's answer",
      endpoint()
        .withValueOnError('GET', [])
        .withErrorHandler(() => 'handled'),
      'handled',
    ],
  ])('can end with %s, after its actions and routines', async (_end, failing, value) => {
    const routine = jest.fn();
    expect(await failing.onError('GET', routine).GET()).toEqual(value);
    expect(routine).toHaveBeenCalledWith(failure);
    expect(dispatched).toEqual([{ type: 'TEST_REQUEST' }, { type: 'TEST_ERROR', error: expect.any(String) }]);
  });

  it('rejects with its error otherwise', async () => {
    await expect(endpoint().withValueOnError('POST', []).GET()).rejects.toEqual(failure);
  });
});

describe('BankID', () => {
  const order = () => buildEndpoint('order').withBankId().POST();
  type Outcomes = Record<string, (result?: unknown) => void>;

  /** Stands in for the screens of the phone. */
  function openScreens() {
    const screens: Outcomes[] = [];
    let name = 'Feed';
    let tellChange = () => {};
    provideRouteOpener((opened, outcomes) => {
      name = opened;
      screens.push(outcomes as Outcomes);
      return true;
    });
    jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
    jest.spyOn(navigationRef, 'getCurrentRoute').mockImplementation(() => ({ key: name, name }));
    jest.spyOn(navigationRef, 'addListener').mockImplementation((_event, listener) => {
      tellChange = listener as () => void;
      return () => {};
    });
    const leave = () => {
      name = 'Feed';
      tellChange();
    };
    return { screens, leave };
  }

  it.each([
    [600_000, 'held'],
    [200_000, 'new'],
  ])('sends a token that lasts %d ms more, or asks for another', async (lifetime, sent) => {
    realDispatch(setBankIdToken({ bankIDAccessToken: 'held', expiresIn: Date.now() + lifetime }));
    const { screens } = openScreens();
    const ordered = Promise.all([order(), buildEndpoint('other').withBankId().POST()]);
    if (sent === 'new') {
      await until(() => screens.length === 1);
      screens[0]?.onBankIDSucceeded?.({ bankIDAccessToken: 'new' });
    }
    await ordered;
    expect(requests.map(({ headers }) => headers['x-nbid-token'])).toEqual([sent, sent]);
    expect(screens).toHaveLength(sent === 'new' ? 1 : 0);
  });

  it('ends as cancelled when the screen is left, and before there are screens at all', async () => {
    realDispatch(setBankIdToken({ bankIDAccessToken: '', expiresIn: null }));
    await expect(order()).rejects.toEqual({ reason: 'cancelled' });

    const { screens, leave } = openScreens();
    const ordered = order();
    await until(() => screens.length === 1);
    leave();
    await expect(ordered).rejects.toEqual({ reason: 'cancelled' });

    const another = order();
    await until(() => screens.length === 2);
    screens.at(-1)?.onGenericError?.('Wrong person');
    await expect(another).rejects.toMatchObject({ reason: 'error', message: 'Wrong person' });
    expect(requests).toHaveLength(0);
  });
});
