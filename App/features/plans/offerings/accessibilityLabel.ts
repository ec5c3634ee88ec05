import type { StringTypes } from '@/localization';
import type { Offering } from './offering';

/** Changes the list that it is given. */
export class AccessibilityLabelBuilder {
  constructor(readonly labels: string[] = []) {}

  prepend(label: string): this {
    this.labels.unshift(label);
    return this;
  }

  /** Before the element at that position; a negative one counts from the end. */
  addAtPosition(label: string, position: number): this {
    this.labels.splice(position, 0, label);
    return this;
  }

  getLabel(separator = ' '): string {
    return this.labels.join(separator);
  }
}

/** What a screen reader says of an offering, where the last two of the given parts are its name and its price. */
export function getOfferingAccessibilityLabel(
  parts: string[],
  { campaignInfo }: Offering,
  { Commons, ChangeSubscription }: StringTypes,
  showCampaignMonths: boolean,
): string {
  const label = new AccessibilityLabelBuilder(parts);
  if (campaignInfo?.isCampaign) {
    label.prepend(Commons.campaign);
    const months = campaignInfo.campaignPeriodMonths;
    if (showCampaignMonths && months) label.addAtPosition(ChangeSubscription.campaignMonths(months), -2);
  }
  return label.getLabel();
}
