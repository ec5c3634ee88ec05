import type { ImageSourcePropType } from 'react-native';
import { Languages } from '@/foundation/vocabulary';
import network1English from '@/images/mobile_data_shared_internet_mms_setup/1-english.png';
import network1Norwegian from '@/images/mobile_data_shared_internet_mms_setup/1-norwegian.png';
import network2English from '@/images/mobile_data_shared_internet_mms_setup/2-english.png';
import network2Norwegian from '@/images/mobile_data_shared_internet_mms_setup/2-norwegian.png';
import network3English from '@/images/mobile_data_shared_internet_mms_setup/3-english.png';
import network3Norwegian from '@/images/mobile_data_shared_internet_mms_setup/3-norwegian.png';
import network4English from '@/images/mobile_data_shared_internet_mms_setup/4-english.png';
import network4Norwegian from '@/images/mobile_data_shared_internet_mms_setup/4-norwegian.png';
import network5English from '@/images/mobile_data_shared_internet_mms_setup/5-english.png';
import network5Norwegian from '@/images/mobile_data_shared_internet_mms_setup/5-norwegian.png';
import upgrade1English from '@/images/upgrade_ios/1-english.png';
import upgrade1Norwegian from '@/images/upgrade_ios/1-norwegian.png';
import upgrade2English from '@/images/upgrade_ios/2-english.png';
import upgrade2Norwegian from '@/images/upgrade_ios/2-norwegian.png';
import upgrade3English from '@/images/upgrade_ios/3-english.png';
import upgrade3Norwegian from '@/images/upgrade_ios/3-norwegian.png';
import volte1English from '@/images/volte_setup/1-english.png';
import volte1Norwegian from '@/images/volte_setup/1-norwegian.png';
import volte2English from '@/images/volte_setup/2-english.png';
import volte2Norwegian from '@/images/volte_setup/2-norwegian.png';
import volte3English from '@/images/volte_setup/3-english.png';
import volte3Norwegian from '@/images/volte_setup/3-norwegian.png';

type Guide = 'upgradeIos' | 'volteSetupActivate' | 'mobileDataSetup' | 'sharedInternetSetup' | 'mmsSetup';
type Pictures = Record<Guide, ImageSourcePropType[]>;

const english: Pictures = {
  upgradeIos: [upgrade1English, upgrade2English, upgrade3English],
  volteSetupActivate: [volte1English, volte2English, volte3English],
  mobileDataSetup: [network1English, network2English, network3English],
  sharedInternetSetup: [network1English, network2English, network5English],
  mmsSetup: [network1English, network2English, network4English],
};
const norwegian: Pictures = {
  upgradeIos: [upgrade1Norwegian, upgrade2Norwegian, upgrade3Norwegian],
  volteSetupActivate: [volte1Norwegian, volte2Norwegian, volte3Norwegian],
  mobileDataSetup: [network1Norwegian, network2Norwegian, network3Norwegian],
  sharedInternetSetup: [network1Norwegian, network2Norwegian, network5Norwegian],
  mmsSetup: [network1Norwegian, network2Norwegian, network4Norwegian],
};

/** An iPhone's settings, step by step, as they read in each language. */
export const setupGuide: Record<Languages, Pictures> = { [Languages.en]: english, [Languages.nb]: norwegian };
