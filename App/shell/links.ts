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

/** Set by the first link of this run: the one that started the app is then an old story. */
let hasHandledLink = false;

/** Whether the user may open what needs an active subscription; nothing while the list has not told yet. */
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

/** Nothing when the time has come. */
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
  // The login may have run out while the app slept: the next one leads there.
  ApiTokens.get().catch((failure) => {
    // Whoever logs out by hand without a connection has seen the link's page.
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
    // The list may come in the middle of drawing the first screens, which a change of screen would leave half alive.
    if (isOver) setTimeout(handleDelayedDeepLink);
  });
}

/** Opens what comes in while the navigation is shown. Answers with the end of it. */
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
