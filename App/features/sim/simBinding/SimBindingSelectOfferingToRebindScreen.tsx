import { StyleSheet } from 'react-native';
import { type Offering, OfferingList } from '@/features/plans';
import { formatPhoneNumber } from '@/foundation/formatting';
import { useStrings } from '@/localization';
import { useGetSubscriptionsBySubscriptionIdZurezeradaQuery } from '@/session/queries/generated/subscriptions';
import { useEmojiFromUserSettings } from '@/session/store/hooks';
import { Heading } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { Section, SectionContent } from '@/ui/rows/sections';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import type { SimScreenProps } from '../screens';

/** The plans that the agreement can go on with. */
export function SimBindingSelectOfferingToRebindScreen({
  navigation,
  route,
}: SimScreenProps<'SimBindingSelectOfferingToRebindScreen'>) {
  const { subscription } = route.params;
  // The prices may have changed since the screen was opened.
  const { data } = useGetSubscriptionsBySubscriptionIdZurezeradaQuery(subscription.id);
  const simBinding = data ?? route.params.simBinding;
  const { title, oldToNewPortfolio } = useStrings().SimBinding;
  const emoji = useEmojiFromUserSettings(subscription.id);
  return (
    <ContentWrapper
      testID="SimBindingSelectOfferingToRebind"
      navigation={navigation}
      firstNavbarTitle={formatPhoneNumber(subscription.msisdn)}
      firstTitle={title}
      emoji={emoji}
      render={() => (
        <Section fullHeight>
          <SectionContent style={styles.content}>
            <Heading>{oldToNewPortfolio.chooseNewSubscription}</Heading>
            <OfferingList
              offerings={(simBinding.availableZurezeradaOfferings ?? []) as Offering[]}
              currentSubscription={subscription}
              offeringSelected={(offering) =>
                navigation.navigate('SimBindingRebindConfirmScreen', {
                  subscription,
                  planName: offering.name,
                  price: offering.price,
                  offeringId: offering.id,
                  newOffering: offering,
                })
              }
            />
          </SectionContent>
        </Section>
      )}
    />
  );
}

const styles = StyleSheet.create({ content: { paddingVertical: paddingAndMargin.lg } });
