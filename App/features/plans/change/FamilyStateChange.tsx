import type { StyleProp, ViewStyle } from 'react-native';
import { useStrings } from '../../../localization';
import type { PostFamilyCheckNewStateApiResponse } from '../../../session/api/generated/family';
import { api } from '../../../session/endpoints';
import { useIsOtpLogin } from '../../../session/hooks';
import { usePromise } from '../../../session/requestHooks';
import { InfoBox } from '../../../ui/InfoBox';

type FamilyStateChangeProps = {
  customerNumber?: string;
  /** With `toOfferingId` for a change of plan. */
  fromSubscriptionId?: number;
  toOfferingId?: string;
  /** For a subscription that gets another owner. */
  terminatingSubscriptionId?: number;
  style?: StyleProp<ViewStyle>;
};

/** Warns of a change after which the customer's subscriptions no longer make a family. */
export function FamilyStateChange({
  customerNumber,
  fromSubscriptionId,
  toOfferingId,
  terminatingSubscriptionId,
  style,
}: FamilyStateChangeProps) {
  const { changeEndsFamily, terminationEndsFamily } = useStrings().Family.stateChange;
  const isOtpLogin = useIsOtpLogin();
  const isPlanChange = Boolean(fromSubscriptionId && toOfferingId);
  const change = isPlanChange
    ? { customerNumber, fromSubscriptionId, toOfferingId }
    : { customerNumber, terminatingSubscriptionIds: [terminatingSubscriptionId] };
  const { state } = usePromise(
    () =>
      isOtpLogin
        ? undefined
        : api.getFamilyChangeState().withTimeout(10_000).POST<PostFamilyCheckNewStateApiResponse>(change),
    [isOtpLogin, JSON.stringify(change)],
  );
  if (state?.familyChangeState !== 'stopsBeingAFamily') return null;
  return <InfoBox text={isPlanChange ? changeEndsFamily : terminationEndsFamily} style={style} />;
}
