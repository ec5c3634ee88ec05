import type { ReactNode } from 'react';
import { View } from 'react-native';
import { toggleNotificationCenter } from '@/session/state/notifications';
import { type AppDispatch, type RootState, useAppDispatch, useAppSelector } from '@/session/store/store';

/** Opens or closes the notification card; with `force` it opens a closed one and leaves an open one alone. */
export type ToggleIsOpen = (force?: boolean) => void;

const toggleCard = (force: boolean) => (dispatch: AppDispatch, getState: () => RootState) => {
  if (!force || !getState().notifications.notificationCenterOpen) dispatch(toggleNotificationCenter());
};

type WithNotificationOpenToggleProps = {
  children: (card: { isOpen: boolean; toggleIsOpen: ToggleIsOpen }) => ReactNode;
};

export function WithNotificationOpenToggle({ children }: WithNotificationOpenToggleProps) {
  const isOpen = useAppSelector((state) => state.notifications.notificationCenterOpen);
  const dispatch = useAppDispatch();
  return <View>{children({ isOpen, toggleIsOpen: (force = false) => dispatch(toggleCard(force)) })}</View>;
}
