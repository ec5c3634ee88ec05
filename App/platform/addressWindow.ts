import { Linking } from 'react-native';
import type { AddressWindow } from './addressWindowHandle';

/** Only browsers have to be asked for a window before there is an address. */
export const reserveWindow = (_waitingText: string): AddressWindow => ({ open: openAddress, close: () => {} });

/** Hands an address to the system, which knows the app for it. */
export const openAddress = (address: string): Promise<unknown> => Linking.openURL(address);
