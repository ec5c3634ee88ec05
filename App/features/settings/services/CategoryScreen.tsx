import type { ReactNode } from 'react';
import type { SubscriptionInfo } from '@/foundation/records';
import { useStrings } from '@/localization';
import { api } from '@/session/requests/endpoints';
import { useFreshData } from '@/session/requests/useFreshData';
import { SectionEndpointErrorWithInfoBox } from '@/ui/boxes/InfoBox';
import { ErrorMessage } from '@/ui/boxes/InfoMessage';
import { Loader } from '@/ui/controls/Loader';
import { SubscriptionScaffold } from '@/ui/screen/SubscriptionScaffold';
import { getHasNoServices, type ServiceCategories } from './serviceCategories';
import { useKnownCategories } from './useKnownServices';

export type LoadedCategory<Extra = undefined> = {
  subscription: SubscriptionInfo;
  services: ServiceCategories;
  extra: Extra;
};

type CategoryProps<Extra> = {
  /** What this category needs beside the services. */
  loadExtra?: (subscriptionId: number) => Promise<Extra>;
  draw: (loaded: LoadedCategory<Extra>) => ReactNode;
};

type CategoryScreenProps<Extra> = CategoryProps<Extra> & {
  navigation: { goBack: () => void };
  /** Not known yet while the user chooses one. */
  subscriptionId?: number;
  title: string;
};

/** The frame of the screens that list a subscription's services. */
export function CategoryScreen<Extra = undefined>({
  navigation,
  subscriptionId,
  title,
  ...category
}: CategoryScreenProps<Extra>) {
  return (
    <SubscriptionScaffold
      navigation={navigation}
      title={title}
      subscriptionId={subscriptionId}
      render={() =>
        subscriptionId === undefined ? null : (
          <Category key={subscriptionId} subscriptionId={subscriptionId} {...category} />
        )
      }
    />
  );
}

function Category<Extra>({ subscriptionId, loadExtra, draw }: CategoryProps<Extra> & { subscriptionId: number }) {
  const { not_allowed } = useStrings().Settings;
  const { data, error, isLoading, refetch } = useFreshData({ id: subscriptionId }, () =>
    Promise.all([
      api.subscriptionInfo(subscriptionId).GET(),
      api.subscriptionServices(subscriptionId).GET(),
      loadExtra?.(subscriptionId),
    ]),
  );
  const know = useKnownCategories(subscriptionId);
  if (isLoading) return <Loader />;
  if (!data) return <SectionEndpointErrorWithInfoBox error={error} onRetry={refetch} />;

  const [subscription, services, extra] = data;
  if (getHasNoServices(services)) return <ErrorMessage withBackButton message={not_allowed} />;
  return draw({ subscription, services: know(services), extra: extra as Extra });
}
