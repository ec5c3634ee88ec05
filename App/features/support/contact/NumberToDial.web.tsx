import { formatPhoneNumber, normalizePhoneNumber } from '@/foundation/formatting';
import { useStrings } from '@/localization';
import { ListRow } from '@/ui/rows/ListRow';

/**
 * Most computers can't call, and a browser doesn't tell whether its own can. So the number is shown, to be dialled on a
 * phone.
 */
export function NumberToDial({ number }: { number: string | null | undefined }) {
  const { title } = useStrings().CustomerService.phone;
  return number ? (
    <ListRow showValueBelow label={title} value={formatPhoneNumber(normalizePhoneNumber(number))} />
  ) : null;
}
