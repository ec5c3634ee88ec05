/*
 * Draws the family's members as rows with an emoji or a faded avatar, a name, and columns that
 * depend on the type of the list. Three queries are joined through getFamilyMembers, whereas the
 * figures for cost and usage come from the caller and are matched to a member by subscription id.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStrings } from '@/localization';
import { useGetFamilyQuery } from '@/session/queries/generated/family';
import { useGetSettingsQuery } from '@/session/queries/generated/settings';
import { useGetV2SubscriptionlistQuery } from '@/session/queries/generated/subscriptions';
import { EmojiView } from '@/ui/base/EmojiView';
import { useIsSmallScreen } from '@/ui/base/screen';
import { Body, Label } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { HorizontalProgressBar } from '@/ui/controls/progress';
import { Avatar } from '@/ui/rows/Avatar';
import { type FamilyMember, getFamilyMembers, type IndividualCost, type IndividualUsage } from './members';

/**
 * Role needs nothing but the member, Cost reads individualCosts and Usage reads individualUsage.
 */
export enum FamilyListType {
  Role = 0,
  Cost = 1,
  Usage = 2,
}

/**
 * The compiler does not tie the figures to the type: a Cost list without individualCosts still
 * compiles, and shows emojis and names only.
 */
type FamilyMemberListProps = {
  familyListType: FamilyListType;
  individualCosts?: readonly IndividualCost[];
  individualUsage?: readonly IndividualUsage[];
};

/** One row for each member of the family; the type of the list decides what it tells of them. */
export function FamilyMemberList({ familyListType, individualCosts, individualUsage }: FamilyMemberListProps) {
  const { data: family } = useGetFamilyQuery(false);
  const { data: list } = useGetV2SubscriptionlistQuery();
  const { data: settings } = useGetSettingsQuery();
  // Missing data counts as empty, so there are no rows before both the family and the list have
  // arrived. The settings may come later, as they bear only on emoji and name.
  const members = getFamilyMembers({
    family: family?.subscriptions ?? [],
    list: list ?? [],
    settings: settings?.subscriptions,
  });
  const columnsOf = (member: FamilyMember) => {
    // Figures follow the order of the family and members that of the user's list. With family 1, 2
    // and list 2, 1, matching by position would swap the two.
    const isTheirs = ({ subscriptionId }: { subscriptionId: number }) => subscriptionId === member.id;
    switch (familyListType) {
      case FamilyListType.Role:
        return <Role isAdmin={member.isAdmin} />;
      case FamilyListType.Cost:
        return <Cost plan={member.plan} entry={individualCosts?.find(isTheirs)} />;
      case FamilyListType.Usage:
        return <Usage entry={individualUsage?.find(isTheirs)} />;
    }
  };
  return members.map((member) => (
    <MemberRow key={member.id} member={member}>
      {columnsOf(member)}
    </MemberRow>
  ));
}

function MemberRow({ member, children }: { member: FamilyMember; children: ReactNode }) {
  const { you } = useStrings().Family.card;
  return (
    <View style={styles.row}>
      <View style={styles.emoji}>
        {member.emoji ? <EmojiView content={member.emoji} style={styles.emojiText} /> : <NoEmoji />}
      </View>
      <Body numberOfLines={1} style={styles.column}>
        {member.isAdmin ? you : member.name}
      </Body>
      {children}
    </View>
  );
}

/**
 * Used when the emoji is an empty string. The emoji column is 24 wide either way, so the names
 * stay in line.
 */
const NoEmoji = () => (
  <View style={{ opacity: 0.3 }}>
    <Avatar scale={20 / 32} />
  </View>
);

function Role({ isAdmin }: { isAdmin: boolean }) {
  const { admin, user } = useStrings().Family.card;
  return <Label style={styles.figure}>{isAdmin ? admin : user}</Label>;
}

/**
 * Without an entry the plan is left out too, so a plan does not stand beside an empty cost.
 */
function Cost({ plan, entry }: { plan: string; entry?: IndividualCost }) {
  if (!entry) return null;
  return (
    <>
      <Body style={styles.column}>{plan}</Body>
      <Label style={styles.figure}>{entry.cost}</Label>
    </>
  );
}

function Usage({ entry }: { entry?: IndividualUsage }) {
  // Has to run before the early return: React needs the same hooks at each render, and the entry
  // may arrive later.
  const isSmall = useIsSmallScreen();
  if (!entry) return null;
  // The name has flex 1. On a small screen the bar gets an equal share; otherwise it gets 1.5 of
  // 2.5, which is 60 percent of the width the two divide.
  return (
    <>
      <View style={{ flex: isSmall ? 1 : 1.5 }}>
        <HorizontalProgressBar to={entry.remainingPercentage} />
      </View>
      <Body numberOfLines={1} style={styles.figure}>
        <Label>{entry.remaining}</Label>/{entry.total}
      </Body>
    </>
  );
}

const { xs, sm } = paddingAndMargin;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: sm, marginVertical: xs },
  emoji: { width: 24, alignItems: 'center' },
  emojiText: { fontSize: 18, lineHeight: 24 },
  column: { flex: 1 },
  /** Names give way to figures. The least width keeps the columns in line. */
  figure: { flexShrink: 0, minWidth: 80, textAlign: 'right' },
});
