import type { StringTypes } from '@/localization';
import { isValidNorwegianMobileNumber, type RulesOf } from '@/ui/forms/rules';

type FormTexts = StringTypes['AppIntroWizard']['screens']['subscriptionMissing']['form'];

export type MissingSubscription = { isUser: boolean; msisdn: string; fullName: string };

export const atLeastTwoWordsREG = /\S\s+\S/;
export const stringIsAtLeastTwoWords = (text: string | null | undefined): boolean =>
  atLeastTwoWordsREG.test(text ?? '');

export const makeSchema =
  ({ phoneNumberError, fullNameError }: FormTexts): RulesOf<MissingSubscription> =>
  ({ isUser }) => ({
    msisdn: [{ test: isValidNorwegianMobileNumber, message: phoneNumberError }],
    // The name is that of another user.
    fullName: isUser ? [] : [{ test: stringIsAtLeastTwoWords, message: fullNameError }],
  });
