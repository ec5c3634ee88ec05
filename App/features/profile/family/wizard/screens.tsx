import type { WizardStep } from '@/cms/documents';
import type { WizardItem } from '@/ui/pager/WizardStepView';
import { Family, StepImage } from './Family';

/** The family itself stands on the first page, the only one from which the rest can be skipped. */
export const getScreens = (steps: readonly WizardStep[]): WizardItem[] =>
  steps.map(({ title, content, image }, index) => ({
    title,
    text: content,
    skipDisabled: index > 0,
    renderImage: (scale) =>
      index === 0 ? <Family image={image} scale={scale} /> : <StepImage image={image} scale={scale} />,
  }));
