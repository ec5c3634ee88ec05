import { useGetV2SubscriptionlistQuery } from '@/session/queries/generated/subscriptions';
import { type FaqCustomerType, getCustomerType, mapToFaqCustomerType } from '../customerType';

export function useFaqCustomerType(): FaqCustomerType {
  return mapToFaqCustomerType(getCustomerType(useGetV2SubscriptionlistQuery().data));
}
