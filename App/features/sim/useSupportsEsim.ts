import { useEffect, useState } from 'react';
import { isSupportingEsim } from './deviceSupport';

/** Whether the phone in the user's hand takes eSIMs; nothing while that is not known, or does not matter. */
export function useSupportsEsim(matters = true): boolean | undefined {
  const [supportsEsim, setSupportsEsim] = useState<boolean>();
  useEffect(() => {
    if (matters) isSupportingEsim().then(setSupportsEsim);
  }, [matters]);
  return supportsEsim;
}
