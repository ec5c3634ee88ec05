import type { BlockContent } from '@/cms/documents';
import { FaqFeatureType, FeatureCategory, telemetry } from '@/foundation/telemetry';
import type { StringTypes } from '@/localization';
import { FaqCustomerType } from '../customerType';

export interface FaqQuestion {
  id: number | string;
  question: string;
  customerType: FaqCustomerType;
}

export interface FaqAnswer extends FaqQuestion {
  answer?: BlockContent | null;
  /** Follow-up questions. */
  questions?: FaqQuestion[] | null;
}

type Texts = Pick<StringTypes['Faq'], 'customerSpecifierPrivate' | 'customerSpecifierBusiness'>;

/** In a list for everybody, a question for some says for whom it is. */
export function buildFaqTitle(
  texts: Texts,
  listType: FaqCustomerType,
  { question, customerType }: Pick<FaqQuestion, 'question' | 'customerType'>,
  number?: number,
): string {
  const isForSome = listType === FaqCustomerType.All && customerType !== FaqCustomerType.All;
  const specifier =
    customerType === FaqCustomerType.Private ? texts.customerSpecifierPrivate : texts.customerSpecifierBusiness;
  return `${number ? `${number}. ` : ''}${question}${isForSome ? ` (${specifier})` : ''}`;
}

const suffixes: Partial<Record<FaqCustomerType, string>> = {
  [FaqCustomerType.All]: '',
  [FaqCustomerType.Business]: ' (Business)',
};

export function trackFaqQuestionVisited(
  { question, customerType }: Pick<FaqQuestion, 'question' | 'customerType'>,
  isRootFaq = false,
): void {
  const feature = FaqFeatureType.FaqQuestionVisited;
  const faqQuestion = question + (suffixes[customerType] ?? ' (Private)');
  telemetry.trackFeature({
    featureType: feature,
    trackingProps: { feature, featureCategory: FeatureCategory.Faq, isRootFaq, faqQuestion },
  });
}
