import { SelectTierPage } from '@/features/plans';
import { useStrings } from '@/localization';
import { gotoToNextScreenAfterSelectingOffering } from '../navigation';
import type { SaleScreenProps } from '../screens';

export function SelectTierScreen({ navigation, route }: SaleScreenProps<'SelectTierScreen'>) {
  const { Navigation, OrderSubscription } = useStrings();
  return (
    <SelectTierPage
      navigation={navigation}
      firstNavbarTitle={Navigation.back_button_label}
      offering={route.params.offering}
      nextButtonText={OrderSubscription.offeringDetails.confirmButtonNewSale}
      chosenTier={route.params.serviceOfferingItem}
      gotoNext={(serviceOfferingItem) => {
        navigation.setParams({ serviceOfferingItem });
        gotoToNextScreenAfterSelectingOffering(navigation, { ...route.params, serviceOfferingItem });
      }}
    />
  );
}
