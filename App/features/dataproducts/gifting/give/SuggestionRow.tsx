import { ContactRow } from '../ContactRow';
import type { GiftSuggestion } from '../giftingRules';

type SuggestionRowProps = {
  data: GiftSuggestion;
  isLoading: boolean;
  onPress: (suggestion: GiftSuggestion) => unknown;
};

export const SuggestionRow = ({ data, isLoading, onPress }: SuggestionRowProps) => (
  <ContactRow
    msisdn={data.receiverMsisdn}
    name={data.username}
    initialOfNobody="#"
    isLoading={isLoading}
    onPress={() => onPress(data)}
  />
);
