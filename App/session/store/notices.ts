import { addNotification, deleteNotification, type NotificationItem, readNotification } from '../state/notifications';
import { dispatch } from './store';

// For code outside components, which has no hooks.

export const triggerAddNotification = (notice: NotificationItem) => dispatch(addNotification(notice));
export const triggerDeleteNotification = (id: string) => dispatch(deleteNotification(id));

// No screen uses the ones below.

export const triggerReadNotification = (id: string) => dispatch(readNotification(id));
