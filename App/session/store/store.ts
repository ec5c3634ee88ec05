import { combineReducers, configureStore, type Reducer, type UnknownAction } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';
import { bankIdToken } from '../login/bankId';
import { forbiddenNetworkError } from '../login/forbiddenNetworkError';
import { login, logOutSuccess } from '../login/login';
import { selfServiceApi, setupStoreListeners } from '../queries/endpointApi';
import { onRenewTags } from '../requests/changes';
import { type ApiRequestDispatcherAction, requestDispatcher } from '../requests/dispatcher';
import { onReconnect } from '../requests/onReconnect';
import { customer } from '../state/customer';
import { emergencyAlertList } from '../state/emergencyAlertList';
import { eSimActivation } from '../state/eSimActivation';
import { eSimOrders } from '../state/eSimOrders';
import { internalFlags } from '../state/internalFlags';
import { networkProviders } from '../state/networkProviders';
import { notifications } from '../state/notifications';
import { pendingChanges } from '../state/pendingChanges';
import { pendingOrders } from '../state/pendingOrders';
import { subscriptionAdd } from '../state/subscriptionAdd';
import { subscriptionList } from '../state/subscriptionList';
import { userNotifications } from '../state/userNotifications';
import { userSettings } from '../state/userSettings';
import { provideStore } from '../storeRef';
import { sessionEffects } from './effects';
import { followEndings } from './endings';
import { persistStore, withRestore } from './persistence';
import { queryFollowers } from './queryFollowers';
import { retryFailed } from './retryFailed';

const parts = combineReducers({
  emergencyAlertList,
  notifications,
  login,
  subscriptionList,
  subscriptionAdd,
  customer,
  networkProviders,
  userSettings,
  forbiddenNetworkError,
  bankIdToken,
  internalFlags,
  pendingChanges,
  pendingOrders,
  eSimActivation,
  eSimOrders,
  userNotifications,
  [selfServiceApi.reducerPath]: selfServiceApi.reducer,
});

export type RootState = ReturnType<typeof parts>;

/** A logout empties every part but `login`, which decides itself what it keeps. */
export function rootReducer(state: RootState | undefined, action: UnknownAction): RootState {
  return parts(state && logOutSuccess.match(action) ? { login: state.login } : state, action);
}

const reducer: Reducer<RootState> = withRestore(rootReducer);

export const store = configureStore({
  reducer,
  middleware: (getDefaultMiddleware) =>
    getDefaultMiddleware({ immutableCheck: false, serializableCheck: false }).concat(
      selfServiceApi.middleware,
      queryFollowers,
      requestDispatcher,
      sessionEffects,
    ),
});

/** Dispatched requests never reject: the promise settles once their outcomes are in the store, with each failure. */
export type AppDispatch = ((action: ApiRequestDispatcherAction) => Promise<unknown[]>) & typeof store.dispatch;
export const dispatch: AppDispatch = store.dispatch;

provideStore(store);

/** `restored` settles when the saved part of the state is back; nothing is shown before. */
export const persistor = persistStore(store);
persistor.restored.then(() => followEndings(store));

setupStoreListeners(dispatch);
onReconnect(retryFailed);
onRenewTags((tags) => dispatch(selfServiceApi.util.invalidateTags([...tags])));

export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
