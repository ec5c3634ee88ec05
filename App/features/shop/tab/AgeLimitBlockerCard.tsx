/*
 * Draws a card with a randomly chosen mood and message above a fixed disclaimer.
 */
import { useState } from 'react';
import { Varededu } from '@/artwork/Varededu';
import { VarededuMood } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { InfoMessage } from '@/ui/boxes/InfoMessage';

const moods = [VarededuMood.Blink, VarededuMood.Grinning, VarededuMood.Hearteyes];

/**
 * Expects a share from 0 up to but not including 1. With three values, 0.5 gives index 1 and 0.99
 * gives index 2.
 */
const pick = <Value,>(values: readonly Value[], share: number) => values[Math.floor(share * values.length)];

/** Tells minors in a friendly way that the shop is not for them yet. */
export function AgeLimitBlockerCard() {
  const { messages, disclaimer } = useStrings().Shop.age_restricted;
  // Drawn once per mount, so the card doesn't change face or message when it renders again.
  const [[moodShare, messageShare]] = useState(() => [Math.random(), Math.random()] as const);
  return (
    <InfoMessage
      testID="shopAgeLimit"
      graphic={<Varededu size={128} mood={pick(moods, moodShare)} />}
      title={pick(messages, messageShare)}
      message={disclaimer}
    />
  );
}
