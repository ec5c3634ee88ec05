import { StyleSheet, View } from 'react-native';
import { SanityComponentFactory } from '@/cms/componentPage';
import type { ComponentPage } from '@/cms/documents';
import { useFetchComponentPage } from '@/cms/fetchHooks';
import { formatBytes } from '@/foundation/dataAmounts';
import { openRoute } from '@/foundation/navigation';
import { useStrings } from '@/localization';
import type { SubscriptionDataQuota, SubscriptionInfo } from '@/session/queries/generated/subscriptions';
import { useIsOtpLogin } from '@/session/store/hooks';
import { paddingAndMargin } from '@/ui/base/tokens';
import { LoaderView } from '@/ui/boxes/cards';
import { Button, ButtonType } from '@/ui/controls/Button';
import { SectionContent } from '@/ui/rows/sections';

type Props = { subscription: SubscriptionInfo; dataquota: SubscriptionDataQuota };

/** What the data of a child's plan can be used for, and the way to another plan. */
export function TavikJuniorInformationSection({ subscription, dataquota }: Props) {
  const { change_subscription } = useStrings().SubscriptionDetails.info;
  const isOtpLogin = useIsOtpLogin();
  const { id: subscriptionId, subscriptionTypeName: subscriptionName = '' } = subscription;
  const subscriptionData = formatBytes(dataquota.totalInitialData);
  const { page, isLoading } = useFetchComponentPage('tavikJuniorInformationSection', {
    subscriptionName,
    subscriptionData,
  });
  if (isLoading) return <LoaderView />;
  return (
    <SectionContent style={styles.section}>
      {page && <JuniorPage {...page} />}
      {!isOtpLogin && (
        <Button
          type={ButtonType.Secondary}
          label={change_subscription}
          onPress={() => openRoute('ChangeSubscription', { subscriptionId })}
        />
      )}
    </SectionContent>
  );
}

const imageSize = { width: 48, height: 32 };

const JuniorPage = ({ components }: ComponentPage) => (
  <>
    <SanityComponentFactory id="sectionOne" components={components} />
    <View style={styles.images}>
      <SanityComponentFactory id="tavikPlussIconActive" components={components} imageSize={imageSize} />
      <SanityComponentFactory id="tavikPlussIconInactive" components={components} imageSize={imageSize} />
    </View>
    <SanityComponentFactory id="sectionTwo" components={components} />
  </>
);

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  section: { paddingBottom: lg },
  images: { flexDirection: 'row', gap: md, marginBottom: md },
});
