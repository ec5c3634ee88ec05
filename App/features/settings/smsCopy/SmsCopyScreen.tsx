import { StyleSheet } from 'react-native';
import { ChangeOrderProhibited } from '@/features/ordering';
import { formatPhoneNumber } from '@/foundation/formatting';
import { ServiceStatus, VarededuMood } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { api } from '@/session/requests/endpoints';
import { usePromise } from '@/session/requests/requestHooks';
import { useSubscriptionById } from '@/session/store/hooks';
import { Body, Title } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { InfoBox, SectionEndpointErrorWithInfoBox } from '@/ui/boxes/InfoBox';
import { useStatusNotice } from '@/ui/boxes/useStatusNotice';
import { Loader } from '@/ui/controls/Loader';
import { RowLayout } from '@/ui/rows/RowLayout';
import { ServiceStatusIndicator } from '@/ui/rows/ServiceStatusIndicator';
import { Section, SectionContent } from '@/ui/rows/sections';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import type { SettingsScreenProps } from '../screens';
import type { ServiceViewModel } from '../services/serviceCategories';
import { useKnownServices } from '../services/useKnownServices';
import { SmsCopyForm } from './SmsCopyForm';
import { getProhibitReason } from './smsCopy';
import { type SmsCopyChange, useSmsCopyChange } from './useSmsCopyChange';

type Props = SettingsScreenProps<'SmsCopy'>;

/** Copies of a subscription's text messages, sent to an e-mail address or another phone. */
export function SmsCopyScreen({ navigation, route: { params } }: Props) {
  const { subscriptionId, substitutionCode } = params;
  const msisdn = useSubscriptionById(subscriptionId)?.msisdn;
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={formatPhoneNumber(msisdn)}
      render={(scrollTo) => (
        <LoadedService
          key={`${subscriptionId} ${substitutionCode}`}
          {...params}
          onGoBack={() => navigation.goBack()}
          onOutcome={() => scrollTo(0)}
        />
      )}
    />
  );
}

function LoadedService({ subscriptionId, substitutionCode, ...callbacks }: Props['route']['params'] & Callbacks) {
  const know = useKnownServices(subscriptionId);
  const load = async () => know(await api.getService(subscriptionId, substitutionCode).GET());
  const { state: service, error, busy, refresh } = usePromise(load);
  if (service) return <SmsCopy subscriptionId={subscriptionId} service={service} {...callbacks} />;
  return busy ? <Loader /> : <SectionEndpointErrorWithInfoBox error={error} onRetry={refresh} />;
}

type Callbacks = {
  onGoBack: () => void;
  /** Scrolls up: the outcome of an order is told at the top, far above the buttons. */
  onOutcome: () => void;
};
type SmsCopyProps = Callbacks & { subscriptionId: number; service: ServiceViewModel };

function SmsCopy({ subscriptionId, service, onOutcome, onGoBack }: SmsCopyProps) {
  const { prohibitReasons } = useStrings().SmsCopy;
  const subscription = useSubscriptionById(subscriptionId);
  const change = useSmsCopyChange(subscriptionId, service, onOutcome);
  const reason = getProhibitReason(service, subscription, prohibitReasons, useStatusNotice(subscription));
  if (reason) return <ChangeOrderProhibited {...reason} subscription={subscription} withBackButton />;
  const { name, description, status } = service;
  return (
    <Section>
      <SectionContent style={styles.content}>
        <Outcome serviceName={name} {...change} />
        <RowLayout trailing={<SmsCopyStatus status={status} />}>
          <Title>{name}</Title>
        </RowLayout>
        {description ? <Body dimmed>{description}</Body> : null}
        <SmsCopyForm
          service={service}
          isSubscriptionUser={Boolean(subscription?.isSubscriptionUser)}
          change={change}
          onGoBack={onGoBack}
        />
      </SectionContent>
    </Section>
  );
}

function Outcome({ done, error, serviceName }: Pick<SmsCopyChange, 'done' | 'error'> & { serviceName: string }) {
  const { header, ...titles } = useStrings().SmsCopy.successMessages;
  if (error) return <InfoBox isOutcome text={error} varededuMood={VarededuMood.Nervous} />;
  if (!done) return null;
  const title = { ordering: titles.order, updating: titles.update, cancelling: titles.cancel }[done];
  return <InfoBox isOutcome title={title(serviceName)} text={header} varededuMood={VarededuMood.Blink} />;
}

function SmsCopyStatus({ status }: Pick<ServiceViewModel, 'status'>) {
  const { activating, deactivating } = useStrings().SmsCopy;
  switch (status) {
    case ServiceStatus.active:
    case ServiceStatus.inactive:
      return <ServiceStatusIndicator isOn={status === ServiceStatus.active} />;
    case ServiceStatus.assigning:
      return <Body>{activating}</Body>;
    case ServiceStatus.terminating:
      return <Body>{deactivating}</Body>;
    default:
      return null;
  }
}

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({ content: { paddingVertical: lg, gap: md } });
