import '../testServer';
import { act, renderHook } from '@testing-library/react-native';
import * as device from '@/platform/device';
import { externalConfigKey, JsonStorage } from '@/platform/localStorage';
import { ApiTokens } from '../login/tokens';
import { answerWith, createToken, requests, until } from '../testServer';
import { ConfigHandler, shallowDiff } from './configuration';
import { type ExternalConfig, getDefaultConfig } from './configurationDefaults';
import { getAddress, isToggleOn, useIsToggleOn } from './toggles';

const cached: ExternalConfig = { ...getDefaultConfig(), enableAppRating: true };

const tokensOf = (sub: string) => ({
  accessToken: createToken({ sub }),
  refreshToken: `refresh ${sub}`,
  expiresAt: Date.now() + 3_600_000,
  idToken: 'id',
});

const listener = jest.fn();
ConfigHandler.addListener(listener);

beforeEach(async () => {
  await ApiTokens.delete();
  await ConfigHandler.set(cached);
  listener.mockClear();
});

it('answers the defaults before the service has ever answered, and keeps them', async () => {
  await JsonStorage.delete(externalConfigKey);
  answerWith(() => ({ status: 503 }));
  expect(await ConfigHandler.refresh()).toEqual(getDefaultConfig());
  expect(await JsonStorage.get(externalConfigKey)).toEqual(getDefaultConfig());
  expect(await isToggleOn('enableB2BAdminMode')).toBe(true);
  expect(listener).not.toHaveBeenCalled();
});

it('replaces the record whole and tells what has changed', async () => {
  const { enableAppRating, ...answer } = { ...cached, mustUpgrade: true };
  answerWith(() => ({ body: answer }));
  const all = await Promise.all([ConfigHandler.refresh(), ConfigHandler.get(true), ConfigHandler.refresh()]);
  expect(requests).toHaveLength(1);
  expect(all).toEqual([answer, answer, answer]);
  expect(await ConfigHandler.get()).toEqual(answer);
  expect(listener.mock.calls).toEqual([[{ mustUpgrade: true, enableAppRating: undefined }]]);
  expect(Object.keys(listener.mock.calls[0][0])).toContain('enableAppRating');
});

it.each([
  ['the page of a hotel network', '<html>Welcome</html>'],
  ['an empty record', {}],
  ['a list', [1]],
  ['nothing', ''],
])('does not take %s for a configuration', async (_kind, body) => {
  answerWith(() => ({ body }));
  expect(await ConfigHandler.refresh()).toEqual(cached);
  expect(await ConfigHandler.get()).toEqual(cached);
});

it('starts with the cached record and tells what is new, but does not believe an old call to update', async () => {
  answerWith(() => ({ body: { ...cached, shopCampaign: 'summer' } }));
  expect(await ConfigHandler.start()).toEqual(cached);
  await until(() => listener.mock.calls.length > 0);
  expect(listener).toHaveBeenCalledWith({ shopCampaign: 'summer' });
  await ConfigHandler.set({ ...cached, mustUpgrade: true });
  expect(await ConfigHandler.start()).toMatchObject({ mustUpgrade: false });
});

it('answers the cached record when the phone does not tell about itself', async () => {
  const failing = jest.spyOn(device, 'getManufacturer').mockRejectedValueOnce(new Error('no device information'));
  expect(await ConfigHandler.refresh()).toEqual(cached);
  failing.mockRestore();
});

it('asks for the new user while the anonymous request is still running, and keeps that answer', async () => {
  let answerAnonymous = () => {};
  answerWith(async ({ body }) => {
    const { userId } = JSON.parse(body);
    if (!userId) {
      await new Promise<void>((resolve) => {
        answerAnonymous = resolve;
      });
    }
    return { body: { ...cached, shopCampaign: userId ?? 'anonymous' } };
  });
  const anonymous = ConfigHandler.refresh();
  await until(() => requests.length > 0);
  await ApiTokens.delete();
  await ApiTokens.set(tokensOf('Kari'));
  expect((await ConfigHandler.refresh()).shopCampaign).toBe('Kari');
  answerAnonymous();
  expect((await anonymous).shopCampaign).toBe('Kari');
  expect((await ConfigHandler.get()).shopCampaign).toBe('Kari');
});

it.each([
  ['https://shop.example', 'https://shop.example'],
  ['', getDefaultConfig().webShopUrl],
  [undefined, getDefaultConfig().webShopUrl],
])('a link to %j leads to %s', async (webShopUrl, address) => {
  await ConfigHandler.set({ ...cached, webShopUrl });
  expect(await getAddress('webShopUrl')).toBe(address);
});

it.each([
  [{ a: 1, b: null }, { a: 1, b: null }, {}],
  [{ a: 1 }, { a: 2, b: 'new' }, { a: 2, b: 'new' }],
  [{ list: [1] }, { list: [1] }, { list: [1] }],
])('the difference of %j and %j is %j', (before, after, difference) => {
  expect(shallowDiff(before, after)).toEqual(difference);
});

it('a toggle is off until it is read, then follows its own key', async () => {
  const { result } = renderHook(() => useIsToggleOn('enableAppRating'));
  expect(result.current).toBe(false);
  await act(async () => {});
  expect(result.current).toBe(true);
  for (const [change, isOn] of [
    [{ enableVolteTip: true }, true],
    [{ enableAppRating: false }, false],
  ] as const) {
    answerWith(() => ({ body: { ...cached, ...change } }));
    await act(async () => {
      await ConfigHandler.refresh();
    });
    expect(result.current).toBe(isOn);
  }
});
