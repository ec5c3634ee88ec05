import type { ReactNode } from 'react';
import type { SubscriptionListItem } from '@/foundation/records';
import { useStrings } from '@/localization';
import { Section, SectionContent, SectionHeader } from '@/ui/rows/sections';
import { OfferingList } from '../offerings/OfferingList';
import type { Offering } from '../offerings/offering';
import { getOfferingById } from '../offerings/offeringRules';
import { PersonalizedTipCard } from './PersonalizedTipCard';
import type { PersonalizedTip, PlanChoice } from './planRequests';
import { RecommendedOfferings } from './RecommendedOfferings';

export type SelectOffering = (offering: Offering, extraMetaData?: { data: { personalizedTipId: string } }) => unknown;

type OfferingsProps = Pick<
  PlanChoice,
  'allOfferings' | 'recommendedOfferings' | 'similarOfferings' | 'otherOfferings'
> & {
  personalizedTip?: PersonalizedTip;
  currentSubscription: SubscriptionListItem;
  handleOfferingSelect: SelectOffering;
};

/** The plans that a subscription can be changed to, the likeliest first. */
export function Offerings({
  currentSubscription,
  allOfferings,
  recommendedOfferings,
  similarOfferings,
  otherOfferings,
  personalizedTip,
  handleOfferingSelect,
}: OfferingsProps) {
  const strings = useStrings();
  const texts = strings.ChangeSubscription;
  const select = (offering: Offering) => handleOfferingSelect(offering);
  const tipped = personalizedTip && getOfferingById(String(personalizedTip.toOfferingId), allOfferings);
  const list = (offerings: readonly Offering[]) => (
    <OfferingList offerings={offerings} offeringSelected={select} currentSubscription={currentSubscription} />
  );
  return (
    <>
      {tipped && (
        <PersonalizedTipCard
          personalizedTip={personalizedTip}
          strings={strings}
          handleOfferingSelect={() =>
            handleOfferingSelect(tipped, { data: { personalizedTipId: String(personalizedTip.personalizedTipId) } })
          }
        />
      )}
      {recommendedOfferings.length > 0 && (
        <RecommendedOfferings offerings={recommendedOfferings} offeringSelected={select} />
      )}
      {similarOfferings.length > 0 && (
        <TitledSection title={texts.title_upsell_offerings}>{list(similarOfferings)}</TitledSection>
      )}
      {otherOfferings.length > 0 && (
        <TitledSection title={similarOfferings.length > 0 ? texts.title_other_offerings : undefined}>
          {list(otherOfferings)}
        </TitledSection>
      )}
    </>
  );
}

const TitledSection = ({ title, children }: { title?: string; children: ReactNode }) => (
  <Section>
    <SectionContent>
      {title && <SectionHeader heading={title} wrapperStyle={{ paddingBottom: 0 }} />}
      {children}
    </SectionContent>
  </Section>
);
