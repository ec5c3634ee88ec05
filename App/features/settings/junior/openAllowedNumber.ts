import { openRoute } from '@/foundation/navigation';
import type { SettingsScreens } from '../screens';
import type { VoiceWhitelistEntry } from './allowedNumbers';

type Caller = Omit<SettingsScreens['ChangePhoneAllowed'], 'selectedItem'>;

/** A free place opens as a new number. */
export const openAllowedNumber = (entry: VoiceWhitelistEntry, caller: Caller) =>
  openRoute('ChangePhoneAllowed', { ...caller, selectedItem: entry.msisdn ? entry : null });
