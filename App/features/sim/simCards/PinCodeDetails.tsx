import { setStringAsync } from 'expo-clipboard';
import { useState } from 'react';
import { Event, eventTracker } from '../../../foundation/analytics';
import { openRoute } from '../../../foundation/navigation';
import type { SubscriptionListItem } from '../../../foundation/records';
import type { RequestError } from '../../../foundation/requestErrors';
import { showSnackbar } from '../../../foundation/snackbar';
import { getRoleString, getSubscriptionTypeString } from '../../../foundation/subscriptions';
import { Permission } from '../../../foundation/vocabulary';
import { useStrings } from '../../../localization';
import { apiUrls } from '../../../session/apiUrls';
import { useHasValidBankIDToken } from '../../../session/hooks';
import { createBankIdHeader } from '../../../session/request';
import { FetchContainer, type FetchResult } from '../../../session/requestHooks';
import { paddingAndMargin } from '../../../ui/base/tokens';
import { InfoBox } from '../../../ui/infoBox';
import { ListRow } from '../../../ui/listRow';
import { Loader } from '../../../ui/press';
import type { SimCardCodes, SimCardInfo } from './simCard';

type PinCodeDetailsProps = {
  simCard: SimCardInfo;
  /** Given when the user may see them without BankID. */
  codes?: SimCardCodes;
  selectedSubscription: SubscriptionListItem;
};

/** PIN and PUK stay in here: no store, log or analytics record ever gets them. */
export function PinCodeDetails({ codes, ...rest }: PinCodeDetailsProps) {
  const { cannotViewPinPuk } = useStrings().SubscriptionSimCard;
  if (codes) return <PinCodes {...codes} />;
  if (rest.simCard.viewPinCodesPermission === Permission.needsBankIdVerification) {
    return <PinBehindBankAuth {...rest} />;
  }
  return <ListRow label={cannotViewPinPuk} />;
}

function PinBehindBankAuth({ simCard, selectedSubscription }: Omit<PinCodeDetailsProps, 'codes'>) {
  const { SubscriptionSimCard: texts, BankId } = useStrings();
  const { hasValidBankIdToken, bankIDAccessToken } = useHasValidBankIDToken();
  const [isAskedFor, setIsAskedFor] = useState(false);
  const [bankIdError, setBankIdError] = useState('');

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
    openRoute('BankIDScreen', {
      onBankIDSucceeded: () => setIsAskedFor(true),
      onBankIdPersonNotSameAsSelfServicePerson: () => setBankIdError(BankId.notSameUserError),
      onGenericError: () => setBankIdError(BankId.genericError),
      onUserWithSameSsnAlreadyExists: () => setBankIdError(BankId.genericError),
    });
  };

  if (bankIdError) return <Failure text={bankIdError} />;
  if (!hasValidBankIdToken) {
    return <ListRow label={texts.bankIDLabel} value={texts.bankIDValue} onPressValue={unlock} />;
  }
  if (!isAskedFor) return <ListRow label={texts.showPinLabel} value={texts.showPinValue} onPressValue={show} />;
  return (
    <FetchContainer<FetchResult<SimCardCodes>>
      fetch={{
        url: apiUrls.subscriptionSimcardCodes(selectedSubscription.id, simCard.icc),
        headers: createBankIdHeader(bankIDAccessToken),
      }}
    >
      {({ isLoading, response, error }) => {
        if (isLoading) return <Loader animating />;
        if (response && !error) return <PinCodes {...response.data} />;
        return <Failure text={(error as RequestError | null)?.userFriendlyMessage || BankId.genericError} />;
      }}
    </FetchContainer>
  );
}

const Failure = ({ text }: { text: string }) => (
  <InfoBox centered text={text} style={{ marginTop: paddingAndMargin.sm }} />
);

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
