/*
 * Runs a carousel of pages from the CMS and closes through the same function however it ends.
 * useSteps supplies the pages, or closes the wizard when they do not come; useFinish reports to
 * the operator, notes the result in the cached family and closes. Skipping and finishing count
 * alike, while giving up reports nothing and leaves the family as not yet introduced.
 */
import type { ParamListBase } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFetchSanityWizard } from '@/cms/fetchHooks';
import { closeIfShown } from '@/foundation/navigation';
import { useStrings } from '@/localization';
import { acceptInQuery } from '@/session/accepted/acceptInQuery';
import {
  enhancedApi,
  useGetFamilyQuery,
  usePostFamilyByFamilyIdOnboardingCompletedMutation,
} from '@/session/queries/generated/family';
import { useColors } from '@/ui/base/appearance';
import { useScreenWidth } from '@/ui/base/screen';
import { useChange } from '@/ui/changes/useChange';
import { Loader } from '@/ui/controls/Loader';
import { WizardCarousel } from '@/ui/pager/WizardCarousel';
import { useBlockedBackKey } from '@/ui/sheet/useBlockedBackKey';
import { getScreens } from './screens';

/** Introduces the family overview, once, to a new family. */
export function FamilyWizard({ navigation }: NativeStackScreenProps<ParamListBase>) {
  const width = useScreenWidth();
  const { background } = useColors();
  const { nextText, finishedText, skipText } = useStrings().Family.wizard.navigations;
  const leave = () => closeIfShown(navigation);
  const steps = useSteps(leave);
  const finish = useFinish(leave);
  // This holds during loading too, so the time limit in useSteps is what ends a load that hangs.
  useBlockedBackKey(true);
  // A swipe from the edge shall lead to the page before, and not out of the wizard.
  useLayoutEffect(() => navigation.setOptions({ gestureEnabled: false }), [navigation]);

  if (!steps) {
    return (
      <View style={[styles.loading, { backgroundColor: background }]}>
        <Loader />
      </View>
    );
  }
  return (
    <WizardCarousel
      items={getScreens(steps)}
      itemWidth={width}
      {...{ nextText, finishedText, skipText }}
      onSkip={finish}
      onContinue={finish}
    />
  );
}

const retryDelayMs = 2000;
const mostTries = 3;
const patienceMs = 10_000;

/** The pages, once they are loaded. If that fails or takes too long the wizard closes, and opens another time. */
function useSteps(giveUp: () => void) {
  const { steps, isLoading, isRefreshing, errorCount, refetch } = useFetchSanityWizard('tavikFamilie');
  // An error counts as pending, so the loader stays and the time limit runs on while a retry is
  // due.
  const isPending = isLoading || isRefreshing || errorCount > 0;
  // Hope is gone after the third failure, or when a load ends without error but brings no pages.
  const isHopeless = errorCount >= mostTries || (!isPending && !steps.length);
  // The first and second failure each start one retry after two seconds. The cleanup drops a
  // waiting retry when the count changes or the wizard closes.
  useEffect(() => {
    if (isHopeless) return giveUp();
    if (!errorCount) return;
    const timer = setTimeout(refetch, retryDelayMs);
    return () => clearTimeout(timer);
  }, [errorCount, isHopeless]);
  // Only isPending may restart this timer. With errorCount or giveUp as a dependency, each failure
  // or render would begin the ten seconds anew.
  useEffect(() => {
    if (!isPending) return;
    const timer = setTimeout(giveUp, patienceMs);
    return () => clearTimeout(timer);
  }, [isPending]);
  return isPending || isHopeless ? undefined : steps;
}

/** Tells the operator that the family has seen the wizard, which closes even if that fails. */
function useFinish(leave: () => void) {
  const { data: family } = useGetFamilyQuery(false);
  const [complete] = usePostFamilyByFamilyIdOnboardingCompletedMutation();
  const finish = async () => {
    // Without a family there is no id to report; finish then ends without an error and without a
    // request.
    if (!family) return;
    await complete(family.familyId).unwrap();
    // Reached only if unwrap did not throw, so a failed report leaves the cached family unchanged.
    // The argument false has to equal the one given to useGetFamilyQuery, as a cache entry is
    // found by endpoint and argument.
    acceptInQuery(enhancedApi.endpoints.getFamily, false, { isOnboarded: true });
  };
  return useChange(finish, { isUntold: true, onDone: leave, onFailed: leave }).run;
}

const styles = StyleSheet.create({ loading: { flex: 1, justifyContent: 'center' } });
