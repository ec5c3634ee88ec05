import * as Application from 'expo-application';
import Constants from 'expo-constants';
import * as Device from 'expo-device';
import { Platform } from 'react-native';

export const appVersion = Application.nativeApplicationVersion ?? Constants.expoConfig?.version ?? '';
export const buildNumber = Application.nativeBuildVersion ?? '';
export const platformName: string = Platform.OS;
export const systemName = Device.osName ?? Platform.OS;
export const systemVersion = Device.osVersion ?? String(Platform.Version);
export const deviceModel = Device.modelName ?? '';

export async function getManufacturer(): Promise<string> {
  return Device.manufacturer ?? '';
}

export async function getDeviceId(): Promise<string> {
  return Platform.OS === 'ios' ? ((await Application.getIosIdForVendorAsync()) ?? '') : Application.getAndroidId();
}
