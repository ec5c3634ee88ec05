import { useState } from 'react';
import { SnackbarStatus, showSnackbar } from '@/foundation/snackbar';
import { useStrings } from '@/localization';
import { acceptInQuery } from '@/session/accepted/acceptInQuery';
import {
  type ConsentList,
  type ConsentRecord,
  enhancedApi,
  usePutV2ConsentsMutation,
} from '@/session/queries/generated/consents';
import { useChange } from '@/ui/changes/useChange';
import { type ConsentKind, createUpdate, isSameList, isUnanswered, keepEdits } from './consents';

/** The answers as the customer edits them. What she has edited since the last save stays when the list comes anew. */
export function useConsentAnswers(kind: ConsentKind, loaded: ConsentList) {
  const { Consents, Reservations } = useStrings();
  const { channel_request_error } = kind === 'consent' ? Consents : Reservations;
  const [put] = usePutV2ConsentsMutation();
  const [state, setState] = useState({ items: loaded.list, saved: loaded.list, loaded: loaded.list });
  const { items, saved } = state;
  if (!isSameList(state.loaded, loaded.list)) {
    setState({ items: keepEdits(loaded.list, items, saved), saved: loaded.list, loaded: loaded.list });
  }
  const { isSending, error, run } = useChange(
    async () => {
      const update = createUpdate(kind, loaded, items);
      await put(update).unwrap();
      setState((current) => ({ ...current, saved: items }));
      const list = items.map((item, index) => ({ ...item, ...update.consentAndReservations[index] }));
      acceptInQuery(enhancedApi.endpoints.getV3Consents, { definitionType: kind }, { list });
    },
    { holds: true, describeFailure: () => channel_request_error },
  );

  const save = () => {
    if (items.some(isUnanswered)) showSnackbar(Consents.chooseAnOption, SnackbarStatus.Error, undefined, 2000);
    else run();
  };
  return {
    items,
    isSaved: isSameList(items, saved),
    isSaving: isSending,
    error,
    save,
    change: (changed: ConsentRecord) =>
      setState((current) => ({
        ...current,
        items: current.items.map((item) => (item.id === changed.id ? changed : item)),
      })),
  };
}
