import { Fragment } from 'react';
import { StyleSheet } from 'react-native';
import { hasActiveDataRoamingPackage } from '@/features/usage';
import { formatPhoneNumber } from '@/foundation/formatting';
import type { SubscriptionListItem } from '@/foundation/records';
import { ServiceStatus } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import type { ClbsInfo } from '@/session/queries/generated/subscriptions';
import { useEmojiFromUserSettings, useIsB2B, useIsFullLoginOffered, useSubscriptionById } from '@/session/store/hooks';
import { Label } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { FullLoginNotice } from '@/ui/boxes/FullLoginNotice';
import { SectionErrorWithInfoBox, SectionInfoBox } from '@/ui/boxes/InfoBox';
import { Loader } from '@/ui/controls/Loader';
import { ExpandableSectionRow } from '@/ui/rows/expandable';
import { RowLayout } from '@/ui/rows/RowLayout';
import { ServiceStatusIndicator } from '@/ui/rows/ServiceStatusIndicator';
import { Section, SectionBorder, SectionContent } from '@/ui/rows/sections';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import { MarkdownBody } from '@/ui/text/MarkdownBody';
import type { SettingsScreenProps, SettingsScreens } from '../screens';
import { isBusy, spokenState } from '../services/serviceCategories';
import { ToggleAllSwitch } from './ToggleAllSwitch';
import { useCostControl } from './useCostControl';

type Params = SettingsScreens['SubscriptionCostControlSettings'];

/** All barrings against extra costs, turned on and off together. */
export function SubscriptionCostControlSettingsScreen({
  navigation,
  route: { params },
}: SettingsScreenProps<'SubscriptionCostControlSettings'>) {
  const { subscriptionId } = params;
  const msisdn = useSubscriptionById(subscriptionId)?.msisdn;
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={formatPhoneNumber(msisdn)}
      firstTitle={useStrings().Clbs.navButton}
      emoji={useEmojiFromUserSettings(subscriptionId)}
      render={() => <CostControl {...params} />}
    />
  );
}

function CostControl({ subscriptionId, initialData }: Params) {
  const { request_error } = useStrings().Errors;
  const subscription = useSubscriptionById(subscriptionId);
  const { clbsInfo, isLoading, refetch, change } = useCostControl(subscriptionId, initialData);
  if (!clbsInfo) {
    return isLoading ? <Loader /> : <SectionErrorWithInfoBox error={request_error} onRetry={refetch} />;
  }
  // If only the answer got lost, the operator shows the change after a while. Then there is no failure to tell.
  const isMade = clbsInfo.isActive === change.args?.[0];

  return (
    <>
      {subscription?.isSubscriptionOwner ? (
        <>
          <ToggleAllSwitch {...clbsInfo} change={change} />
          {hasActiveDataRoamingPackage(subscription.dataRoamingPackages) && (
            <DataRoamingNotice isActive={clbsInfo.isActive} />
          )}
        </>
      ) : (
        <LockedByOwner isActive={clbsInfo.isActive} subscription={subscription} />
      )}
      {change.error && !isMade ? <SectionInfoBox isOutcome text={change.error} /> : null}
      <Section>
        {clbsInfo.services?.map((service) => (
          <Fragment key={service.id}>
            <SectionBorder />
            <ExpandableServiceButton {...service} />
          </Fragment>
        ))}
      </Section>
    </>
  );
}

function DataRoamingNotice({ isActive }: Pick<ClbsInfo, 'isActive'>) {
  const texts = useStrings().Clbs;
  return (
    <SectionInfoBox
      text={
        isActive
          ? texts.activeCostControlDataRoamingPackageDisclaimer
          : texts.inactiveCostControlDataRoamingPackageDisclaimer
      }
    />
  );
}

type LockedByOwnerProps = Pick<ClbsInfo, 'isActive'> & { subscription?: SubscriptionListItem };

function LockedByOwner({ isActive, subscription }: LockedByOwnerProps) {
  const { Clbs } = useStrings();
  const isB2B = useIsB2B();
  const isFullLoginOffered = useIsFullLoginOffered();
  const askOwner = isActive ? Clbs.disallowedOffText : Clbs.disallowedOnText;
  const owner = subscription?.ownername;
  return (
    <>
      <Section seperator={false}>
        <SectionContent style={styles.state}>
          <RowLayout trailing={<ServiceStatusIndicator isOn={isActive} />}>
            <Label>{Clbs.navButton}</Label>
          </RowLayout>
        </SectionContent>
      </Section>
      {isFullLoginOffered && !isB2B ? (
        <FullLoginNotice about="cost_control" />
      ) : (
        <SectionInfoBox title={Clbs.disallowedTitle} text={owner ? askOwner(owner) : undefined} />
      )}
    </>
  );
}

/** One barring of the bundle, with what it does. */
function ExpandableServiceButton({ name, description, ...service }: ClbsInfo['services'][number]) {
  const texts = useStrings().ServiceCategory;
  const state = { isOn: service.status === ServiceStatus.active, isPending: isBusy(service) };
  const heading = (
    <RowLayout trailing={<ServiceStatusIndicator {...state} />}>
      <Label>{name}</Label>
    </RowLayout>
  );
  if (!description) return <SectionContent style={styles.service}>{heading}</SectionContent>;
  return (
    <ExpandableSectionRow
      rowContentAccessibilityLabel={`${name}, ${spokenState(state, texts)}`}
      rowContent={() => heading}
      headerStyle={styles.service}
      expandableContent={() => (
        <SectionContent>
          <MarkdownBody>{description}</MarkdownBody>
        </SectionContent>
      )}
    />
  );
}

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  state: { paddingVertical: md },
  service: { paddingHorizontal: lg, paddingVertical: md },
});
