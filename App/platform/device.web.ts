import Constants from 'expo-constants';
import { getAppInstallId } from './localStorage';

const { userAgent } = navigator;

function recognise(kinds: [name: string, pattern: RegExp][]): { name: string; version: string } {
  for (const [name, pattern] of kinds) {
    const match = userAgent.match(pattern);
    if (match) return { name, version: (match[1] ?? '').replaceAll('_', '.') };
  }
  return { name: 'Unknown', version: '' };
}

const system = recognise([
  ['Android', /Android ([\d.]+)/],
  ['iOS', /(?:iPhone|iPad).* OS ([\d_]+)/],
  ['Windows', /Windows NT ([\d.]+)/],
  ['macOS', /Mac OS X ([\d_.]+)/],
  ['Linux', /Linux/],
]);
const browser = recognise([
  ['Edge', /Edg\/([\d.]+)/],
  ['Firefox', /Firefox\/([\d.]+)/],
  ['Chrome', /Chrome\/([\d.]+)/],
  ['Safari', /Version\/([\d.]+).*Safari/],
]);

export const appVersion = Constants.expoConfig?.version ?? '';
export const buildNumber = Constants.expoConfig?.ios?.buildNumber ?? '1';
/** The operator's services know iPhones and Androids only, so a browser calls itself an Android. */
export const platformName: string = 'android';
export const systemName = system.name;
export const systemVersion = system.version;
export const deviceModel = `${browser.name} ${browser.version}`.trim();

export async function getManufacturer(): Promise<string> {
  return navigator.vendor || browser.name;
}

export const getDeviceId = getAppInstallId;
