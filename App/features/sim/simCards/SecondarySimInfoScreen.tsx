import { useStrings } from '../../../localization';
import { useFreshData } from '../../../session/useFreshData';
import { SectionEndpointErrorWithInfoBox, SectionInfoBox } from '../../../ui/InfoBox';
import { Loader } from '../../../ui/Loader';
import { SubscriptionScaffold } from '../../../ui/SubscriptionScaffold';
import type { SimScreenProps, SimScreens } from '../screens';
import { SimCardDetails } from './SimCardDetails';
import { loadSimCards } from './simCard';

/** One twin or data SIM. */
export function SecondarySimInfoScreen({ navigation, route }: SimScreenProps<'SecondarySimInfoScreen'>) {
  const { subscription, typeName } = route.params;
  return (
    <SubscriptionScaffold
      navigation={navigation}
      title={typeName}
      subscriptionId={subscription.id}
      render={() => <SecondarySim {...route.params} />}
    />
  );
}

function SecondarySim({ simCard, subscription, typeName, nickname }: SimScreens['SecondarySimInfoScreen']) {
  const { terminated } = useStrings().CancelSecondarySim;
  const { value: simCards, hasFailed, error, retry } = useFreshData(subscription, loadSimCards);
  if (hasFailed) return <SectionEndpointErrorWithInfoBox error={error} onRetry={retry} />;
  if (!simCards) return <Loader animating size="large" />;
  const find = (key: 'icc' | 'msisdn') => simCards.find((entry) => entry.simCard[key] === simCard[key]);
  // A replacement has a new ICC and keeps the phone number.
  const current = find('icc') ?? find('msisdn');
  if (!current) return <SectionInfoBox text={terminated(typeName)} />;
  return <SimCardDetails {...current} typeName={typeName} nickname={nickname} selectedSubscription={subscription} />;
}
