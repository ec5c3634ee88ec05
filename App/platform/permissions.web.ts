import type { Permission, PermissionStatus, Rationale } from 'react-native-permissions';

export type { Permission, PermissionStatus, Rationale };
export type SinglePermission = Permission | 'notifications';
export type PermissionSet = 'contacts' | 'contactsOnlyRead' | 'storage';

/** A browser has none of the phone's permissions to give. */
export const permissionSets: Partial<Record<PermissionSet, Permission[]>> = {};

export const androidPermissions = {
  readContacts: 'android.permission.READ_CONTACTS',
  writeExternalStorage: 'android.permission.WRITE_EXTERNAL_STORAGE',
  postNotifications: 'notifications',
  readPhoneState: 'android.permission.READ_PHONE_STATE',
} as const;

export async function checkPermission(_permission: SinglePermission): Promise<PermissionStatus> {
  return 'unavailable';
}

export async function requestPermission(
  _permission: SinglePermission,
  _rationale?: Rationale,
): Promise<PermissionStatus> {
  return 'unavailable';
}

export async function checkPermissions(_permissions: Permission[]): Promise<Record<string, PermissionStatus>> {
  return {};
}

export async function requestPermissions(_permissions: Permission[]): Promise<Record<string, PermissionStatus>> {
  return {};
}
