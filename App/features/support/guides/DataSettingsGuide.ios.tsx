import { modelId } from 'expo-device';
import { useStrings } from '@/localization';
import { systemVersion } from '@/platform/device';
import { MarkdownBody } from '@/ui/text/MarkdownBody';
import { hasNewSettings, needsUpgradeForVolte } from './iphone';
import { Chapter, joinSteps, UpgradeIosForVolteSteps, VolteSetupDescriptionSteps } from './steps';

export const DataSettingsGuide = () => (hasNewSettings(modelId) ? <NewIphoneGuide /> : <OldIphoneGuide />);

function NewIphoneGuide() {
  const guide = useStrings().Faq.data_mms_settings.guidances.iphone.newIphone;
  return (
    <>
      <MarkdownBody>{guide.data_mms.title + guide.data_mms.subtitle}</MarkdownBody>
      <MarkdownBody>{guide.volte_setup.title}</MarkdownBody>
      {needsUpgradeForVolte(systemVersion) && <UpgradeIosForVolteSteps />}
      <VolteSetupDescriptionSteps />
      <Chapter {...guide.mobile_data} pictures="mobileDataSetup" />
      <Chapter {...guide.shared_internet} pictures="sharedInternetSetup" />
      <Chapter {...guide.mms} pictures="mmsSetup" />
      <MarkdownBody>{guide.mms.additional_info}</MarkdownBody>
      <MarkdownBody>{guide.abroad.title + guide.abroad.info}</MarkdownBody>
    </>
  );
}

function OldIphoneGuide() {
  const guide = useStrings().Faq.data_mms_settings.guidances.iphone.oldIphone;
  return (
    <>
      <Chapter {...guide.upgrade_ios} pictures="upgradeIos" />
      <MarkdownBody>{guide.data_mms.title + guide.data_mms.subtitle}</MarkdownBody>
      <MarkdownBody>{joinSteps(guide.data_mms.steps)}</MarkdownBody>
      <Chapter {...guide.mobile_data} />
      <Chapter {...guide.shared_internet} />
      <Chapter {...guide.mms} />
      <MarkdownBody>{guide.mms.additional_info}</MarkdownBody>
      <MarkdownBody>{guide.abroad.title + guide.abroad.info}</MarkdownBody>
    </>
  );
}
