import { useEffect } from 'react';
import { useLocalized, useStrings } from '@/localization';
import { useGetToggle } from '@/session/configuration/toggles';
import { useGetVoltestatusQuery } from '@/session/queries/generated/network';
import { setHasPushedVolteNotification } from '@/session/state/internalFlags';
import { addNotification, deleteNotification } from '@/session/state/notifications';
import { useIsOtpLogin } from '@/session/store/hooks';
import { useAppDispatch, useAppSelector } from '@/session/store/store';
import { createNotification, getVoLTEReadySubscriptions, volteNotificationId } from './tip';

/** Keeps the tip about calls over 4G among the notices for as long as one of the user's subscriptions lacks them. */
export function VolteNotificationDataFetcher({ isParentRefreshing }: { isParentRefreshing: boolean }) {
  const dispatch = useAppDispatch();
  const language = useLocalized().getLanguage();
  const strings = useStrings();
  const isOtpLogin = useIsOtpLogin();
  const { data: status, isFetching, refetch } = useGetVoltestatusQuery(undefined, { skip: isOtpLogin });
  const { subscriptions, isLoading } = useAppSelector(({ subscriptionList }) => subscriptionList);
  const tip = useGetToggle('enableVolteTip');
  const isWanted = !tip.isPending && Boolean(tip.value) && !isOtpLogin;
  const isSettled = !tip.isPending && !isFetching && !isLoading;

  useEffect(() => {
    if (isParentRefreshing && !isOtpLogin) refetch();
  }, [isParentRefreshing, isOtpLogin, refetch]);
  useEffect(() => {
    if (!isSettled) return;
    const ready = isWanted ? getVoLTEReadySubscriptions(status, subscriptions) : [];
    if (ready.length) dispatch(addNotification(createNotification(ready, strings, language, new Date())));
    else dispatch(deleteNotification(volteNotificationId));
    dispatch(setHasPushedVolteNotification(ready.length > 0));
  }, [isSettled, isWanted, status, subscriptions, strings, language, dispatch]);
  return null;
}
