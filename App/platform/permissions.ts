import { Platform } from 'react-native';
import {
  check,
  checkMultiple,
  checkNotifications,
  PERMISSIONS,
  type Permission,
  type PermissionStatus,
  type Rationale,
  request,
  requestMultiple,
  requestNotifications,
} from 'react-native-permissions';

export type { Permission, PermissionStatus, Rationale };
/** "notifications" is no permission to the library, which has functions of its own for it. */
export type SinglePermission = Permission | 'notifications';
export type PermissionSet = 'contacts' | 'contactsOnlyRead' | 'storage';

const { ANDROID, IOS } = PERMISSIONS;

/** Permissions that only Android asks for. */
export const androidPermissions = {
  readContacts: ANDROID.READ_CONTACTS,
  writeExternalStorage: ANDROID.WRITE_EXTERNAL_STORAGE,
  postNotifications: 'notifications',
  readPhoneState: ANDROID.READ_PHONE_STATE,
} as const;

/** What each set asks for on this phone. */
export const permissionSets: Partial<Record<PermissionSet, Permission[]>> = Platform.select({
  ios: { contacts: [IOS.CONTACTS], contactsOnlyRead: [IOS.CONTACTS] },
  android: {
    contacts: [ANDROID.WRITE_CONTACTS, ANDROID.READ_CONTACTS],
    contactsOnlyRead: [ANDROID.READ_CONTACTS],
    storage: [ANDROID.WRITE_EXTERNAL_STORAGE, ANDROID.READ_EXTERNAL_STORAGE],
  },
  default: {},
});

export async function checkPermission(permission: SinglePermission): Promise<PermissionStatus> {
  return permission === 'notifications' ? (await checkNotifications()).status : check(permission);
}

export async function requestPermission(
  permission: SinglePermission,
  rationale?: Rationale,
): Promise<PermissionStatus> {
  return permission === 'notifications' ? (await requestNotifications()).status : request(permission, rationale);
}

export const checkPermissions = (permissions: Permission[]) => checkMultiple(permissions);
export const requestPermissions = (permissions: Permission[]) => requestMultiple(permissions);
