import { logger } from '@/foundation/logger';
import { isNotFound } from '@/foundation/requestErrors';
import { useStrings } from '@/localization';
import {
  hasPushSettings,
  openAppLocaleSettings,
  openAppPushSettings,
  supportsAppLocaleSettings,
} from '@/platform/appSettings';
import { hasWidget } from '@/platform/widget';
import { useGetCustomerQuery } from '@/session/queries/generated/customer';
import { useIsOtpLogin } from '@/session/store/hooks';
import { isIos } from '@/ui/base/tokens';
import { Card, CardHeader } from '@/ui/boxes/cards';
import { TapNavigationButton } from '@/ui/rows/navigationRow';
import { LinkRow } from './LinkRow';

const open = (openSettings: () => Promise<void>) => () => openSettings().catch((error) => logger.info(error));

/** The settings of the app itself, most of which the phone keeps. */
export function AppSettingsCard() {
  const texts = useStrings().AppSettingsCard;
  const isOtpLogin = useIsOtpLogin();
  const { error } = useGetCustomerQuery(undefined, { skip: isOtpLogin });
  const isNoCustomer = isNotFound(error);
  const hasInvoices = !isOtpLogin && !isNoCustomer;
  if (!supportsAppLocaleSettings && !hasInvoices && !hasWidget()) return null;
  return (
    <Card testID="appSettingsCard">
      <CardHeader title={texts.title} />
      {supportsAppLocaleSettings && (
        <TapNavigationButton
          label={isIos ? texts.languageAndPushSettingsButtonText : texts.languageSettingsButtonText}
          testID="navigateToLanguageSettings"
          onPress={open(openAppLocaleSettings)}
        />
      )}
      {hasPushSettings && (
        <TapNavigationButton
          label={texts.pushSettingsButtonText}
          testID="navigateToNotificationSettings"
          onPress={open(openAppPushSettings)}
        />
      )}
      {hasInvoices && (
        <LinkRow
          label={texts.invoiceSettingsLinkButtonText}
          route="InvoiceSettingsScreen"
          testID="invoiceSettingsLinkButton"
        />
      )}
      {hasWidget() && (
        <LinkRow label={texts.widgetSettingsButtonText} route="WidgetSettings" testID="navigateToWidgetSettings" />
      )}
    </Card>
  );
}
