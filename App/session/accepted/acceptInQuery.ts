import { defaultSerializeQueryArgs } from '@reduxjs/toolkit/query';
import { selfServiceApi } from '../api/endpointApi';
import { acceptInAnswer } from '../state/acceptances';
import { getPendingChangesByKey } from '../state/pendingChanges';
import { useAppSelector } from '../store/store';
import { storeRef } from '../storeRef';

interface QueryEndpoint<Arg, Answer> {
  name: string;
  select: (arg: Arg) => (state: never) => { data?: Answer };
}

const keyOf = ({ name }: { name: string }, queryArgs: unknown) =>
  defaultSerializeQueryArgs({ endpointName: name, queryArgs, endpointDefinition: undefined as never });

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
  endpoint: QueryEndpoint<Arg, Answer>,
  arg: Arg,
  accepted: Part<NonNullable<Answer>>,
): void {
  const { dispatch, getState } = storeRef();
  const { data } = endpoint.select(arg)(getState() as never);
  if (!data) return;
  const merged = acceptInAnswer(keyOf(endpoint, arg), data, accepted);
  dispatch(selfServiceApi.util.updateQueryData(endpoint.name as never, arg as never, () => merged as never));
}

/** Whether the operator has yet to show one of these fields, for a screen that takes no other change until then. */
export function useAreFieldsPending<Arg, Answer>(
  endpoint: QueryEndpoint<Arg, Answer>,
  arg: Arg,
  fields: readonly (keyof NonNullable<Answer>)[],
): boolean {
  const ids = fields.map((field) => JSON.stringify([field]));
  const changes = useAppSelector(({ pendingChanges }) => getPendingChangesByKey(keyOf(endpoint, arg), pendingChanges));
  return !!changes?.some(({ id }) => ids.includes(id));
}
