import { defaultSerializeQueryArgs } from '@reduxjs/toolkit/query';
import { selfServiceApi } from '../queries/endpointApi';
import { acceptInAnswer } from '../state/acceptances';
import { getPendingChangesByKey } from '../state/pendingChanges';
import { useAppSelector } from '../store/store';
import { storeRef } from '../storeRef';

interface QueryEndpoint<Arg, Answer> {
  name: string;
  select: (arg: Arg) => (state: never) => { data?: Answer };
}

const cacheKeyOf = ({ name }: { name: string }, queryArgs: unknown) =>
  defaultSerializeQueryArgs({ endpointName: name, queryArgs, endpointDefinition: undefined as never });

/** Some fields of a record. Of a list, only the entries that have changed, each with its id. */
type Part<Whole> = Whole extends readonly (infer Entry)[]
  ? readonly Partial<Entry>[]
  : { [Name in keyof Whole]?: Whole[Name] extends readonly object[] ? Part<Whole[Name]> : Whole[Name] };

/**
 * Shows a change that the operator has accepted in the record of a generated query, on all screens at once. For up to
 * five minutes it also replaces the old value in later answers.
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
  const merged = acceptInAnswer(cacheKeyOf(endpoint, arg), data, accepted);
  dispatch(selfServiceApi.util.updateQueryData(endpoint.name as never, arg as never, () => merged as never));
}

/** Whether one of these fields has a change that the operator doesn't show yet: a form can wait until it does. */
export function useAreFieldsPending<Arg, Answer>(
  endpoint: QueryEndpoint<Arg, Answer>,
  arg: Arg,
  fields: readonly (keyof NonNullable<Answer>)[],
): boolean {
  const ids = fields.map((field) => JSON.stringify([field]));
  const changes = useAppSelector(({ pendingChanges }) =>
    getPendingChangesByKey(cacheKeyOf(endpoint, arg), pendingChanges),
  );
  return !!changes?.some(({ id }) => ids.includes(id));
}
