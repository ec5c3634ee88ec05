import { useEffect } from 'react';
import {
  getHardcodedFeaturesAndLimitations,
  getSimBindingOffer,
  hasTieredSubscriptionServiceOffering,
  isUserTooOld,
  type Offering,
  OfferingDetails,
} from '@/features/plans';
import { ReadMoreValues, SimBindingToggle } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { api } from '@/session/requests/endpoints';
import { paddingAndMargin } from '@/ui/base/tokens';
import { LoaderView } from '@/ui/boxes/cards';
import { SectionErrorWithInfoBox } from '@/ui/boxes/InfoBox';
import { Section, SectionContent } from '@/ui/rows/sections';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import { gotoToNextScreenAfterSelectingOffering } from '../navigation';
import type { SaleScreenProps } from '../screens';
import { trackReadMore, trackUnableToContinueDueToAgeRestriction } from '../tracking';
import { isBelowLegalAge } from './buyer';

type Props = SaleScreenProps<'OfferingDetailScreen'>;

export function OfferingDetailScreen(props: Props) {
  const { offering, user, buyToOther } = props.route.params;
  const { Navigation, Errors } = useStrings();
  const { state: details, busy, refresh } = api.newOfferingDetails(offering.id).useGet<Offering>();
  // If the customer orders for somebody else, that person's age is asked for later.
  const isTooOld = buyToOther === false && isUserTooOld(offering, user.birthDate);
  useEffect(() => {
    if (!isTooOld) return;
    return () => trackUnableToContinueDueToAgeRestriction('OfferingDetailScreen', offering);
  }, [isTooOld, offering]);

  return (
    <ContentWrapper
      navigation={props.navigation}
      firstNavbarTitle={Navigation.back_button_label}
      secondNavbarTitle={offering.name}
      firstTitle={offering.name}
      testID="offeringDetailScrollView"
      render={() => {
        if (details) return <Details {...props} details={details} isTooOld={isTooOld} />;
        return busy ? <LoaderView /> : <SectionErrorWithInfoBox error={Errors.general_error} onRetry={refresh} />;
      }}
    />
  );
}

function Details({ navigation, route, details, isTooOld }: Props & { details: Offering; isTooOld: boolean }) {
  const { offering: listed, simBinding: isAgreementChosen, ...choice } = route.params;
  const strings = useStrings();
  const texts = strings.OrderSubscription.offeringDetails;
  const offering = { ...listed, ...details };
  const hasTiers = hasTieredSubscriptionServiceOffering(offering);
  // The agreement that was chosen may no longer be offered.
  const simBinding = isAgreementChosen === true && getSimBindingOffer(details) !== undefined;

  const explainRefusal = () => {
    if (isBelowLegalAge(choice.user)) return texts.underLegalAge;
    return isTooOld ? texts.ageRestricted(listed.eligibilityInfo?.upperAgeLimit ?? 0) : undefined;
  };
  const refusal = explainRefusal();
  const goOn = () => {
    const chosen = { ...choice, offering, simBinding };
    if (hasTiers) navigation.navigate('New.Subscription.Sale.SelectTierScreen', chosen);
    else gotoToNextScreenAfterSelectingOffering(navigation, { ...chosen, serviceOfferingItem: null });
  };
  return (
    <Section>
      <SectionContent style={{ paddingVertical: paddingAndMargin.lg }}>
        <OfferingDetails
          {...getHardcodedFeaturesAndLimitations(listed, {}, strings)}
          strings={strings}
          offering={details}
          buttonLabel={hasTiers ? texts.confirmButtonContinue : texts.confirmButtonNewSale}
          canOrder={!refusal}
          cannotOrderText={refusal}
          selectedSimBindingOption={simBinding ? SimBindingToggle.WithSimBinding : SimBindingToggle.WithoutSimBinding}
          onSimBindingToggle={(option) =>
            navigation.setParams({ simBinding: option === SimBindingToggle.WithSimBinding })
          }
          trackReadMore={() => trackReadMore('OfferingDetailScreen', ReadMoreValues.Simbinding)}
          onConfirmPress={goOn}
        />
      </SectionContent>
    </Section>
  );
}
