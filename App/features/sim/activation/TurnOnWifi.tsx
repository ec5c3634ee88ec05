import { type ReactNode, useEffect } from 'react';
import { useStrings } from '@/localization';
import { ActionButtonsSection } from '@/ui/boxes/ActionButtonsSection';
import { Icon, IconScale } from '@/ui/icons/Icon';
import { useHasWifiConnection } from '../deviceSupport';
import { trackWifiNotConnected } from '../tracking';

export function TurnOnWifi({ onCancel }: { onCancel?: () => void }) {
  const { OnboardingESimActivation, Commons } = useStrings();
  const { heading, message } = OnboardingESimActivation.errorMessages.noWifi;
  useEffect(trackWifiNotConnected, []);
  return (
    <ActionButtonsSection
      transparent
      graphic={<Icon type="Wifi" scale={IconScale.Huge} />}
      heading={heading}
      body={message}
      outlineButton={onCancel && { text: Commons.cancel, onPress: onCancel }}
    />
  );
}

/** Shows its content only while the phone is on Wi-Fi, which the download that follows will need. */
export const NeedsWifi = ({ children }: { children: ReactNode }) =>
  useHasWifiConnection() === false ? <TurnOnWifi /> : children;
