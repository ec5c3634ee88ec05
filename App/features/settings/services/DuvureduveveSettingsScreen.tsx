import { formatPhoneNumber } from '@/foundation/formatting';
import { useStrings } from '@/localization';
import { SectionInfoBox } from '@/ui/boxes/InfoBox';
import type { SettingsScreenProps } from '../screens';
import { CategoryScreen, type LoadedCategory } from './CategoryScreen';
import { SettingsSection } from './SettingsSection';
import { hasServices } from './serviceCategories';

export function DuvureduveveSettingsScreen({ navigation, route }: SettingsScreenProps<'DuvureduveveSettings'>) {
  return (
    <CategoryScreen
      navigation={navigation}
      subscriptionId={route.params.subscriptionId}
      title={useStrings().SubscriptionDetails.info.duvureduveve}
      draw={(loaded) => <DuvureduveveServices {...loaded} />}
    />
  );
}

function DuvureduveveServices({ subscription: { id, msisdn }, services }: LoadedCategory) {
  const { activate_duvureduveve } = useStrings().SubscriptionDetails.info;
  if (!hasServices(services, 'duvureduveveServices')) return <SectionInfoBox text={activate_duvureduveve} />;
  return (
    <SettingsSection
      subscriptionId={id}
      serviceCategory={services.duvureduveveServices}
      navigationBackLabel={formatPhoneNumber(msisdn)}
    />
  );
}
