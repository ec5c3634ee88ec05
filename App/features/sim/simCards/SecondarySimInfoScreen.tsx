import { formatPhoneNumber } from '../../../foundation/formatting';
import { useStrings } from '../../../localization';
import { useEmojiFromUserSettings } from '../../../session/hooks';
import { useFreshData } from '../../../session/useFreshData';
import { SectionInfoBox } from '../../../ui/infoBox';
import { Loader } from '../../../ui/press';
import { ContentWrapper } from '../../../ui/scaffold';
import { SectionError } from '../../../ui/sections';
import type { SimScreenProps, SimScreens } from '../screens';
import { SimCardDetails } from './SimCardDetails';
import { loadSimCards } from './simCard';

/** One twin or data SIM. */
export function SecondarySimInfoScreen({ navigation, route }: SimScreenProps<'SecondarySimInfoScreen'>) {
  const { subscription, typeName } = route.params;
  const emoji = useEmojiFromUserSettings(subscription.id);
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={formatPhoneNumber(subscription.msisdn)}
      secondNavbarTitle={typeName}
      firstTitle={typeName}
      emoji={emoji}
      render={() => <SecondarySim {...route.params} />}
    />
  );
}

function SecondarySim({ simCard, subscription, typeName, nickname }: SimScreens['SecondarySimInfoScreen']) {
  const { CancelSecondarySim, Errors } = useStrings();
  const { value: simCards, hasFailed } = useFreshData(subscription, loadSimCards);
  if (hasFailed) return <SectionError title={typeName} content={Errors.network_error} />;
  if (!simCards) return <Loader animating size="large" />;
  const current = simCards.find((entry) => entry.simCard.icc === simCard.icc);
  if (!current) return <SectionInfoBox text={CancelSecondarySim.terminated(typeName)} />;
  return <SimCardDetails {...current} typeName={typeName} nickname={nickname} selectedSubscription={subscription} />;
}
