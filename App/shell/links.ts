import { logger } from '@/foundation/logger';
import { isRefusal } from '@/foundation/requestErrors';
import { filterActiveAndSupportedSubscriptions } from '@/foundation/subscriptions';
import { DeepLinkFeatureType, FeatureCategory, telemetry } from '@/foundation/telemetry';
import { getLaunchLink, heldLink, onIncomingLink } from '@/platform/incomingLinks';
import { ApiTokens } from '@/session/login/tokens';
import type { SubscriptionList } from '@/session/state/subscriptionList';
import { type RootState, store } from '@/session/store/store';
import { getInitialLink, isHandledByFirebase, onLink } from './dynamicLinks';
import { findLinkTarget, type LinkTarget, readLink, subscriptionlessScreens } from './linkTarget';
import { openInStack } from './openRoute';
import { reasonToHoldBack } from './questions';

/** Whether a link has come in this run. The link that started the app is older, and not opened after it. */
let hasHandledLink = false;

/** Whether the customer may open what needs an active subscription; undefined until her subscriptions are known. */
function hasActiveSubscription({ subscriptions, isLoading, error }: SubscriptionList): boolean | undefined {
  if (isLoading) return undefined;
  if (filterActiveAndSupportedSubscriptions(subscriptions).length) return true;
  return error === null ? false : undefined;
}

function track(path: string): void {
  const feature = DeepLinkFeatureType.DeepLinkOpened;
  telemetry.trackFeature({
    featureType: feature,
    trackingProps: { featureCategory: FeatureCategory.Misc, feature, deepLinkPath: path },
  });
}

const doesLinkRequireActiveSubscription = (target: LinkTarget | undefined) =>
  target !== undefined && !subscriptionlessScreens().includes(target.name);

/** Why the link can't be opened yet; undefined if it can. */
function reasonToWait(target: LinkTarget | undefined, { login, subscriptionList }: RootState): string | undefined {
  if (!login?.isLoggedIn || login.isLoggingOut) return 'user is not logged in';
  if (doesLinkRequireActiveSubscription(target) && hasActiveSubscription(subscriptionList) === undefined)
    return 'feed is not loaded';
  return reasonToHoldBack();
}

/** Opens a link, or holds it until the user can go where it leads. A later link takes the place of one that is held. */
export function handleDeepLink(link: string): void {
  const address = readLink(link);
  if (!address) return;
  const trace = { link: address.shown };
  logger.breadcrumb('handleDeepLink', trace);
  hasHandledLink = true;

  const target = findLinkTarget(address);
  const state = store.getState();
  const reason = reasonToWait(target, state);
  if (reason) {
    logger.breadcrumb(`Delaying deep link because ${reason}`, trace);
    heldLink.set(link);
    return;
  }
  if (doesLinkRequireActiveSubscription(target) && !hasActiveSubscription(state.subscriptionList)) return;

  logger.breadcrumb('Navigating to deep link', trace);
  if (!address.isOwn) track(address.path || address.shown);
  heldLink.set(undefined);
  if (!target) return;
  openInStack(target.stack, target.name, target.params);
  // If the login turns out to have expired while the app was away, the link is kept and opened after the next login.
  ApiTokens.get().catch((failure) => {
    // Only if the operator has refused the tokens. A customer who logs out by hand has seen the page already.
    if (isRefusal(failure) && store.getState().login.isLoggingOut) heldLink.set(link);
  });
}

/** Tries again to open a link that has had to wait. Answers whether there was one. */
export function handleDelayedDeepLink(): boolean {
  const link = heldLink.get();
  if (!link) return false;
  heldLink.set(undefined);
  handleDeepLink(link);
  return true;
}

async function handleDeepLinkFromLaunch(): Promise<void> {
  logger.breadcrumb('handleDeepLinkFromLaunch');
  const dynamicLink = await getInitialLink();
  if (dynamicLink) {
    logger.breadcrumb('Firebase has initial link');
    handleDeepLink(dynamicLink.url);
    return;
  }
  const link = await getLaunchLink();
  if (link && !isHandledByFirebase(link)) {
    logger.breadcrumb('Linking has initial url');
    handleDeepLink(link);
  } else {
    logger.breadcrumb('No initial deep link to handle');
  }
}

/** Run by the home feed after its first load: opens the link that waits, or else the one that started the app. */
export function checkDeferredDeepLink(): void {
  if (handleDelayedDeepLink() || hasHandledLink) return;
  handleDeepLinkFromLaunch().catch((error) => logger.info(error));
}

/** Tries a held link again whenever the subscription list has loaded, or a logout has failed. */
function followReasonsToWait(): () => void {
  const isWaiting = () => {
    const { login, subscriptionList } = store.getState();
    return login.isLoggingOut || subscriptionList.isLoading;
  };
  let wasWaiting = isWaiting();
  return store.subscribe(() => {
    const isOver = wasWaiting && !isWaiting();
    wasWaiting = isWaiting();
    // Not at once: the list may come while the first screens are being drawn, and a change of screen would leave them
    // half done.
    if (isOver) setTimeout(handleDelayedDeepLink);
  });
}

/** Opens links that come while the navigation is shown. Answers with a function that ends it. */
export function subscribeToDeepLinks(): () => void {
  const stops = [
    onLink(({ url }) => {
      logger.breadcrumb('Firebase onLink');
      handleDeepLink(url);
    }),
    onIncomingLink((link) => {
      if (isHandledByFirebase(link)) return;
      logger.breadcrumb('Linking url event');
      handleDeepLink(link);
    }),
    followReasonsToWait(),
  ];
  return () => {
    for (const stop of stops) stop();
  };
}
