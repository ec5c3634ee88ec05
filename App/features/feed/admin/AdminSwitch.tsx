import { useStrings } from '@/localization';
import { paddingAndMargin } from '@/ui/base/tokens';
import { INDEX_LEFT, INDEX_RIGHT, Switch } from './Switch';

type AdminSwitchProps = { isAdminMode: boolean; onChoose: (isAdminMode: boolean) => void };

/** Turns the feed from the user's own plans to the companies that the user manages, and back. */
export function AdminSwitch({ isAdminMode, onChoose }: AdminSwitchProps) {
  const { private_mode, admin_mode } = useStrings().CompanyAdmin.toggle;
  return (
    <Switch
      leftButtonText={private_mode}
      rightButtonText={admin_mode}
      selectedIndex={isAdminMode ? INDEX_RIGHT : INDEX_LEFT}
      onSelectedIndexChanged={(index) => onChoose(index === INDEX_RIGHT)}
      style={{ marginTop: paddingAndMargin.sm, marginBottom: paddingAndMargin.lg }}
    />
  );
}
