export type WizardTexts = { nextText?: string; finishedText?: string; skipText?: string };

/** Where a wizard stands when its strip has been moved by an offset. */
export function wizardPlace(offset: number, pageWidth: number, pageCount: number) {
  'worklet';
  const page = Math.min(Math.max(Math.round(offset / pageWidth), 0), pageCount - 1);
  return {
    /** The nearest page. */
    page,
    /** The last page has come into view; a strip at rest can be off by a fraction of a point. */
    isAtLastSlide: offset > pageWidth * (pageCount - 2) + 1,
    isAtRest: Math.abs(offset - page * pageWidth) < 1,
  };
}

type StepRules = { nextDisabled?: boolean; skipDisabled?: boolean };

export const hasNextButton = ({ nextText, finishedText }: WizardTexts) => Boolean(nextText && finishedText);

/** The labels of the buttons below a step; a button without a label is not there. */
export function wizardButtons(texts: WizardTexts, step: StepRules | undefined, isAtLastSlide: boolean) {
  const next = isAtLastSlide ? texts.finishedText : texts.nextText;
  return {
    next: hasNextButton(texts) && !step?.nextDisabled ? next : undefined,
    skip: !step?.skipDisabled && !isAtLastSlide ? texts.skipText : undefined,
  };
}
