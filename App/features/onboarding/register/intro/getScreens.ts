/*
 * Chooses the steps of the introduction. The mix of product types and the answer to who pays give
 * the name of an editors' wizard; if that has no usable step, the same two choose among the app's
 * own slides. The result depends on the arguments alone.
 */
import type { WizardStep } from '@/cms/documents';
import type { SubscriptionListItem } from '@/foundation/records';
import { ProductType } from '@/foundation/vocabulary';
import type { WizardItem } from '@/ui/pager/WizardStepView';
import type { SlideName, Slides } from './slides';
import type { Wizards } from './wizards';

type Subscriptions = readonly Pick<SubscriptionListItem, 'productType'>[];

/** What a person has: nothing at all is neither only voice nor only broadband. */
function mixOf(subscriptions: Subscriptions = []) {
  // A set, so two voice subscriptions still count as one type. Voice and broadband together make
  // two, and then neither "only" holds.
  const types = new Set(subscriptions.map(({ productType }) => productType));
  const hasVoice = types.has(ProductType.Voice);
  const hasMbb = types.has(ProductType.MBB);
  return { hasVoice, hasMbb, hasOnlyVoice: hasVoice && types.size === 1, hasOnlyMbb: hasMbb && types.size === 1 };
}
type Mix = ReturnType<typeof mixOf>;

/**
 * The result has to equal the `name` of a wizard document, or the built-in slides are used. An
 * owner with voice alone gets 'onboardingOwnerVoiceOnly'; a user with voice and broadband gets
 * 'onboardingUserVoiceOrMbb'. The answer plays no part in the first two names.
 */
function wizardName({ hasVoice, hasMbb, hasOnlyVoice, hasOnlyMbb }: Mix, isOwner: boolean): string {
  if (!hasVoice && !hasMbb) return 'onboardingNoVoiceOrMbb';
  if (hasOnlyMbb) return 'onboardingMbbOnly';
  return `onboarding${isOwner ? 'Owner' : 'User'}Voice${hasOnlyVoice ? 'Only' : 'OrMbb'}`;
}

function builtInSlides({ hasMbb, hasOnlyVoice, hasOnlyMbb }: Mix, isOwner: boolean): SlideName[] {
  if (hasOnlyMbb) return ['welcomeMbb', 'bestConnection', 'checkConnection'];
  if (!hasOnlyVoice && !hasMbb) return ['welcomeSimple', 'tavikPlus', 'checkConnection', 'bestConnection'];
  return isOwner
    ? ['welcomeWithChoice', 'subOwner', 'tavikPlus']
    : ['welcomeWithChoice', 'subUser', 'tavikPlus', 'requestData'];
}

/**
 * Also drops the nulls of unpublished steps. A picture alone is not enough to keep a step.
 */
const hasSomethingToSay = (step: WizardStep | null): step is WizardStep => Boolean(step?.title || step?.content);

/** The introduction for a person with these subscriptions, who pays for them or doesn't. */
export function getScreens(
  subscriptions: Subscriptions | undefined,
  slides: Slides,
  wizards: Wizards | null,
  isOwner: boolean,
): WizardItem[] {
  const mix = mixOf(subscriptions);
  // Filtered before the steps are counted, so a wizard with nothing but empty steps is treated
  // like a missing one.
  const steps = wizards?.get(wizardName(mix, isOwner))?.filter(hasSomethingToSay);
  if (!steps?.length) return builtInSlides(mix, isOwner).map((name) => slides[name]);
  const published = steps.map(({ title, content, image }) => ({ title, text: content, image, nextDisabled: false }));
  // Published steps carry no answer buttons. With voice, the wizard's name depends on the answer,
  // so the app's own question goes in front.
  return mix.hasVoice ? [slides.welcomeWithChoice, ...published] : published;
}
