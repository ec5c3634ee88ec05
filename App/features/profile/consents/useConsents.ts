import { useState } from 'react';
import { SnackbarStatus, showSnackbar } from '../../../foundation/snackbar';
import { useStrings } from '../../../localization';
import {
  type ConsentList,
  type ConsentRecord,
  usePutV2ConsentsMutation,
} from '../../../session/api/generated/consents';
import { type ConsentKind, createUpdate, isSameList, isUnanswered } from './consents';

/** The answers as the user edits them. News from the server replace them. */
export function useConsentAnswers(kind: ConsentKind, loaded: ConsentList) {
  const { chooseAnOption } = useStrings().Consents;
  const [put, { isLoading: isSaving, isError: hasFailed }] = usePutV2ConsentsMutation();
  const start = { items: loaded.list, saved: loaded.list, loaded: loaded.list };
  const [state, setState] = useState(start);
  if (!isSameList(state.loaded, loaded.list)) setState(start);
  const { items, saved } = state;

  const save = async () => {
    if (items.some(isUnanswered)) {
      showSnackbar(chooseAnOption, SnackbarStatus.Error, undefined, 2000);
      return;
    }
    const { error } = await put(createUpdate(kind, loaded, items));
    // The user may leave before the new list has come.
    if (!error) setState((current) => ({ ...current, saved: items }));
  };
  return {
    items,
    isSaved: isSameList(items, saved) || isSameList(items, loaded.list),
    isSaving,
    hasFailed,
    save,
    change: (changed: ConsentRecord) =>
      setState({ ...state, items: items.map((item) => (item.id === changed.id ? changed : item)) }),
  };
}
