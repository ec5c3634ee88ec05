import { Fragment } from 'react';
import { useStrings } from '@/localization';
import { Section, SectionBorder, SectionContent, SectionHeader } from '@/ui/rows/sections';
import type { Offering } from '../offerings/offering';
import { RecommendedOffering, type RecommendedOfferingProps } from '../offerings/RecommendedOffering';

type RecommendedOfferingsProps = Pick<RecommendedOfferingProps, 'offeringSelected'> & {
  offerings: readonly Offering[];
};

export function RecommendedOfferings({ offerings, offeringSelected }: RecommendedOfferingsProps) {
  const { singular, plural } = useStrings().ChangeSubscription.recommendation;
  return (
    <Section>
      <SectionContent>
        <SectionHeader heading={offerings.length > 1 ? plural : singular} wrapperStyle={{ paddingBottom: 0 }} />
        {offerings.map((offering, index) => (
          <Fragment key={offering.id}>
            {index > 0 && <SectionBorder />}
            <RecommendedOffering offering={offering} offeringSelected={offeringSelected} />
          </Fragment>
        ))}
      </SectionContent>
    </Section>
  );
}
