import { StyleSheet, View } from 'react-native';
import type { SubscriptionListItem } from '@/foundation/records';
import { isBarred, isSubscriptionActivating } from '@/foundation/subscriptions';
import { ProductType } from '@/foundation/vocabulary';
import { type StringTypes, useStrings } from '@/localization';
import { Body, Label, SubHeading } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { Button, ButtonType } from '@/ui/controls/Button';
import { SectionBorder } from '@/ui/rows/sections';
import { StatusPill } from './StatusPill';
import type { OnboardingSubscriptionItem } from './sortOut';

type RowTexts = StringTypes['AppIntroWizard']['screens']['subscriptionListRow'];
type Action = (subscription: SubscriptionListItem) => void;

/** What can be done about the subscription; each kind of it has one action of its own. */
export type RowActions = { onChangeUser?: Action; onSetNickname?: Action; onSetAsUser?: Action };

type SubscriptionListRowProps = RowActions & { item: OnboardingSubscriptionItem };

export function SubscriptionListRow({ item, ...actions }: SubscriptionListRowProps) {
  const texts = useStrings().AppIntroWizard.screens.subscriptionListRow;
  const { username, ownername, msisdn, name, productType } = item.subscription;
  const isMbb = productType === ProductType.MBB;
  const heading = `${username || msisdn} - ${name}`;
  return (
    <View style={styles.row}>
      {statusTexts(item, texts).map((title) => (
        <StatusPill key={title} title={title} />
      ))}
      <SubHeading accessibilityRole="header">{heading}</SubHeading>
      {!isMbb && <Person label={texts.ownerLabel} name={ownername} />}
      {!isMbb && username ? <Person label={texts.userLabel} name={username} /> : null}
      <RowAction item={item} {...actions} />
      <SectionBorder />
    </View>
  );
}

const Person = ({ label, name }: { label: string; name?: string }) => (
  <View>
    <Label>{label}</Label>
    <Body>{name}</Body>
  </View>
);

function statusTexts(item: OnboardingSubscriptionItem, texts: RowTexts): string[] {
  const { subscription, recentlyClaimed, recentlyUserWasUpdated } = item;
  const isAssigning = isSubscriptionActivating(subscription);
  const isForOwnersOnly = !subscription.isSubscriptionOwner && !isAssigning && !isBarred(subscription);
  return [
    recentlyUserWasUpdated && texts.recentlyUserChanged,
    recentlyClaimed && texts.recentlyClaimed,
    isAssigning && texts.assigning,
    isForOwnersOnly && texts.ownersOnly,
  ].filter((text) => text !== false);
}

function RowAction({ item, onChangeUser, onSetNickname, onSetAsUser }: SubscriptionListRowProps) {
  const { subscriptionListRow: texts, changeMbbUser } = useStrings().AppIntroWizard.screens;
  const { subscription, recentlyClaimed, recentlyUserWasReset } = item;
  const isOpenToChange = subscription.isSubscriptionOwner && !isBarred(subscription);
  if (!isOpenToChange || isSubscriptionActivating(subscription) || recentlyClaimed) return null;

  const button = (label: string, act: Action | undefined) =>
    act && <Button type={ButtonType.Tertiary} fullWidth label={label.trim()} onPress={() => act(subscription)} />;
  if (subscription.productType === ProductType.MBB) {
    return (
      <>
        {!subscription.username && <Body>{changeMbbUser.subTitle}</Body>}
        {button(subscription.username ? texts.changeUsername : texts.addUsername, onSetNickname)}
      </>
    );
  }
  return button(texts.setAsUser(recentlyUserWasReset), onSetAsUser) ?? button(texts.changeUser, onChangeUser);
}

const { md } = paddingAndMargin;

const styles = StyleSheet.create({ row: { gap: md, paddingTop: md } });
