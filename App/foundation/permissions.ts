import { useEffect, useEffectEvent, useState } from 'react';
import { AppState } from 'react-native';
import { hasAskedPhoneStatePermission, JsonStorage } from '@/platform/localStorage';
import {
  androidPermissions,
  checkPermissions as checkAll,
  checkPermission,
  type Permission,
  type PermissionSet,
  type PermissionStatus,
  permissionSets,
  type Rationale,
  requestPermissions as requestAll,
  requestPermission,
  type SinglePermission,
} from '@/platform/permissions';
import { Event, eventTracker } from './analytics';

async function ensurePermission(permission: SinglePermission, refusal: string, rationale?: Rationale): Promise<void> {
  if ((await checkPermission(permission)) === 'granted') return;
  const status = await requestPermission(permission, rationale);
  eventTracker.track(Event.AskPermission);
  if (status !== 'granted') throw new Error(refusal);
}

export type PermissionStatuses = Partial<Record<string, PermissionStatus>>;

const every = (status: PermissionStatus) => (permissions: Permission[], statuses?: PermissionStatuses) =>
  permissions.every((permission) => statuses?.[permission] === status);
const any = (status: PermissionStatus) => (permissions: Permission[], statuses?: PermissionStatuses) =>
  permissions.some((permission) => statuses?.[permission] === status);

export const PermissionHelper = {
  isGranted: (status?: PermissionStatus) => status === 'granted',
  isDenied: (status?: PermissionStatus) => status === 'denied',
  isBlocked: (status?: PermissionStatus) => status === 'blocked',
  isGrantedEvery: every('granted'),
  isDeniedEvery: every('denied'),
  isBlockedEvery: every('blocked'),
  isDeniedAny: any('denied'),
  isBlockedAny: any('blocked'),
};

const noPermissions: Permission[] = [];

/** The permissions of a set on the running platform; the same list at each call. */
export function getPermissionsTypes(set: PermissionSet): Permission[] {
  return permissionSets[set] ?? noPermissions;
}

interface PermissionSetState {
  permissions?: PermissionStatuses;
  checkFailed?: boolean;
  requestFailed?: boolean;
}

/** Follows one set of permissions; `permissionsTypes` should be the same list at each render. */
export function usePermissions({
  autoCheck = false,
  permissionsTypes,
}: {
  autoCheck?: boolean;
  permissionsTypes: Permission[];
}) {
  const [state, setState] = useState<PermissionSetState>({});
  const { permissions } = state;
  const change = (changed: PermissionSetState) => setState((old) => ({ ...old, ...changed }));

  const checkPermissions = async (): Promise<void> => {
    try {
      change({ permissions: await checkAll(permissionsTypes) });
    } catch {
      change({ checkFailed: true });
    }
  };

  const requestPermissions = async (): Promise<PermissionStatuses | undefined> => {
    try {
      const answer = await requestAll(permissionsTypes);
      change({ permissions: answer });
      return answer;
    } catch {
      change({ requestFailed: true });
    }
  };

  const getPermissionsStatuses = () => ({
    isGranted: PermissionHelper.isGrantedEvery(permissionsTypes, permissions),
    isDenied: PermissionHelper.isDeniedEvery(permissionsTypes, permissions),
    isBlocked: PermissionHelper.isBlockedEvery(permissionsTypes, permissions),
  });

  useEffect(() => {
    if (autoCheck && !permissions) checkPermissions();
  }, [autoCheck, permissions, permissionsTypes]);

  // A blocked permission can be given in the phone's settings. Only a grant counts on the way back: asked about a
  // blocked one, Android says "denied".
  const followSettings = useEffectEvent(async () => {
    const answer = await checkAll(permissionsTypes).catch(() => undefined);
    if (PermissionHelper.isGrantedEvery(permissionsTypes, answer)) change({ permissions: answer });
  });
  const awaitsSettings = autoCheck && permissionsTypes.length > 0 && getPermissionsStatuses().isBlocked;
  useEffect(() => {
    if (!awaitsSettings) return;
    const listener = AppState.addEventListener('change', (next) => {
      if (next === 'active') followSettings();
    });
    return () => listener.remove();
  }, [awaitsSettings]);

  return [{ checkPermissions, requestPermissions, getPermissionsStatuses }, state] as const;
}

export function requestAndroidWriteExternalStoragePermission(): Promise<void> {
  return ensurePermission(androidPermissions.writeExternalStorage, 'Android write external storage denied');
}

// No screen uses the ones below.

export function requestAndroidReadContactsPermission(): Promise<void> {
  return ensurePermission(androidPermissions.readContacts, 'Android read contact denied');
}

export function requestAndroidPostNotificationPermission(): Promise<void> {
  return ensurePermission(androidPermissions.postNotifications, 'Android post notifications denied');
}

export function requestAndroidReadPhoneStatePermission(
  title: string,
  message: string,
  buttonPositive: string,
): Promise<void> {
  const rationale = { title, message, buttonPositive };
  return ensurePermission(androidPermissions.readPhoneState, 'Android read phone state denied', rationale);
}

export async function hasGrantedAndroidReadPhoneStatePermission(): Promise<boolean> {
  return (await checkPermission(androidPermissions.readPhoneState)) === 'granted';
}

export async function hasRequestedAndroidReadPhoneStatePermissionBefore(): Promise<boolean> {
  return (await JsonStorage.get(hasAskedPhoneStatePermission)) === 'true';
}

export async function setHasRequestedAndroidReadPhoneStatePermission(): Promise<void> {
  await JsonStorage.save(hasAskedPhoneStatePermission, 'true');
}
