import { type NavigationProp, type ParamListBase, useNavigation, useRoute } from '@react-navigation/native';
import { type ComponentType, useEffect, useLayoutEffect, useState } from 'react';
import type { SubscriptionListItem } from '@/foundation/records';
import { findSubscriptionById } from '@/foundation/subscriptions';
import { telemetry } from '@/foundation/telemetry';
import { useStrings } from '@/localization';
import { useGetSettingsQuery } from '@/session/queries/generated/settings';
import { useGetV2SubscriptionlistQuery } from '@/session/queries/generated/subscriptions';
import { setCurrentSubscriptionId } from '@/session/state/subscriptionList';
import { useAppDispatch } from '@/session/store/store';
import { SubscriptionSelector } from './SubscriptionSelector';
import { subscriptionIdOf } from './subscriptionChoice';

export type WithSubscriptionSelectorProps = {
  /** The route names no subscription, so the user chooses one. */
  showSelector: boolean;
  selectorVisible: boolean;
  /** What the screen acts on. */
  subscription?: SubscriptionListItem;
  /** Lets the user choose again; only there when the first choice was the user's, too. */
  openSubscriptionSelector?: () => void;
  openSubscriptionSelectorAccessibilityHint?: string;
};

/** For screens that act on one subscription: the one that the route names, or else the one that the user chooses. */
export function withSubscriptionSelector<Props extends Partial<WithSubscriptionSelectorProps>>(
  Screen: ComponentType<Props>,
  filter?: (subscription: SubscriptionListItem, props: ScreenProps<Props>) => boolean,
  disabledIfFiltered = true,
) {
  return function ScreenWithSubscription(props: ScreenProps<Props>) {
    const navigation = useNavigation<NavigationProp<ParamListBase>>();
    const { subscription, setSubscription, showSelector, isRouted } = useScreenSubscription();
    const [isWanted, setIsWanted] = useState(true);
    const { navigation_title_button_hint } = useStrings().ModalSubscriptionPicker;
    const selectorVisible = showSelector && isWanted;
    const given: WithSubscriptionSelectorProps = { showSelector, selectorVisible, subscription };
    if (showSelector && subscription) {
      given.openSubscriptionSelector = () => setIsWanted(true);
      given.openSubscriptionSelectorAccessibilityHint = navigation_title_button_hint;
    }

    return (
      <>
        <Screen {...({ ...given, ...props } as unknown as Props)} />
        {showSelector && (
          <SubscriptionSelector
            visible={selectorVisible}
            takesOnlyOne={!isRouted && !subscription}
            disabledIfFiltered={disabledIfFiltered}
            filterSubscription={filter && ((candidate) => filter(candidate, props))}
            onSelect={(chosen) => {
              setSubscription(chosen);
              setIsWanted(false);
            }}
            onRequestClose={() => {
              setIsWanted(false);
              if (!subscription) navigation.goBack();
            }}
          />
        )}
      </>
    );
  };
}

type ScreenProps<Props> = Omit<Props, keyof WithSubscriptionSelectorProps>;

/** Once there is a subscription, nothing but the user's choice puts another one in its place. */
function useScreenSubscription() {
  useGetSettingsQuery();
  const { data: subscriptions, isFetching, isError } = useGetV2SubscriptionlistQuery();
  const dispatch = useAppDispatch();
  const routedId = subscriptionIdOf(useRoute().params);
  const routed = findSubscriptionById(subscriptions, routedId);
  const [chosen, setSubscription] = useState<SubscriptionListItem>();
  const subscription = findSubscriptionById(subscriptions, chosen?.id) ?? chosen;
  const [showSelector, setShowSelector] = useState(!routedId);

  if (!subscription && routed) {
    setSubscription(routed);
    setShowSelector(false);
  }
  // The selector also tells when the list could not be loaded, and tries again.
  const isUnknown = (subscriptions || isError) && !isFetching && !routed;
  if (!subscription && isUnknown && !showSelector) setShowSelector(true);

  // A layout effect, as it comes before all effects of the screen: what these record belongs to this subscription.
  useLayoutEffect(() => {
    if (chosen) telemetry.setCurrentSubscriptionId(chosen.id);
  }, [chosen]);
  useEffect(() => {
    // The home feed shows this subscription from now on.
    if (chosen) dispatch(setCurrentSubscriptionId(chosen.id));
  }, [chosen]);

  return { subscription, setSubscription, showSelector, isRouted: routedId !== undefined };
}
