export { EsimPendingCard } from './cards/EsimPendingCard';
export {
  trackEsimActivationFeedbackDismissed,
  trackEsimActivationFeedbackRequested,
  trackEsimActivationFeedbackStarSubmitted,
  trackEsimActivationFeedbackSubmitted,
  trackEsimSubscriptionAssigningCardVisited,
  trackEsimSubscriptionPortingCardVisited,
  trackEsimSubscriptionWithNewNumberOrderCardVisited,
  trackEsimSubscriptionWithPortingOrderCardVisited,
} from './tracking';
