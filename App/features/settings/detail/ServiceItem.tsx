import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { hasActiveDataRoamingPackage } from '@/features/usage';
import { formatPrice } from '@/foundation/formatting';
import { getPrice } from '@/foundation/prices';
import type { DataRoamingPackageQuota } from '@/foundation/records';
import { Permission, ServiceAttributes, ServiceStatus } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { Body, Title } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { InfoBox } from '@/ui/boxes/InfoBox';
import { Icon } from '@/ui/icons/Icon';
import { ServiceStatusIndicator } from '@/ui/rows/ServiceStatusIndicator';
import { Section, SectionContent } from '@/ui/rows/sections';
import { MarkdownBody } from '@/ui/text/MarkdownBody';
import { isDataRoamingService, type ServiceViewModel } from '../services/serviceCategories';
import { type Attributes, type SetAttribute, startingAttributes } from './attributes';
import { ServiceActions } from './ServiceActions';
import { ServiceAttribute } from './ServiceAttribute';
import type { ServiceChange } from './useServiceChange';

type ServiceItemProps = {
  service: ServiceViewModel;
  /** Nothing can be changed while another service of the group is on its way. */
  isLocked: boolean;
  hasActive: boolean;
  isBusinessSubscription: boolean;
  dataRoamingPackages?: DataRoamingPackageQuota[];
  voicemailNumber?: string;
  change: ServiceChange;
  /** Drawn above the buttons. */
  children?: ReactNode;
};

/** One service with its values, its price and what can be done with it. */
export function ServiceItem({ service, isLocked, hasActive, change, children, ...props }: ServiceItemProps) {
  const { personalVoicemailInfo } = useStrings().ServiceCategory;
  const { name, description, status, canOrderOrCancel, canChange } = service;
  const { isBusinessSubscription, dataRoamingPackages, voicemailNumber } = props;
  const [edited, setEdited] = useState<Attributes>({});
  const attributes = { ...startingAttributes(service, voicemailNumber), ...edited };
  const setAttribute: SetAttribute = (key, value = null) => setEdited((before) => ({ ...before, [key]: value }));
  const keys = Object.keys(service.attributes ?? {});
  const isOn = status === ServiceStatus.active;

  return (
    <Section>
      <SectionContent style={styles.content}>
        {isDataRoamingService(service) && hasActiveDataRoamingPackage(dataRoamingPackages) && (
          <DataRoamingNotice isOn={isOn} />
        )}
        <View style={styles.heading}>
          <Title style={styles.name}>{name}</Title>
          <ServiceStatusIndicator isOn={isOn} />
        </View>
        {description ? (
          <View style={styles.description}>
            <MarkdownBody>{description}</MarkdownBody>
          </View>
        ) : null}
        {keys.map((key) => (
          <ServiceAttribute
            key={key}
            type={key}
            value={attributes[key]}
            setAttribute={setAttribute}
            voicemailNumber={voicemailNumber}
          />
        ))}
        {keys.includes(ServiceAttributes.phone) && <Body>{personalVoicemailInfo}</Body>}
        <ServicePrice service={service} excludeVat={isBusinessSubscription} />
        {children}
        {canChange === Permission.notAllowedDueToSubscriptionRequirement ? (
          <LockRow service={service} />
        ) : (
          <ServiceActions
            service={service}
            attributes={attributes}
            disabled={isLocked || canOrderOrCancel !== Permission.allowed}
            hasActive={hasActive}
            change={change}
          />
        )}
      </SectionContent>
    </Section>
  );
}

function DataRoamingNotice({ isOn }: { isOn: boolean }) {
  const texts = useStrings().ServiceCategory;
  return (
    <InfoBox
      text={isOn ? texts.activeServiceDataRoamingPackageDiclaimer : texts.inactiveServiceDataRoamingPackageDiclaimer}
    />
  );
}

type ServicePriceProps = { service: ServiceViewModel; excludeVat: boolean };

function ServicePrice({ service: { name, monthlyFee, initialFee }, excludeVat }: ServicePriceProps) {
  const { price } = useStrings().ServiceCategory;
  const [monthly, initial] = [monthlyFee, initialFee].map((fee) =>
    getPrice(fee, true) > 0 ? formatPrice(getPrice(fee, excludeVat)) : undefined,
  );
  return monthly || initial ? price(name, monthly, initial) : null;
}

function LockRow({ service }: { service: ServiceViewModel }) {
  const { cost_control, subscription_requirement } = useStrings().ServiceCategory.costcontrol.locked_by;
  return (
    <View style={styles.lock}>
      <Icon type="Lock" />
      <Body style={styles.lockText}>
        {service.isInCostLimitingBarringServices ? cost_control : subscription_requirement}
      </Body>
    </View>
  );
}

const { sm, md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  content: { paddingVertical: lg, gap: md },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: md },
  name: { flexShrink: 1 },
  /** The last paragraph has a margin below it, which would add to the gap. */
  description: { marginBottom: -md },
  lock: { flexDirection: 'row', alignItems: 'center', gap: sm },
  lockText: { flexShrink: 1 },
});
