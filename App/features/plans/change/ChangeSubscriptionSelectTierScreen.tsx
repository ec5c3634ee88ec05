import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { formatPhoneNumber } from '../../../foundation/formatting';
import { openRoute } from '../../../foundation/navigation';
import { useStrings } from '../../../localization';
import { paddingAndMargin } from '../../../ui/base/tokens';
import { ContentWrapper } from '../../../ui/scaffold';
import { Section, SectionContent } from '../../../ui/sections';
import { getTieredSubscriptionServiceOffering } from '../offerings/offeringRules';
import { TierSelector } from '../offerings/TierSelector';
import type { ChangePlanScreens } from './screens';

type Props = NativeStackScreenProps<ChangePlanScreens, 'ChangeSubscriptionSelectTierScreen'>;

export function ChangeSubscriptionSelectTierScreen({ route, navigation }: Props) {
  const { subscription, ...choice } = route.params;
  const { id: subscriptionId, msisdn, isBusinessSubscription } = subscription;
  const { SubscriptionService, OrderSubscription } = useStrings();
  const service = getTieredSubscriptionServiceOffering(choice.changeToOffering);
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={formatPhoneNumber(msisdn)}
      firstTitle={SubscriptionService.selectTierTitle(service?.name ?? '')}
      render={() =>
        service && (
          <Section fullHeight>
            <SectionContent style={{ paddingVertical: paddingAndMargin.lg }}>
              <TierSelector
                offering={choice.changeToOffering}
                isBusinessSubscription={isBusinessSubscription}
                nextButtonText={OrderSubscription.offeringDetails.confirmButtonChange}
                gotoNext={(subscriptionServiceOfferingItem) =>
                  openRoute('ChangeSubscriptionConfirm', {
                    ...choice,
                    subscriptionId,
                    isBusinessSubscription,
                    subscriptionServiceOfferingItem,
                  })
                }
              />
            </SectionContent>
          </Section>
        )
      }
    />
  );
}
