import { Linking } from 'react-native';
import type { AddressWindow } from './addressWindowHandle';

/**
 * Phones open an address at any time. Only browsers have to open its tab within the press, before the address is known.
 */
export const reserveWindow = (_waitingText: string): AddressWindow => ({ open: openAddress, close: () => {} });

/** Hands an address to the phone, which opens the app that is meant for it. */
export const openAddress = (address: string): Promise<unknown> => Linking.openURL(address);
