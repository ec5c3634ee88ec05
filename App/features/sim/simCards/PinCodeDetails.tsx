import { setStringAsync } from 'expo-clipboard';
import { useState } from 'react';
import { SetMyselfAsUser, whyNotChangeUser } from '@/features/profile';
import { Event, eventTracker } from '@/foundation/analytics';
import { failureText } from '@/foundation/failureText';
import type { SubscriptionListItem } from '@/foundation/records';
import { showSnackbar } from '@/foundation/snackbar';
import { getRoleString, getSubscriptionTypeString, isTavikJuniorSubscription } from '@/foundation/subscriptions';
import { Permission } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { useAwaitsVerifiedUser } from '@/session/accepted/verifiedUser';
import { getBankIdToken } from '@/session/login/bankIdProof';
import { api } from '@/session/requests/endpoints';
import { createBankIdHeader } from '@/session/requests/request';
import { useHasValidBankIDToken, useIsOtpLogin } from '@/session/store/hooks';
import { paddingAndMargin } from '@/ui/base/tokens';
import { InfoBoxWithRetryButton } from '@/ui/boxes/InfoBox';
import { useChange } from '@/ui/changes/useChange';
import { Loader } from '@/ui/controls/Loader';
import { ListRow } from '@/ui/rows/ListRow';
import type { SimCardCodes, SimCardInfo } from './simCard';

type PinCodeDetailsProps = {
  simCard: SimCardInfo;
  /** Given when the user may see them without BankID. */
  codes?: SimCardCodes;
  selectedSubscription: SubscriptionListItem;
};

/** PIN and PUK stay in here: no store, log or analytics record ever gets them. */
export function PinCodeDetails({ codes, ...rest }: PinCodeDetailsProps) {
  if (codes) return <PinCodes {...codes} />;
  if (rest.simCard.viewPinCodesPermission === Permission.needsBankIdVerification) {
    return <PinBehindBankAuth {...rest} />;
  }
  return <OnlyForUser subscription={rest.selectedSubscription} />;
}

/**
 * Tells that only the registered user sees the codes. An owner may use the phone without being registered, so she can
 * become its user here, unless it is a child's.
 */
function OnlyForUser({ subscription }: { subscription: SubscriptionListItem }) {
  const strings = useStrings();
  const { SubscriptionSimCard: texts, SubscriptionDetails } = strings;
  const isOtpLogin = useIsOtpLogin();
  const isBeingRegistered = useAwaitsVerifiedUser(subscription.id, null);
  if (isBeingRegistered) return <ListRow label={texts.isBeingRegistered} />;
  const mayBeUser = !isTavikJuniorSubscription(subscription.subscriptionType) && !subscription.isSubscriptionUser;
  const canRegister = !isOtpLogin && mayBeUser && !whyNotChangeUser(subscription, strings);
  return (
    <>
      <ListRow label={texts.cannotViewPinPuk} />
      {canRegister && <SetMyselfAsUser subscription={subscription} backLabel={SubscriptionDetails.info.sim_settings} />}
    </>
  );
}

function PinBehindBankAuth({ simCard, selectedSubscription }: Omit<PinCodeDetailsProps, 'codes'>) {
  const texts = useStrings().SubscriptionSimCard;
  const { hasValidBankIdToken, bankIDAccessToken } = useHasValidBankIDToken();
  const [isAskedFor, setIsAskedFor] = useState(false);
  const identification = useChange(getBankIdToken, { isUntold: true, onDone: () => setIsAskedFor(true) });

  const track = () =>
    eventTracker.track(Event.ShowPin, {
      subscription_type: getSubscriptionTypeString(selectedSubscription),
      subscription_role: getRoleString(selectedSubscription),
    });
  const show = () => {
    setIsAskedFor(true);
    track();
  };
  const unlock = () => {
    track();
    identification.run();
  };

  if (identification.error) return <Failure text={identification.error} onRetry={unlock} />;
  if (!hasValidBankIdToken) {
    return <ListRow label={texts.bankIDLabel} value={texts.bankIDValue} onPressValue={unlock} />;
  }
  if (!isAskedFor) return <ListRow label={texts.showPinLabel} value={texts.showPinValue} onPressValue={show} />;
  return (
    <FetchedPinCodes
      key={simCard.icc}
      subscriptionId={selectedSubscription.id}
      icc={simCard.icc}
      token={bankIDAccessToken}
    />
  );
}

function FetchedPinCodes({ subscriptionId, icc, token }: { subscriptionId: number; icc: string; token?: string }) {
  const endpoint = api.subscriptionSimcardCodes(subscriptionId, icc).withHeaders(createBankIdHeader(token));
  const { state: codes, busy, error, refresh } = endpoint.useGet([token]);
  if (codes) return <PinCodes {...codes} />;
  if (busy) return <Loader />;
  return <Failure text={failureText(error)} onRetry={refresh} />;
}

function Failure({ text, onRetry }: { text: string; onRetry: () => unknown }) {
  const retryButton = useStrings().Commons.try_again;
  return (
    <InfoBoxWithRetryButton
      isOutcome
      strings={{ text, retryButton }}
      onRetry={onRetry}
      style={{ marginTop: paddingAndMargin.sm }}
    />
  );
}

function PinCodes({ pin, puk }: SimCardCodes) {
  const { SubscriptionSimCard: texts, Commons } = useStrings();
  const copy = async () => {
    if (puk && (await setStringAsync(puk))) showSnackbar(Commons.text_copied_message);
  };
  return (
    <>
      <ListRow label={texts.pin} value={pin} />
      <ListRow
        label={texts.puk}
        value={puk}
        onPressValue={copy}
        valueAccessibilityHint={Commons.copy_text_accessibility_hint}
      />
    </>
  );
}
