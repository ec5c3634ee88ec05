import { openRoute, type ScreenFor } from '@/foundation/navigation';
import { TapNavigationButton } from '@/ui/rows/navigationRow';

type LinkRowProps = { label: string; route: ScreenFor<undefined>; testID: string };

export const LinkRow = ({ label, route, testID }: LinkRowProps) => (
  <TapNavigationButton label={label} testID={testID} onPress={() => openRoute(route)} />
);
