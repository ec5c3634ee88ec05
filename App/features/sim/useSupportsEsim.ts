import { useEffect, useState } from 'react';
import { isSupportingEsim } from './deviceSupport';

/**
 * Whether the phone in the user's hand takes eSIMs; undefined until the answer is there, or when it does not matter, and
 * null where the user has to be asked.
 */
export function useSupportsEsim(matters = true): boolean | null | undefined {
  const [supportsEsim, setSupportsEsim] = useState<boolean | null>();
  useEffect(() => {
    if (matters) isSupportingEsim().then(setSupportsEsim);
  }, [matters]);
  return supportsEsim;
}
