import { act, renderHook } from '@testing-library/react-native';
import { useRecordForm } from './useRecordForm';

type Fields = { street: string; city: string };
const home: Fields = { street: 'Storgata 1', city: 'Oslo' };

it('keeps what has been entered while the record turns, and knows when nothing is left to send', async () => {
  const { result, rerender } = renderHook(
    (record: Fields) => {
      const form = useRecordForm<Fields>(record, {});
      return { form, isDirty: form.formState.isDirty, fields: form.formState.dirtyFields };
    },
    { initialProps: home },
  );
  const { register, setValue, getValues } = result.current.form;
  register('street');
  register('city');
  const turn = async (record: Fields) => {
    await act(async () => rerender(record));
    return { ...getValues(), isDirty: result.current.isDirty };
  };
  await act(async () => setValue('street', 'Lillegata 2', { shouldDirty: true }));
  expect(await turn({ ...home, city: 'Bergen' })).toEqual({ street: 'Lillegata 2', city: 'Bergen', isDirty: true });
  expect(await turn({ street: 'Lillegata 2', city: 'Bergen' })).toMatchObject({ isDirty: false });
  expect(await turn(home)).toEqual({ ...home, isDirty: false });
});
