import { useStrings } from '../../../../localization';
import { paddingAndMargin } from '../../../../ui/base/tokens';
import { ContentWrapper } from '../../../../ui/scaffold';
import { Section, SectionContent } from '../../../../ui/sections';
import { getTieredSubscriptionServiceOffering, TierSelector } from '../../../plans';
import { gotoToNextScreenAfterSelectingOffering } from '../navigation';
import type { SaleScreenProps } from '../screens';

export function SelectTierScreen({ navigation, route }: SaleScreenProps<'SelectTierScreen'>) {
  const { offering } = route.params;
  const { Navigation, SubscriptionService, OrderSubscription } = useStrings();
  const service = getTieredSubscriptionServiceOffering(offering);
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={Navigation.back_button_label}
      firstTitle={SubscriptionService.selectTierTitle(service?.name ?? '')}
      render={() =>
        service && (
          <Section fullHeight>
            <SectionContent style={{ paddingVertical: paddingAndMargin.lg }}>
              <TierSelector
                offering={offering}
                nextButtonText={OrderSubscription.offeringDetails.confirmButtonNewSale}
                gotoNext={(serviceOfferingItem) =>
                  gotoToNextScreenAfterSelectingOffering(navigation, { ...route.params, serviceOfferingItem })
                }
              />
            </SectionContent>
          </Section>
        )
      }
    />
  );
}
