import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { openRoute } from '@/foundation/navigation';
import { ServiceStatus } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { Body } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { TapNavigationButton } from '@/ui/rows/navigationRow';
import { ServiceStatusIndicator } from '@/ui/rows/ServiceStatusIndicator';
import { Section } from '@/ui/rows/sections';
import {
  buildAccessibilityLabel,
  listsOf,
  mutexRow,
  type ServiceCategoryRecord,
  type SettingsRowContent,
  serviceRow,
} from './serviceCategories';

/** A row that a category shows besides its services. */
export interface AdditionalSettingItem {
  name: string;
  value?: string;
  /** Without one the row doesn't tell whether it is on. */
  status?: ServiceStatus;
  isPending?: boolean;
  navigateTo: () => unknown;
}

type SettingsSectionProps = {
  subscriptionId: number;
  serviceCategory: ServiceCategoryRecord | null | undefined;
  additionalSettings?: readonly AdditionalSettingItem[];
  /** The label of the way back on the screen of a service. */
  navigationBackLabel: string;
  voicemailNumber?: string;
  children?: ReactNode;
};

/** The rows of a category: single services, groups of which only one can be on, and further settings. */
export function SettingsSection({
  subscriptionId,
  serviceCategory,
  additionalSettings = [],
  navigationBackLabel,
  voicemailNumber,
  children,
}: SettingsSectionProps) {
  const texts = useStrings().ServiceCategory;
  const { services, mutexServices } = listsOf(serviceCategory);
  const openDetail = (which: object) => () =>
    openRoute('SubscriptionSettingsDetail', { subscriptionId, navigationBackLabel, ...which });

  return (
    <Section>
      {children}
      {services.map((service) => (
        <TappableRow
          key={service.id}
          content={serviceRow(service, voicemailNumber, texts)}
          onPress={openDetail({ substitutionCode: service.substitutionCode, voicemailNumber })}
        />
      ))}
      {mutexServices.map((group) => (
        <TappableRow key={group.type} content={mutexRow(group)} onPress={openDetail({ mutexType: group.type })} />
      ))}
      {additionalSettings.map(({ name, value, status, isPending, navigateTo }) => (
        <TappableRow
          key={name}
          content={{ title: name, value, isOn: status === ServiceStatus.active, isPending, hideStatus: !status }}
          onPress={navigateTo}
        />
      ))}
    </Section>
  );
}

function TappableRow({ content, onPress }: { content: SettingsRowContent; onPress: () => unknown }) {
  const texts = useStrings().ServiceCategory;
  return (
    <TapNavigationButton accessibilityLabel={buildAccessibilityLabel(content, texts)} onPress={onPress}>
      <SettingsRow {...content} />
    </TapNavigationButton>
  );
}

export function SettingsRow({ title, value, isOn, isPending, hideStatus }: SettingsRowContent) {
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Body highlight>{title}</Body>
        {value ? <Body>{value}</Body> : null}
      </View>
      {!hideStatus && <ServiceStatusIndicator isOn={isOn} isPending={isPending} />}
    </View>
  );
}

const { sm } = paddingAndMargin;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: sm, marginRight: sm },
  texts: { flexGrow: 1, flexShrink: 1 },
});
