import { getLocales } from 'expo-localization';
import { appVersion, deviceModel, getManufacturer, systemName, systemVersion } from '@/platform/device';
import { api } from '@/session/requests/endpoints';
import { getScreenSize } from '@/ui/base/screen';

export type FeedbackId = number | string;

export interface FeedbackData {
  text: string;
  /** 1 to 4 stars. */
  rating: number;
  canBeContacted: boolean;
  clientVersion: string;
  deviceManufacturer: string;
  deviceModel: string;
  deviceLanguage: string;
  deviceOperatingSystem: string;
  deviceOperatingSystemVersion: string;
  viewportWidth: number;
  viewportHeight: number;
  /** The feature that is rated; without one it is the app. */
  tag?: string;
}

async function buildFeedbackData(
  rating: number,
  canBeContacted: boolean,
  text: string,
  tag?: string,
): Promise<FeedbackData> {
  const { width, height } = getScreenSize();
  return {
    text,
    rating,
    canBeContacted,
    clientVersion: appVersion,
    deviceManufacturer: await getManufacturer(),
    deviceModel,
    deviceLanguage: getLocales()[0]?.languageTag ?? '',
    deviceOperatingSystem: systemName,
    deviceOperatingSystemVersion: systemVersion,
    viewportWidth: Math.ceil(width),
    viewportHeight: Math.ceil(height),
    ...(tag && { tag }),
  };
}

interface FeedbackToSend {
  /** The id of earlier feedback that this one replaces. */
  id?: FeedbackId;
  rating: number;
  contactWanted: boolean;
  comment: string;
  tag?: string;
}

export async function sendFeedback(feedback: FeedbackToSend): Promise<{ id?: FeedbackId }> {
  const { id, rating, contactWanted, comment, tag } = feedback;
  const data = await buildFeedbackData(rating, contactWanted, comment, tag);
  if (!id) return (await api.giveFeedback().POST<{ id?: FeedbackId } | null>(data)) ?? {};
  await api.updateFeedback(id).PUT(data);
  return { id };
}
