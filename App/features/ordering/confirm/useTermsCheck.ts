import { useState } from 'react';

/** The terms that an order takes: `box` goes to what is confirmed, `button` to the sheet around it. */
export function useTermsCheck({ isNeeded = true } = {}) {
  const [hasAcceptedTerms, setHasAcceptedTerms] = useState(false);
  const [shouldHighlight, setShouldHighlight] = useState(false);
  return {
    box: {
      hasAcceptedTerms,
      onAcceptTerms: setHasAcceptedTerms,
      shouldHighlight,
      onHighlightFinished: () => setShouldHighlight(false),
    },
    button: {
      disabledConfirmButton: isNeeded && !hasAcceptedTerms,
      onDisabledPress: () => setShouldHighlight(true),
    },
  };
}
