import type { ReactNode } from 'react';
import { formatPhoneNumber } from '../../../foundation/formatting';
import type { SubscriptionInfo } from '../../../foundation/records';
import { useStrings } from '../../../localization';
import { api } from '../../../session/endpoints';
import { useEmojiFromUserSettings, useSubscriptionById } from '../../../session/hooks';
import { ErrorMessage, SectionErrorWithInfoBox } from '../../../ui/infoBox';
import { Loader } from '../../../ui/press';
import { ContentWrapper } from '../../../ui/scaffold';
import { failureText } from '../failureText';
import { useDataOfVisit } from '../useDataOfVisit';
import { getHasNoServices, type ServiceCategories } from './serviceCategories';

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
  const msisdn = useSubscriptionById(subscriptionId)?.msisdn;
  const emoji = useEmojiFromUserSettings(subscriptionId);
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={formatPhoneNumber(msisdn)}
      secondNavbarTitle={title}
      firstTitle={title}
      emoji={emoji}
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
  const { data, error, isLoading } = useDataOfVisit(() =>
    Promise.all([
      api.subscriptionInfo(subscriptionId).GET(),
      api.subscriptionServices(subscriptionId).GET<ServiceCategories>(),
      loadExtra?.(subscriptionId),
    ]),
  );
  if (isLoading) return <Loader animating />;
  if (!data) return <SectionErrorWithInfoBox error={failureText(error)} />;

  const [subscription, services, extra] = data;
  if (getHasNoServices(services)) return <ErrorMessage withBackButton message={not_allowed} />;
  return draw({ subscription, services, extra: extra as Extra });
}
