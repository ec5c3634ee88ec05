import { openRoute, type ParamsOf, type ScreenFor } from '../../../foundation/navigation';
import { TapNavigationButton } from '../../../ui/navigationRow';

type LinkRowProps<Name extends ScreenFor<undefined>> = {
  label: string;
  route: Name;
  params?: ParamsOf<Name>;
  testID: string;
};

export const LinkRow = <Name extends ScreenFor<undefined>>({ label, route, params, testID }: LinkRowProps<Name>) => (
  <TapNavigationButton label={label} testID={testID} onPress={() => openRoute(route, params)} />
);
