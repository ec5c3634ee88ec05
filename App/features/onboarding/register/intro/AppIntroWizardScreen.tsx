/*
 * Brings together the subscription list, the editors' wizards and the answer to who pays, and
 * gives the resulting steps to a carousel. The answer comes back from a slide through `setIsOwner`
 * and makes `getScreens` choose again. Skipping and finishing both lead to the list of
 * subscriptions.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useStrings } from '@/localization';
import { useGetV2SubscriptionlistQuery } from '@/session/queries/generated/subscriptions';
import { useScreenWidth } from '@/ui/base/screen';
import { Loader } from '@/ui/controls/Loader';
import { WizardCarousel } from '@/ui/pager/WizardCarousel';
import { Section } from '@/ui/rows/sections';
import { useBlockedBackKey } from '@/ui/sheet/useBlockedBackKey';
import type { RegisterScreenProps } from '../screens';
import { onWizardStarted } from '../tracking';
import { getScreens } from './getScreens';
import { mapScreensWithStrings } from './slides';
import { useFetchWizards } from './wizards';

/** Shows a new user around, and asks on the way who pays. */
export function AppIntroWizardScreen({ navigation }: RegisterScreenProps<'AppIntroWizard'>) {
  const strings = useStrings().AppIntroWizard;
  const itemWidth = useScreenWidth();
  const { data: subscriptions, isLoading: isListLoading } = useGetV2SubscriptionlistQuery();
  const { wizards, isLoading } = useFetchWizards();
  const [{ isOwner, hasChanged }, setChoice] = useState({ isOwner: true, hasChanged: false });
  // Tied to the focus, as this screen can stay mounted beneath the ones it opens, where Back has
  // to work.
  useBlockedBackKey(useIsFocused());

  // Accepting at first leaves isOwner true and hasChanged false, so the carousel stays. Declining
  // gives false and true; accepting after that gives true and true, as `hasChanged` never falls
  // back.
  const setIsOwner = (value: boolean) =>
    setChoice((before) => ({ isOwner: value, hasChanged: before.hasChanged || value !== before.isOwner }));
  // Computed before the early return because the effect below needs it. While the list loads,
  // these are steps for no subscriptions, and they are not shown.
  const items = getScreens(subscriptions, mapScreensWithStrings({ setIsOwner, strings }), wizards, isOwner);

  // Waits for the list, since steps made without it could tell the tracking wrongly whether the
  // question is asked.
  useEffect(() => {
    if (!isListLoading) onWizardStarted(items.some(({ renderActionButtons }) => renderActionButtons));
  }, [isListLoading]);

  if (isListLoading || isLoading) {
    return (
      <Section fullHeight seperator={false}>
        <Loader />
      </Section>
    );
  }
  const showSubscriptions = () => navigation.navigate('Onboarding.Register.SubscriptionListing');
  return (
    <WizardCarousel
      // Another answer leads to other steps, in a new carousel: it begins at the question again and moves on by itself.
      key={isOwner ? 'onBoardingOwner' : 'onBoardingUser'}
      autoNavigatToNext={hasChanged}
      items={items}
      itemWidth={itemWidth}
      nextText={strings.navigations.nextText}
      finishedText={strings.navigations.finishedText}
      skipText={strings.navigations.skipText}
      onSkip={showSubscriptions}
      onContinue={showSubscriptions}
    />
  );
}
