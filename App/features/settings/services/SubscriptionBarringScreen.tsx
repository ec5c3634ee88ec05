import { openRoute } from '@/foundation/navigation';
import { isTavikJuniorSubscription, shouldDisplayClbs } from '@/foundation/subscriptions';
import { useNow } from '@/foundation/useNow';
import { ServiceStatus } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import type { Billshock } from '@/session/queries/generated/subscriptions';
import { api } from '@/session/requests/endpoints';
import { type WithSubscriptionSelectorProps, withSubscriptionSelector } from '@/ui/sheet/withSubscriptionSelector';
import { getBillshockValueString } from '../billShock/limits';
import { useKnownLimits } from '../billShock/useKnownLimits';
import type { SettingsScreenProps } from '../screens';
import { CategoryScreen, type LoadedCategory } from './CategoryScreen';
import { ClbsInfo, CostControlInfo } from './costControl';
import { type AdditionalSettingItem, SettingsSection } from './SettingsSection';
import { hasServices } from './serviceCategories';

type Props = SettingsScreenProps<'SubscriptionBarring'> & Partial<WithSubscriptionSelectorProps>;
type Loaded = LoadedCategory<Billshock | null>;

/** Null for the many subscriptions that have no limit. */
const loadBillshock = (subscriptionId: number) => api.billshock(subscriptionId).GET();

export const SubscriptionBarringScreen = withSubscriptionSelector(function SubscriptionBarringScreen({
  navigation,
  subscription,
}: Props) {
  return (
    <CategoryScreen
      navigation={navigation}
      subscriptionId={subscription?.id}
      title={useStrings().Settings.barringServices}
      loadExtra={loadBillshock}
      draw={(loaded) => (
        <>
          <ClbsInfo {...loaded} isShown={shouldDisplayClbs(loaded.subscription)} />
          <BarringServices {...loaded} />
        </>
      )}
    />
  );
});

function BarringServices({ subscription, services, extra }: Loaded) {
  const { BillShockSetting, Settings } = useStrings();
  const now = useNow();
  const billshock = useKnownLimits(subscription.id, extra);
  if (!hasServices(services, 'barringServices')) return null;

  const { id, subscriptionType, subscriptionTypeName } = subscription;
  const additionalSettings: AdditionalSettingItem[] = billshock
    ? [
        {
          name: BillShockSetting.name,
          value: getBillshockValueString(billshock, now),
          status: ServiceStatus.active,
          navigateTo: () =>
            openRoute('SubscriptionSettings.BillShock', { subscriptionId: id, billshock: extra ?? undefined }),
        },
      ]
    : [];
  return (
    <SettingsSection
      subscriptionId={id}
      serviceCategory={services.barringServices}
      additionalSettings={additionalSettings}
      navigationBackLabel={Settings.barringServices}
    >
      {isTavikJuniorSubscription(subscriptionType) && <CostControlInfo subscriptionTypeName={subscriptionTypeName} />}
    </SettingsSection>
  );
}
