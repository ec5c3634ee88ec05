/*
 * Draws the family's cost and its data usage, each as a headline figure with a list of members
 * below. Both sections read the family query themselves and turn its subscriptions into figures by
 * id, which FamilyMemberList matches to its rows. They draw neither a loader nor an error, so
 * whoever renders them has to check first that there is a family.
 */
import { View } from 'react-native';
import { getFormattedCount } from '@/foundation/dataAmounts';
import { formatDate, getDateInNorway } from '@/foundation/dates';
import { formatCost } from '@/foundation/formatting';
import { useNow } from '@/foundation/useNow';
import { CounterTypes, DateFormatType } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { useGetFamilyQuery } from '@/session/queries/generated/family';
import { Heading, Label, SubHeading, TitleWithHeading } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { FamilyListType, FamilyMemberList } from './FamilyMemberList';
import { getIndividualCosts, getIndividualUsage } from './members';

/** What the family costs this month; the short form, for the card, leaves out what each member costs. */
export function FamilyCostSection({ card = false }: { card?: boolean }) {
  const { title, estimate } = useStrings().Family.sections.cost;
  const { data: family } = useGetFamilyQuery(false);
  const cost = formatCost(family?.totalCost);
  // The current time goes through getDateInNorway before the month is named, so around the turn of
  // a month the name may differ from that of the device's own date.
  const month = estimate(formatDate(getDateInNorway(useNow()), DateFormatType.MonthName));
  // The card returns before any individual costs are worked out.
  if (card) {
    return (
      <View style={{ marginBottom: paddingAndMargin.md }}>
        <Heading>{cost}</Heading>
        <SubHeading>{month}</SubHeading>
      </View>
    );
  }
  return (
    <>
      <TitleWithHeading title={title} heading={cost}>
        {month}
      </TitleWithHeading>
      <FamilyMemberList
        familyListType={FamilyListType.Cost}
        individualCosts={getIndividualCosts(family?.subscriptions ?? [])}
      />
    </>
  );
}

/** The data that the family has used, and what each member has left. */
export function FamilyUsageSection() {
  // Here estimate is a plain text, unlike its namesake among the cost texts, which is a function
  // of the month.
  const { title, totalUsage, estimate, remaining } = useStrings().Family.sections.usage;
  const { data: family } = useGetFamilyQuery(false);
  // Same counter type and single decimal as for each member's total, so the figures can be
  // compared.
  const used = getFormattedCount(family?.totalDataUsage, CounterTypes.DataForcedGB, 1);
  return (
    <>
      <TitleWithHeading title={title} heading={totalUsage(used)}>
        {estimate}
      </TitleWithHeading>
      <Label>{remaining}</Label>
      <FamilyMemberList
        familyListType={FamilyListType.Usage}
        individualUsage={getIndividualUsage(family?.subscriptions ?? [])}
      />
    </>
  );
}
