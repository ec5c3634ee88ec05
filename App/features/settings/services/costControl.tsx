import { useState } from 'react';
import { View } from 'react-native';
import { openRoute } from '@/foundation/navigation';
import { openUrl } from '@/foundation/openUrl';
import { VarededuMood } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { Body } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { SectionInfoBox } from '@/ui/boxes/InfoBox';
import { LinkButton } from '@/ui/controls/links';
import { TapNavigationButton } from '@/ui/rows/navigationRow';
import { Section } from '@/ui/rows/sections';
import { InfoModal } from '@/ui/sheet/InfoModal';
import { useCostControlState } from '../costControl/useCostControl';
import type { LoadedCategory } from './CategoryScreen';
import { SettingsRow } from './SettingsSection';

type ClbsInfoProps = Pick<LoadedCategory, 'subscription' | 'services'> & { isShown: boolean };

/** The way to cost control, the bundle of all barrings against extra costs. */
export function ClbsInfo({ subscription, services: { clbsInfo }, isShown }: ClbsInfoProps) {
  const { costControlLink } = useStrings().Clbs;
  const { value: isOn } = useCostControlState(subscription.id, clbsInfo?.isActive);
  if (!isShown || !clbsInfo) return null;
  const { title } = clbsInfo;
  const open = () =>
    openRoute('SubscriptionCostControlSettings', { subscriptionId: subscription.id, initialData: { clbsInfo } });
  return (
    <Section>
      <TapNavigationButton
        hideBorder
        accessibilityLabel={title}
        onPress={open}
        footerComponent={
          <Body dimmed style={{ paddingHorizontal: paddingAndMargin.lg, paddingBottom: paddingAndMargin.md }}>
            {costControlLink}
          </Body>
        }
      >
        <SettingsRow title={title} isOn={isOn} />
      </TapNavigationButton>
    </Section>
  );
}

/** Tells why a child's barrings can't be turned off. */
export function CostControlInfo({ subscriptionTypeName = '' }: { subscriptionTypeName?: string }) {
  const { header, description, link } = useStrings().ServiceCategory.costcontrol;
  const [hasFailed, setHasFailed] = useState(false);
  const label = link.title(subscriptionTypeName);
  return (
    <View>
      <SectionInfoBox varededuMood={VarededuMood.Smiling} title={header} text={description}>
        <LinkButton
          label={label}
          accessibilityLabel={label}
          onPress={async () => setHasFailed(!(await openUrl(link.url)))}
        />
      </SectionInfoBox>
      <InfoModal
        isVisible={hasFailed}
        title={link.errorTitle}
        message={link.errorMsg}
        onDismiss={() => setHasFailed(false)}
      />
    </View>
  );
}
