import { useState } from 'react';
import { getOfferingFlags, type Offering } from '@/features/plans';
import { failureText } from '@/foundation/failureText';
import { api } from '@/session/requests/endpoints';
import { NestoFailure, trackToContinueWithNesto, trackUnableToContinueWithNesto } from '../tracking';

type TrialCheck = { isChecking?: boolean; refusedNumber?: string; errorText?: string };

/** Each number can have the trial once; other offerings are for every number. */
export function useTrialCheck(offering: Offering) {
  const [state, setState] = useState<TrialCheck>({});

  const mayOrderFor = async (number: string): Promise<boolean> => {
    if (!getOfferingFlags(offering).isNesto) return true;
    setState({ isChecking: true });
    try {
      const answer = await api.canHaveTrialSubscription(number).neverEmpty().GET<{ canHaveTrial?: boolean }>();
      const isRefused = !answer.canHaveTrial;
      if (isRefused) trackUnableToContinueWithNesto(NestoFailure.NotValidNumber);
      else trackToContinueWithNesto();
      setState(isRefused ? { refusedNumber: number } : {});
      return !isRefused;
    } catch (error) {
      trackUnableToContinueWithNesto(NestoFailure.ApiError);
      setState({ errorText: failureText(error) });
      return false;
    }
  };
  return { ...state, mayOrderFor };
}
