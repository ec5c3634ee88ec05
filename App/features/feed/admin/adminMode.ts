import { useEffect, useState } from 'react';
import { logger } from '@/foundation/logger';
import { useIsToggleOn } from '@/session/configuration/toggles';
import type { UserRole } from '@/session/queries/generated/vessa';
import type { FeedScreens } from '../screens';

/** Whether the company has others below it, among which its administrator chooses. */
export const hasChildCompanies = ({ roleType }: UserRole): boolean => roleType === 'agreementOwnerAdmin';

/** Whether the feed shows the user's companies. Only while the switch is offered, which leads back to her own plans. */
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
    // A finished order, or a push message about an eSIM, opens the feed in this way to show the user's own plans.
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
