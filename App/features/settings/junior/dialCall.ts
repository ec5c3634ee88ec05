import { openUrl } from '@/foundation/openUrl';
import { isIos } from '@/ui/base/tokens';

/** iPhones ask before they call, and come back to the app afterwards. */
export const dialCall = (msisdn: string) => openUrl(`${isIos ? 'telprompt' : 'tel'}:${msisdn}`, { counted: false });
