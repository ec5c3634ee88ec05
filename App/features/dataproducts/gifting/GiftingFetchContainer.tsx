import type { ReactNode } from 'react';
import { useStrings } from '@/localization';
import type {
  GiftDonorStatus,
  GiftingHistoryItem,
  SubscriptionDataQuota,
} from '@/session/queries/generated/subscriptions';
import { apiUrls } from '@/session/requests/endpoints';
import { FetchContainer, type FetchDescription, type FetchResult } from '@/session/requests/FetchContainer';
import { SectionEndpointErrorWithInfoBox, SectionInfoBox } from '@/ui/boxes/InfoBox';
import { Loader } from '@/ui/controls/Loader';

/** In the order of the requests. The history comes only if asked for; its data is null if it has failed or is late. */
export type GiftingResponse = readonly [
  FetchResult<SubscriptionDataQuota>,
  FetchResult<GiftDonorStatus>,
  FetchResult<GiftingHistoryItem[] | null>?,
];

const isValidDonor = ([, { data: status }]: GiftingResponse): boolean => status?.isValid === true;

/** A subscription that may not give has nothing to give, whatever the operator says is left. */
export const getGiftableBytes = (response: GiftingResponse): number =>
  isValidDonor(response) ? (response[0].data?.remainingGiftableData ?? 0) : 0;

type GiftingFetchContainerProps = {
  /** Who gives. */
  subscriptionId: number;
  onSuccess?: (response: GiftingResponse) => void;
  children: (response: GiftingResponse) => ReactNode;
};

type Requests = (subscriptionId: number) => FetchDescription[];
const withoutHistory: Requests = (id) => [{ url: apiUrls.dataQuota(id) }, { url: apiUrls.validDonorStatus(id) }];
const withHistory: Requests = (id) => [
  ...withoutHistory(id),
  { url: apiUrls.giftingHistory(id), isList: true, isExtra: true },
];

/** Draws its children once it is known what the subscription has to give, or tells that it may not give. */
export const GiftingFetchContainer = (props: GiftingFetchContainerProps) => (
  <GiftingLoader {...props} requestsFor={withoutHistory} />
);
export const GiftingFetchContainerWithHistory = (props: GiftingFetchContainerProps) => (
  <GiftingLoader {...props} requestsFor={withHistory} />
);

function GiftingLoader({
  requestsFor,
  subscriptionId,
  onSuccess,
  children,
}: GiftingFetchContainerProps & { requestsFor: Requests }) {
  const { invalid_gift_donor } = useStrings().Gifting;
  return (
    <FetchContainer<GiftingResponse> fetch={requestsFor(subscriptionId)} onSuccess={onSuccess}>
      {({ response, isLoading, isRefreshing, error, refresh }) => {
        if (response?.[0].data && response[1].data) {
          return isValidDonor(response) ? children(response) : <SectionInfoBox text={invalid_gift_donor} />;
        }
        if (isLoading || isRefreshing) return <Loader size="large" />;
        return <SectionEndpointErrorWithInfoBox error={error} onRetry={refresh} />;
      }}
    </FetchContainer>
  );
}
