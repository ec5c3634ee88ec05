import { defaultSerializeQueryArgs } from '@reduxjs/toolkit/query';
import { selfServiceApi } from './endpointApi';
import { type AcceptOptions, acceptInAnswer } from './state/acceptances';
import { storeRef } from './storeRef';

interface QueryEndpoint<Arg, Answer> {
  name: string;
  select: (arg: Arg) => (state: never) => { data?: Answer };
}

/** Some fields of a record. Of a list those entries that have changed, each with its id. */
type Part<Whole> = Whole extends readonly (infer Entry)[]
  ? readonly Partial<Entry>[]
  : { [Name in keyof Whole]?: Whole[Name] extends readonly object[] ? Part<Whole[Name]> : Whole[Name] };

/**
 * Lets what was accepted stand in the record of a generated query: at once on every screen that shows it, and in each
 * later answer until the operator shows it or has other news.
 *
 *     onDone: (_answer, number) => acceptInQuery(customerApi.endpoints.getCustomer, undefined, { customerPhoneNumber: number })
 *     onDone: (_answer, emoji) => acceptInQuery(getSettings, undefined, { subscriptions: [{ subscriptionId, emoji }] })
 */
export function acceptInQuery<Arg, Answer>(
  { name, select }: QueryEndpoint<Arg, Answer>,
  arg: Arg,
  accepted: Part<NonNullable<Answer>>,
  options?: AcceptOptions,
): void {
  const { dispatch, getState } = storeRef();
  const { data } = select(arg)(getState() as never);
  if (!data) return;
  const key = defaultSerializeQueryArgs({ endpointName: name, queryArgs: arg, endpointDefinition: undefined as never });
  const merged = acceptInAnswer(key, data, accepted, options);
  dispatch(selfServiceApi.util.updateQueryData(name as never, arg as never, () => merged as never));
}
