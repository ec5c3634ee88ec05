import { addNotification, deleteNotification, type NotificationItem, readNotification } from './state/notifications';
import { dispatch } from './store';

// For code that is no component.

export const triggerReadNotification = (id: string) => dispatch(readNotification(id));
export const triggerAddNotification = (notice: NotificationItem) => dispatch(addNotification(notice));
export const triggerDeleteNotification = (id: string) => dispatch(deleteNotification(id));
