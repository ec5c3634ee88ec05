import { formatDate } from '@/foundation/dates';
import type { ReplacementMap } from '@/foundation/formatting';
import { DateFormatType } from '@/foundation/vocabulary';
import type { StringTypes } from '@/localization';
import type { SubscriptionOrderDetails } from '@/session/state/subscriptionList';
import { getPortingDateInUtc } from '../../porting/portingTimes';
import type { OrderParams, OwnerData } from '../screens';

type Texts = StringTypes['OrderSubscription']['confirm'];
type Params<Fields extends keyof OrderParams> = Pick<OrderParams, Fields>;

/** Undefined for new customers, whose address the operator takes from the National Population Registry. */
function buildDeliveryAddress({ registredAddress }: OwnerData): string | undefined {
  if (!registredAddress) return undefined;
  const { streetAddress, postCode, city } = registredAddress;
  return `${streetAddress}, ${postCode} ${city}`;
}

/** Where the number and the SIM come from. */
export function buildDeliveryInfo(
  texts: Texts,
  {
    phoneSetupData,
    portingData,
    ownerData,
    esimSelected,
  }: Params<'phoneSetupData' | 'portingData' | 'ownerData' | 'esimSelected'>,
) {
  const number = phoneSetupData.isPortin
    ? [
        { label: texts.numberToTransfer, value: phoneSetupData.portedNumber ?? '' },
        { label: texts.activationDate, value: formatDate(portingData?.portingDate, DateFormatType.ShortDate) },
      ]
    : [{ label: texts.number, value: texts.newNumber }];
  const sim = esimSelected
    ? { label: texts.simChosen, value: texts.eSim }
    : { label: texts.simAddress, value: buildDeliveryAddress(ownerData) ?? texts.folkeregisterAddress };
  return [...number, sim];
}

/** The parts of the CMS page that tell what happens after the order. */
export function getSanityComponentIds(isPorting: boolean, isEsim: boolean) {
  const number = isPorting ? 'porting' : 'newNumber';
  return {
    headingId: 'title',
    graphicId: isEsim ? 'esimImage' : 'simImage',
    bodyId: isEsim ? `${number}EsimBullets` : `${number}Bullets`,
  };
}

export const buildReplacementMap = (
  texts: Texts,
  { offering, ownerData, phoneSetupData }: Params<'offering' | 'ownerData' | 'phoneSetupData'>,
): ReplacementMap =>
  new Map([
    ['subscriptionName', offering.name],
    ['phoneNumber', phoneSetupData.portedNumber ?? ''],
    ['deliveryAddress', buildDeliveryAddress(ownerData) ?? texts.folkeregisteredAddress],
    ['email', ownerData.email],
  ]);

/** What the feed shows until the operator lists the subscription. */
export function buildPendingOrder({
  offering,
  esimSelected: isEsim,
  phoneSetupData,
  portingData,
}: Params<'offering' | 'esimSelected' | 'phoneSetupData' | 'portingData'>): SubscriptionOrderDetails {
  const order = { productName: offering.name, isEsim };
  const { isPortin, portedNumber: phoneNumber } = phoneSetupData;
  if (!isPortin) return { ...order, isPortin };
  return { ...order, isPortin, phoneNumber, portingTimeUtc: portingData && getPortingDateInUtc(portingData) };
}
