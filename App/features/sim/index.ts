export { EsimPendingCard } from './cards/EsimPendingCard';
export {
  trackEsimActivationFeedbackDismissed,
  trackEsimActivationFeedbackRequested,
  trackEsimActivationFeedbackStarSubmitted,
  trackEsimActivationFeedbackSubmitted,
  trackEsimSelected,
  trackEsimSubscriptionAssigningCardVisited,
  trackEsimSubscriptionPortingCardVisited,
  trackEsimSubscriptionWithNewNumberOrderCardVisited,
  trackEsimSubscriptionWithPortingOrderCardVisited,
  trackOpenedEsimWizard,
  trackPhysicalSimSelected,
} from './tracking';
export { useSupportsEsim } from './useSupportsEsim';
