import { buildValue } from '@/platform/build';

export const dataApn = buildValue('DATA_APN');
export const mmsApn = buildValue('MMS_APN');
export const mmsCenter = buildValue('MMS_CENTER_HOST');
export const mmsProxy = buildValue('MMS_PROXY');
