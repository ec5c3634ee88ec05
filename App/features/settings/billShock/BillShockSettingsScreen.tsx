import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { openRoute } from '@/foundation/navigation';
import { useNow } from '@/foundation/useNow';
import { Permission } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import type { Billshock } from '@/session/queries/generated/subscriptions';
import { api } from '@/session/requests/endpoints';
import { useFreshData } from '@/session/requests/useFreshData';
import { useIsB2B, useIsFullLoginOffered, useSubscriptionById } from '@/session/store/hooks';
import { Body, Label, Title } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { LoaderView } from '@/ui/boxes/cards';
import { FullLoginNotice } from '@/ui/boxes/FullLoginNotice';
import { SectionEndpointErrorWithInfoBox, SectionErrorWithInfoBox, SectionInfoBox } from '@/ui/boxes/InfoBox';
import { useStatusNotice } from '@/ui/boxes/useStatusNotice';
import { Button, ButtonType } from '@/ui/controls/Button';
import { Section, SectionContent } from '@/ui/rows/sections';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import type { SettingsScreenProps, SettingsScreens } from '../screens';
import { getNotAllowedReason, LimitType, monthNameOf } from './limits';
import { useKnownLimits } from './useKnownLimits';

/** The limits on what data abroad may cost: one for every month, and another for the current one alone. */
export function BillShockSettingsScreen({ navigation, route }: SettingsScreenProps<'SubscriptionSettings.BillShock'>) {
  const { subscriptionId } = route.params;
  const msisdn = useSubscriptionById(subscriptionId)?.msisdn;
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={msisdn}
      render={() => <LoadedLimits {...route.params} />}
    />
  );
}

function LoadedLimits({ subscriptionId, billshock: known }: SettingsScreens['SubscriptionSettings.BillShock']) {
  const { cannotBeChanged } = useStrings().BillShockSettingsScreen.notAllowedReasons;
  const load = () => api.billshock(subscriptionId).GET();
  const { data = known, error, isLoading, refetch } = useFreshData({ id: subscriptionId }, load);
  const billshock = useKnownLimits(subscriptionId, data);
  if (billshock) return <Limits subscriptionId={subscriptionId} billshock={billshock} />;
  if (isLoading) return <LoaderView />;
  if (error) return <SectionEndpointErrorWithInfoBox error={error} onRetry={refetch} />;
  // The operator may know of no limit for this subscription.
  return <SectionErrorWithInfoBox error={cannotBeChanged} />;
}

type LimitsProps = { subscriptionId: number; billshock: Billshock };

function Limits({ subscriptionId, billshock }: LimitsProps) {
  const { permanentChange, temporaryChange } = useStrings().BillShockSettingsScreen;
  const { permanentLimit, temporaryLimit, canChange } = billshock;
  const monthName = monthNameOf(useNow());
  const button = (label: string, limitType: LimitType) => (
    <Button
      type={ButtonType.Secondary}
      label={label}
      disabled={canChange !== Permission.allowed}
      onPress={() => openRoute('SubscriptionSettings.BillShock.Detail', { subscriptionId, billshock, limitType })}
      testID={limitType}
    />
  );
  return (
    <>
      <NotAllowedNotice subscriptionId={subscriptionId} canChange={canChange} />
      <Block title={permanentChange.title}>
        <Body dimmed>{permanentChange.infoText}</Body>
        <Label>{permanentChange.detailText(permanentLimit)}</Label>
        {button(permanentChange.confirmButtonText, LimitType.Permanent)}
      </Block>
      <Block title={temporaryChange.title(monthName)}>
        <Body dimmed>{temporaryChange.infoText(permanentLimit)}</Body>
        {temporaryLimit > 0 && <Body dimmed>{temporaryChange.detailText(temporaryLimit, monthName)}</Body>}
        {button(
          temporaryLimit > 0 ? temporaryChange.confirmChangeButtonText : temporaryChange.confirmSetButtonText,
          LimitType.Temporary,
        )}
      </Block>
    </>
  );
}

const Block = ({ title, children }: { title: string; children: ReactNode }) => (
  <Section>
    <SectionContent style={styles.block}>
      <Title>{title}</Title>
      {children}
    </SectionContent>
  </Section>
);

function NotAllowedNotice({ subscriptionId, canChange }: { subscriptionId: number; canChange: Permission }) {
  const { notAllowedReasons } = useStrings().BillShockSettingsScreen;
  const subscription = useSubscriptionById(subscriptionId);
  const statusNotice = useStatusNotice(subscription, canChange);
  const isFullLoginOffered = useIsFullLoginOffered();
  const isB2B = useIsB2B();
  if (isFullLoginOffered && !isB2B) return <FullLoginNotice about="subscription_settings" />;
  const reason = getNotAllowedReason(canChange, subscription, notAllowedReasons);
  return reason ? <SectionInfoBox text={statusNotice ?? reason} /> : null;
}

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({ block: { paddingVertical: lg, gap: md } });
