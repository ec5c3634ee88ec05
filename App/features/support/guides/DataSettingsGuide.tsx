import { useStrings } from '@/localization';
import { MarkdownBody } from '@/ui/text/MarkdownBody';

export const DataSettingsGuide = () => (
  <MarkdownBody>{useStrings().Faq.data_mms_settings.guidances.android}</MarkdownBody>
);
