import { formatPhoneNumber } from '@/foundation/formatting';
import type { SubscriptionListItem } from '@/foundation/records';
import { isSubscriptionActive } from '@/foundation/subscriptions';
import { InfoBoxType } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { DoubleLoaderView } from '@/ui/boxes/cards';
import { SectionEndpointErrorWithInfoBox, SectionInfoBox } from '@/ui/boxes/InfoBox';
import { InfoMessage } from '@/ui/boxes/InfoMessage';
import { useStatusNotice } from '@/ui/boxes/useStatusNotice';
import { Illustration } from '@/ui/icons/Illustration';
import { getEndNotice } from '../offerings/cannotChangeReason';
import { Offerings, type SelectOffering } from './Offerings';
import type { PersonalizedTip, PlanChoice } from './planRequests';

type PlanChoiceContentProps = {
  subscription: SubscriptionListItem;
  choice?: PlanChoice;
  personalizedTip?: PersonalizedTip;
  /** Undefined until it is known. The warning about the contract period waits for it. */
  isSimBindingActive?: boolean;
  isLoading: boolean;
  error: unknown;
  onRetry: () => unknown;
  selectOffering: SelectOffering;
};

/** The plans to choose from, or the reason why there are none. */
export function PlanChoiceContent({
  subscription,
  choice,
  personalizedTip,
  isSimBindingActive,
  isLoading,
  error,
  onRetry,
  selectOffering,
}: PlanChoiceContentProps) {
  const texts = useStrings().ChangeSubscription;
  const { name, msisdn, isBusinessSubscription } = subscription;
  const waiting = <Illustration type="Waiting" />;
  const endNotice = getEndNotice(subscription, texts);
  const statusNotice = useStatusNotice(subscription);

  if (isLoading) return <DoubleLoaderView />;
  if (error) return <SectionEndpointErrorWithInfoBox error={error} onRetry={onRetry} />;
  if (endNotice && !isBusinessSubscription) {
    return <InfoMessage graphic={waiting} title={texts.subscription_cannot_be_changed} message={endNotice} />;
  }
  if (!isSubscriptionActive(subscription)) {
    return <InfoMessage graphic={waiting} message={statusNotice ?? texts.invalid_subscription} />;
  }
  if (isBusinessSubscription) {
    return <InfoMessage withBackButton graphic={waiting} message={texts.only_consumer(name.trim())} />;
  }
  if (!choice?.allOfferings.length) return <SectionInfoBox text={texts.error} />;

  const endDate = choice.commitmentPeriodEndDate;
  return (
    <>
      {endDate && isSimBindingActive !== undefined && (
        <SectionInfoBox
          type={InfoBoxType.Grey}
          text={texts.commitment_period_info(formatPhoneNumber(msisdn), endDate, isSimBindingActive)}
        />
      )}
      <Offerings
        {...choice}
        personalizedTip={personalizedTip}
        currentSubscription={subscription}
        handleOfferingSelect={selectOffering}
      />
    </>
  );
}
