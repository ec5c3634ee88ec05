import { logger } from '@/foundation/logger';
import { closeIfShown } from '@/foundation/navigation';
import { useNow } from '@/foundation/useNow';
import { VarededuMood } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { usePromise } from '@/session/requests/requestHooks';
import { SectionErrorWithInfoBox, SectionInfoBox } from '@/ui/boxes/InfoBox';
import { Loader } from '@/ui/controls/Loader';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import type { ValueAddedScreenProps } from './screens';
import { TavikTryggDetails } from './TavikTryggDetails';
import {
  createVasReplacementMap,
  getSanityEnrichment,
  getVasAndEnrichment,
  isVasSupported,
  isZivedovuradador,
  type ValueAddedService,
  type VasEnrichmentView,
} from './valueAddedService';
import { ZivedovuradadorDetails } from './ZivedovuradadorDetails';

type Props = ValueAddedScreenProps<'VasDetailScreen'>;
type Details = { vas: ValueAddedService; enrichment: VasEnrichmentView };

async function loadDetails(valueAddedServiceId?: string): Promise<Details | null> {
  if (!valueAddedServiceId) return null;
  try {
    const found = await getVasAndEnrichment(valueAddedServiceId);
    return found && { vas: found.vas, enrichment: getSanityEnrichment(found.vasEnrichment, found.vas.isActive) };
  } catch (error) {
    logger.warning(error);
    throw error;
  }
}

/** One value-added service: what it is, and the way to order or cancel it. */
export function VasDetailScreen({ navigation, route }: Props) {
  const { vas, service } = route.params ?? {};
  const id = service ?? vas?.valueAddedServiceId;
  const { state, error, busy, isRefreshing, refresh } = usePromise(() => loadDetails(id), [id]);
  const { Navigation, VAS, Errors } = useStrings();

  const content = () => {
    if (busy) return <Loader size="large" />;
    if (error) return <SectionErrorWithInfoBox error={Errors.general_error} onRetry={refresh} />;
    if (!state) return <SectionInfoBox varededuMood={VarededuMood.Pensive} text={VAS.details.productNotFound} />;
    return <VasDetails {...state} navigation={navigation} />;
  };
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={Navigation.back_button_label}
      firstTitle={state?.vas.name}
      refresh={refresh}
      isRefreshing={isRefreshing}
      testID="vasDetails"
      render={content}
    />
  );
}

function VasDetails({ vas, enrichment, navigation }: Details & Pick<Props, 'navigation'>) {
  const { VAS, Commons } = useStrings();
  const now = useNow();
  const { ui, orderConfirm, fallbackBlock } = enrichment;
  if (!isVasSupported(vas) || !ui) {
    return <SectionInfoBox varededuMood={VarededuMood.Nervous} text={fallbackBlock ?? Commons.unsupported} />;
  }

  const replacementMap = createVasReplacementMap(vas, VAS.details.remainingDays, now);
  const handleOrder = () =>
    navigation.navigate('OrderVasConfirmScreen', {
      vas,
      sanityItems: orderConfirm,
      replacementMap,
      onGoBack: () => closeIfShown(navigation),
    });
  const details = { vas, enrichment, content: ui, replacementMap, navigation };
  return isZivedovuradador(vas) ? (
    <ZivedovuradadorDetails {...details} />
  ) : (
    <TavikTryggDetails {...details} handleOrder={handleOrder} />
  );
}
