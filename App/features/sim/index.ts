export { EsimPendingCard } from './cards/EsimPendingCard';
export {
  trackEsimSubscriptionAssigningCardVisited,
  trackEsimSubscriptionPortingCardVisited,
  trackEsimSubscriptionWithNewNumberOrderCardVisited,
  trackEsimSubscriptionWithPortingOrderCardVisited,
} from './tracking';
