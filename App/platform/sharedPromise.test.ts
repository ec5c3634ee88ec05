import { createSharedPromise } from './sharedPromise';

it('shares one run between callers that overlap, failures included', async () => {
  const operation = jest.fn(async () => 'third');
  operation.mockRejectedValueOnce(new Error('late')).mockImplementationOnce(() => {
    throw new Error('at once');
  });
  const shared = createSharedPromise(operation);
  const first = shared();
  expect(shared()).toBe(first);
  await expect(first).rejects.toThrow('late');
  await expect(shared()).rejects.toThrow('at once');
  expect(await shared()).toBe('third');
});
