import { openRoute } from '../../../foundation/navigation';
import { TapNavigationButton } from '../../../ui/navigationRow';

type LinkRowProps = { label: string; route: string; params?: object; testID: string };

export const LinkRow = ({ label, route, params, testID }: LinkRowProps) => (
  <TapNavigationButton label={label} testID={testID} onPress={() => openRoute(route, params)} />
);
