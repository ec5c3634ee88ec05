import { formatPhoneNumber } from '@/foundation/formatting';
import { ServiceStatus } from '@/foundation/vocabulary';
import type { StringTypes } from '@/localization';
import type {
  MutexServiceGroup,
  ServiceCategories,
  ServiceCategoryRecord,
  ServiceViewModel,
} from '@/session/queries/generated/subscriptions';

export type { MutexServiceGroup, ServiceCategories, ServiceCategoryRecord, ServiceViewModel };

type CategoryKey = Exclude<keyof ServiceCategories, 'clbsInfo'>;

type Texts = StringTypes['ServiceCategory'];

const isFilled = (member: { services?: unknown[]; mutexServices?: unknown[] } | null | undefined): boolean =>
  Boolean(member?.services?.length || member?.mutexServices?.length);

/** A list that is missing counts as empty. */
export const listsOf = (category: ServiceCategoryRecord | null | undefined) => ({
  services: category?.services ?? [],
  mutexServices: category?.mutexServices ?? [],
});

export const hasServices = (reply: ServiceCategories | null | undefined, key: CategoryKey): boolean =>
  isFilled(reply?.[key]);

/** Whether there is nothing to change at all, neither services nor cost control. */
export const getHasNoServices = (reply: ServiceCategories | null | undefined): boolean =>
  !Object.values(reply ?? {}).some(isFilled);

const isActive = ({ status }: Pick<ServiceViewModel, 'status'>) => status === ServiceStatus.active;
export const isBusy = ({ status }: Pick<ServiceViewModel, 'status'>) =>
  status === ServiceStatus.assigning || status === ServiceStatus.terminating;

/** Calls go to the voicemail when no number is given. */
const forwardsToVoicemail = ({ attributes }: ServiceViewModel, voicemailNumber: string | undefined): boolean =>
  attributes?.phone === null || (Boolean(voicemailNumber) && attributes?.phone === voicemailNumber);

export const callForwardingToVmsIsActive = (services: readonly ServiceViewModel[], voicemailNumber?: string): boolean =>
  services.some(
    (service) =>
      service.substitutionCode.startsWith('CF') && isActive(service) && forwardsToVoicemail(service, voicemailNumber),
  );

const dataRoamingBarrings = new Set(['BA-DATA', 'BA-DATA-ROAM', 'BA-DATA-ROAM-NOT-EU', 'BA-ROAMING']);
export const isDataRoamingService = ({ substitutionCode }: Pick<ServiceViewModel, 'substitutionCode'>): boolean =>
  dataRoamingBarrings.has(substitutionCode);

function getActiveForwardingDescription(
  service: ServiceViewModel,
  voicemailNumber: string | undefined,
  { forwardingDescriptionPrefix, voicemail }: Texts,
): string | undefined {
  if (!isActive(service)) return undefined;
  if (forwardsToVoicemail(service, voicemailNumber)) return forwardingDescriptionPrefix + voicemail;
  const { phone } = service.attributes ?? {};
  return phone ? forwardingDescriptionPrefix + formatPhoneNumber(String(phone)) : undefined;
}

/** What a row of a category shows. */
export interface SettingsRowContent {
  title: string;
  value?: string;
  isOn?: boolean;
  isPending?: boolean;
  /** The row leads to something that is not turned on and off. */
  hideStatus?: boolean;
}

export const serviceRow = (
  service: ServiceViewModel,
  voicemailNumber: string | undefined,
  texts: Texts,
): SettingsRowContent => ({
  title: service.name,
  value: getActiveForwardingDescription(service, voicemailNumber, texts),
  isOn: isActive(service),
  isPending: isBusy(service),
});

export function mutexRow(group: MutexServiceGroup): SettingsRowContent {
  const { services } = listsOf(group);
  const chosen = services.find(isActive);
  return { title: group.name, value: chosen?.name, isOn: Boolean(chosen), isPending: services.some(isBusy) };
}

/** The status of a row in words, for screen readers. */
export function spokenState({ isOn, isPending }: Pick<SettingsRowContent, 'isOn' | 'isPending'>, texts: Texts): string {
  if (isPending) return texts.accessibilityLabelIndicatorPending;
  return isOn ? texts.accessibilityLabelIndicatorOn : texts.accessibilityLabelIndicatorOff;
}

export function buildAccessibilityLabel({ title, value, hideStatus, ...state }: SettingsRowContent, texts: Texts) {
  return [title, value, hideStatus && !state.isPending ? '' : spokenState(state, texts)].filter(Boolean).join('. ');
}
