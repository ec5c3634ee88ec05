import { SubscriptionInfoListRows } from '@/features/feed';
import { formatPhoneNumber } from '@/foundation/formatting';
import { openRoute } from '@/foundation/navigation';
import { useBriefWait } from '@/foundation/useBriefWait';
import { useStrings } from '@/localization';
import { useIsToggleOn } from '@/session/configuration/toggles';
import {
  useGetSubscriptionsBySubscriptionIdCommitmentperiodQuery,
  useGetSubscriptionsBySubscriptionIdEmojiChangevoicesubscriptioncalloutQuery,
  useGetSubscriptionsBySubscriptionIdQuery,
  useGetSubscriptionsBySubscriptionIdZurezeradaQuery,
} from '@/session/queries/generated/subscriptions';
import { useIsOtpLogin, useSubscriptionById } from '@/session/store/hooks';
import { Body } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { Card, CardHeader } from '@/ui/boxes/cards';
import { useFrozenNotice } from '@/ui/boxes/useStatusNotice';
import { Loader } from '@/ui/controls/Loader';
import { TapNavigationButton } from '@/ui/rows/navigationRow';
import { Section, SectionContent, SectionHeader } from '@/ui/rows/sections';
import { SubscriptionScaffold } from '@/ui/screen/SubscriptionScaffold';
import { type WithSubscriptionSelectorProps, withSubscriptionSelector } from '@/ui/sheet/withSubscriptionSelector';
import type { SettingsScreenProps } from '../screens';
import { businessRows, cancelRows, type Hub, type HubRow, subscriptionRows, userRows } from './rows';

type Props = SettingsScreenProps<'SubscriptionSettings'> & Partial<WithSubscriptionSelectorProps>;

/** The way to everything that can be changed on a subscription. */
export const SubscriptionSettingsScreen = withSubscriptionSelector(function SubscriptionSettingsScreen({
  navigation,
  subscription: chosen,
  ...selector
}: Props) {
  const { name } = useStrings().SubscriptionDetails.info;
  const subscription = useSubscriptionById(chosen?.id);
  const frozenNotice = useFrozenNotice(subscription);
  return (
    <SubscriptionScaffold
      navigation={navigation}
      title={name}
      subscriptionId={subscription?.id}
      selector={selector}
      navBarRender={() => frozenNotice && <Body style={{ marginTop: paddingAndMargin.md }}>{frozenNotice}</Body>}
      render={() => subscription && <Settings key={subscription.id} subscription={subscription} />}
    />
  );
});

function Settings({ subscription }: Pick<Hub, 'subscription'>) {
  const { id, name, msisdn } = subscription;
  const texts = useStrings().SubscriptionDetails.info;
  const isOtpLogin = useIsOtpLogin();
  const info = useGetSubscriptionsBySubscriptionIdQuery(id);
  const commitment = useGetSubscriptionsBySubscriptionIdCommitmentperiodQuery(id);
  const agreement = useGetSubscriptionsBySubscriptionIdZurezeradaQuery(id, { skip: isOtpLogin });
  const { data: callout } = useGetSubscriptionsBySubscriptionIdEmojiChangevoicesubscriptioncalloutQuery(id);
  const isWaiting = useBriefWait(info.isLoading || commitment.isLoading || agreement.isLoading);
  const canChangeOwnership = useIsToggleOn('enableSubscriptionOwnerChange');
  const canCancel = useIsToggleOn('enableCancelSubscriptionButton');

  if (isWaiting) return <Loader />;
  const subscriptionInfo = info.currentData;
  const isSimBindingEnabled = Boolean(agreement.currentData);
  const hub: Hub = {
    subscription,
    subscriptionInfo,
    isOtpLogin,
    isSimBindingEnabled,
    callout,
    canChangeOwnership,
    canCancel,
  };
  const ofUser = userRows(hub, texts);
  const ofBusiness = businessRows(hub, texts);
  const ofEnd = cancelRows(hub, texts);
  return (
    <>
      <Section>
        <SectionContent style={{ paddingBottom: paddingAndMargin.md }}>
          <SectionHeader heading={name} subheading={formatPhoneNumber(msisdn)} />
          <SubscriptionInfoListRows
            strings={texts}
            commitmentPeriod={commitment.currentData}
            isSimBinding={isSimBindingEnabled}
            subscription={subscription}
            subscriptionInfo={subscriptionInfo}
          />
        </SectionContent>
        <Rows subscriptionId={id} rows={subscriptionRows(hub, texts)} />
      </Section>
      {ofUser.length > 0 && (
        <Section>
          <SectionContent>
            <SectionHeader heading={texts.user} />
          </SectionContent>
          <Rows subscriptionId={id} rows={ofUser} />
        </Section>
      )}
      {ofBusiness.length > 0 && (
        <Card>
          <CardHeader title={texts.business} />
          <Rows subscriptionId={id} rows={ofBusiness} />
        </Card>
      )}
      {ofEnd.length > 0 && (
        <Section>
          <Rows subscriptionId={id} rows={ofEnd} />
        </Section>
      )}
    </>
  );
}

const Rows = ({ subscriptionId, rows }: { subscriptionId: number; rows: readonly HubRow[] }) =>
  rows.map(({ label, route, params }) => (
    <TapNavigationButton
      key={route}
      label={label}
      onPress={() => openRoute(route, { subscriptionId, ...params })}
      testID={route}
    />
  ));
