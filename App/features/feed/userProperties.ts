import { useEffect } from 'react';
import { setUserProperty, UserPropertiesBag } from '@/foundation/analytics';
import { logger } from '@/foundation/logger';
import type { Languages } from '@/foundation/vocabulary';
import { useGetSettingsQuery } from '@/session/queries/generated/settings';
import { api } from '@/session/requests/endpoints';
import { useIsOtpLogin } from '@/session/store/hooks';

/** Tells the operator the language of the app, in which it then writes to the customer. */
export function useSynchronizeUserSettingsLanguage(language: Languages): void {
  const isOtpLogin = useIsOtpLogin();
  const { data: settings } = useGetSettingsQuery();
  const hasLoaded = Boolean(settings);

  useEffect(() => {
    if (!settings || isOtpLogin || settings.locale === language) return;
    api
      .setLanguage(language)
      .POST()
      .catch((error: unknown) => logger.error(error));
  }, [hasLoaded]);
}

export function useTrackBusinessCustomerUserProps(userRoles: readonly unknown[] | undefined): void {
  useEffect(() => {
    const value = userRoles?.length ? 'yes' : 'no';
    setUserProperty(UserPropertiesBag.HasCompanyAdminRoles, value).catch((error) => logger.info(error));
  }, [userRoles]);
}
