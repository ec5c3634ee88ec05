import { useStrings } from '@/localization';
import { useFreshData } from '@/session/requests/useFreshData';
import { SectionEndpointErrorWithInfoBox, SectionInfoBox } from '@/ui/boxes/InfoBox';
import { Loader } from '@/ui/controls/Loader';
import { SubscriptionScaffold } from '@/ui/screen/SubscriptionScaffold';
import type { SimScreenProps, SimScreens } from '../screens';
import { SimCardDetails } from './SimCardDetails';
import { loadSimCards, loadSimNicknames, nicknameOf } from './simCard';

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

const load = (subscription: { id: number }) => Promise.all([loadSimCards(subscription), loadSimNicknames()]);

function SecondarySim({ simCard, subscription, typeName }: SimScreens['SecondarySimInfoScreen']) {
  const { terminated } = useStrings().CancelSecondarySim;
  const { data, error, refetch } = useFreshData(subscription, load);
  if (error) return <SectionEndpointErrorWithInfoBox error={error} onRetry={refetch} />;
  if (!data) return <Loader size="large" />;
  const [simCards, nicknames] = data;
  const find = (key: 'icc' | 'msisdn') => simCards.find((entry) => entry.simCard[key] === simCard[key]);
  // A replacement has a new ICC and keeps the phone number.
  const current = find('icc') ?? find('msisdn');
  if (!current) return <SectionInfoBox text={terminated(typeName)} />;
  const nickname = nicknameOf(current.simCard, nicknames);
  return <SimCardDetails {...current} typeName={typeName} nickname={nickname} selectedSubscription={subscription} />;
}
