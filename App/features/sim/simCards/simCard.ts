import { doLater, hurry } from '@/foundation/timers';
import type { SimNickname } from '@/session/queries/generated/settings';
import type {
  SecondarySimAvailability,
  SecondarySimService,
  SimCardCodes,
  SimCardInfo as SimCardRecord,
} from '@/session/queries/generated/subscriptions';
import { api } from '@/session/requests/endpoints';
import { eSimIsInstallable } from '../esimOrders';
import { endListedOrders } from '../simOrders';

export type { SecondarySimAvailability, SecondarySimService, SimCardCodes, SimNickname };

/**
 * A SIM as screens hand it on. Never with its codes: in a browser the app keeps what a closed screen was given, for the
 * Forward button.
 */
export type SimCardInfo = Omit<SimCardRecord, 'pin' | 'puk'> & { pin?: never; puk?: never };

interface LoadedSimCard {
  simCard: SimCardInfo;
  /** Given when the user may see them without further ado. */
  codes?: SimCardCodes;
}

function separateCodes({ pin, puk, ...simCard }: SimCardRecord): LoadedSimCard {
  return { simCard, codes: simCard.canViewPinCodes ? { pin: pin ?? '', puk: puk ?? '' } : undefined };
}

type Subscription = { id: number };

export async function loadSimCards({ id }: Subscription): Promise<LoadedSimCard[]> {
  const simCards = await api.simCard(id).GET();
  // Ends the notes about orders only when the screens show the new list. Beside the old one it would look as if nothing
  // had been ordered.
  doLater(() => endListedOrders(id, simCards));
  return simCards.map(separateCodes);
}

export const loadSecondarySimServices = ({ id }: Subscription) => api.secondarySimServices(id).GET();
export const loadSecondarySimAvailability = ({ id }: Subscription) => api.secondarySimAvailability(id).GET();
/** The SIMs are shown without their names where those can't be had. */
export const loadSimNicknames = () => hurry(api.simNickNames().GET());

/** The nickname of a SIM: empty if it has none, undefined while the nicknames aren't known. */
export const nicknameOf = ({ msisdn }: Pick<SimCardInfo, 'msisdn'>, nicknames: readonly SimNickname[] | undefined) =>
  nicknames && (nicknames.find((entry) => entry.msisdn === msisdn)?.nickname ?? '');

export const isMainSim = ({ simServiceType }: Pick<SimCardInfo, 'simServiceType'>): boolean =>
  simServiceType === 'mainSim';
export const isSecondarySim = ({ simServiceType }: Pick<SimCardInfo, 'simServiceType'>): boolean =>
  simServiceType === 'sorbel' || simServiceType === 'extraDataSim';

/** The eSIM that has been ordered for a SIM and can be put on a device now. */
export const getWaitingEsim = ({ esimInfo, status }: Pick<SimCardInfo, 'esimInfo' | 'status'>) =>
  esimInfo && eSimIsInstallable(esimInfo) && (status === 'active' || status === 'assigning') ? esimInfo : undefined;

/** The place of each secondary SIM among those of its subscription, by ICC: twin and data SIMs count together. */
export const createSecondarySimNumbers = (
  simCards: readonly Pick<SimCardInfo, 'icc' | 'simServiceType'>[],
): ReadonlyMap<string, number> =>
  new Map(simCards.filter((simCard) => !isMainSim(simCard)).map(({ icc }, index) => [icc, index + 1]));
