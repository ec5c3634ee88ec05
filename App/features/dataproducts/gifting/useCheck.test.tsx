import '@/session/testServer';
import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import { useCheck } from './useCheck';

it('leads on with the newest answer alone, and with none once the user has left', async () => {
  const answers = new Map<string, (isValid: boolean) => void>();
  const ask = (msisdn: string) => new Promise<boolean>((resolve) => answers.set(msisdn, resolve));
  const onAnswer = jest.fn();
  const isFocused = jest.fn(() => true);
  const { result } = renderHook(() => useCheck(ask, onAnswer), {
    wrapper: ({ children }) => <NavigationContext value={{ isFocused } as never}>{children}</NavigationContext>,
  });
  const check = (msisdn: string) => act(async () => result.current.check(msisdn));
  const answer = (msisdn: string) => act(async () => answers.get(msisdn)?.(true));

  await check('41111111');
  await check('42222222');
  await answer('41111111');
  expect(result.current.asked).toBe('42222222');
  await answer('42222222');
  expect(onAnswer.mock.calls).toEqual([[true, '42222222']]);

  await check('43333333');
  isFocused.mockReturnValue(false);
  await answer('43333333');
  expect(onAnswer).toHaveBeenCalledTimes(1);
  expect(result.current.asked).toBeUndefined();
});
