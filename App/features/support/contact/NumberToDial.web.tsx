import { formatPhoneNumber, normalizePhoneNumber } from '@/foundation/formatting';
import { useStrings } from '@/localization';
import { ListRow } from '@/ui/rows/ListRow';

/** A computer calls nobody, nor does it say so: the number is dialled on another phone. */
export function NumberToDial({ number }: { number: string | null | undefined }) {
  const { title } = useStrings().CustomerService.phone;
  return number ? (
    <ListRow showValueBelow label={title} value={formatPhoneNumber(normalizePhoneNumber(number))} />
  ) : null;
}
