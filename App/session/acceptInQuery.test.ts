import './testServer';
import { acceptInQuery } from './acceptInQuery';
import { enhancedApi } from './api/generated/customer';
import { dispatch, store } from './store';
import { answerWith, signIn } from './testServer';

const { getCustomer } = enhancedApi.endpoints;
const shown = () => getCustomer.select()(store.getState()).data;
const accept = (customerPhoneNumber: string) => acceptInQuery(getCustomer, undefined, { customerPhoneNumber });

it('keeps what was accepted in the record until the operator shows it or has other news', async () => {
  await signIn();
  const loadWith = async (customerPhoneNumber: string, email = 'a@x.no') => {
    answerWith(() => ({ body: { customerPhoneNumber, email } }));
    await dispatch(getCustomer.initiate(undefined, { forceRefetch: true, subscribe: false }));
    return shown();
  };
  await loadWith('40000001');
  accept('40000002');
  expect(shown()).toEqual({ customerPhoneNumber: '40000002', email: 'a@x.no' });
  accept('40000003');
  expect(await loadWith('40000001', 'b@x.no')).toEqual({ customerPhoneNumber: '40000003', email: 'b@x.no' });
  expect(await loadWith('40000002')).toMatchObject({ customerPhoneNumber: '40000003' });
  expect(await loadWith('40000003')).toMatchObject({ customerPhoneNumber: '40000003' });
  expect(await loadWith('40000001')).toMatchObject({ customerPhoneNumber: '40000001' });
});
