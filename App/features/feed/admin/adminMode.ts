import { useEffect, useState } from 'react';
import { logger } from '@/foundation/logger';
import type { UserRole } from '@/session/api/generated/vessa';
import { useIsToggleOn } from '@/session/configuration/toggles';
import type { FeedScreens } from '../screens';

/** Companies whose administrator chooses among further ones below them. */
export const hasChildCompanies = ({ roleType }: UserRole): boolean => roleType === 'agreementOwnerAdmin';

/** Whether the feed shows the user's companies. Without the switch there would be no way back to the own plans. */
export function useAdminMode(
  roles: readonly UserRole[] | undefined,
  onLeave: () => void,
  params?: FeedScreens['Feed'],
) {
  const isSwitchedOn = useIsToggleOn('enableB2BAdminMode');
  const [isChosen, setIsChosen] = useState(false);
  const isOffered = isSwitchedOn && Boolean(roles?.length);
  const isAdminMode = isOffered && isChosen;
  const choose = (isAdmin: boolean) => {
    logger.breadcrumb('Toggle admin role', { isAdminMode: isAdmin });
    setIsChosen(isAdmin);
    if (!isAdmin) onLeave();
  };
  useEffect(() => {
    // A finished order leads here, to what it has changed.
    if (params?.scrollToTop && isChosen) choose(false);
  }, [params]);
  return {
    isOffered,
    isAdminMode,
    /** Where there is but one company, its name stands above the feed. */
    companyName: isAdminMode && roles?.length === 1 ? roles[0]?.displayName : undefined,
    choose,
  };
}
