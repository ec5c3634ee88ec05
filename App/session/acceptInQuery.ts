import { defaultSerializeQueryArgs } from '@reduxjs/toolkit/query';
import { selfServiceApi } from './endpointApi';
import { noteAcceptedFields } from './state/acceptances';
import { storeRef } from './storeRef';

interface QueryEndpoint<Arg, Answer> {
  name: string;
  select: (arg: Arg) => (state: never) => { data?: Answer };
}

/**
 * Lets what was accepted stand in the record of a generated query: at once on every screen that shows it, and in each
 * later answer until the operator shows it or has other news.
 *
 *     onDone: (_answer, number) => acceptInQuery(customerApi.endpoints.getCustomer, undefined, { customerPhoneNumber: number })
 */
export function acceptInQuery<Arg, Answer>(
  { name, select }: QueryEndpoint<Arg, Answer>,
  arg: Arg,
  accepted: Partial<NonNullable<Answer>>,
): void {
  const { dispatch, getState } = storeRef();
  const { data } = select(arg)(getState() as never);
  if (!data) return;
  const key = defaultSerializeQueryArgs({ endpointName: name, queryArgs: arg, endpointDefinition: undefined as never });
  noteAcceptedFields(key, data as typeof accepted, accepted);
  const merged = { ...data, ...accepted };
  dispatch(selfServiceApi.util.updateQueryData(name as never, arg as never, () => merged as never));
}
