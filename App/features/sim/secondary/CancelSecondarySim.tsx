import { StyleSheet, View } from 'react-native';
import { ChangeOrderProhibited } from '@/features/ordering';
import { useStrings } from '@/localization';
import { api } from '@/session/requests/endpoints';
import { useFreshData } from '@/session/requests/useFreshData';
import { Body, Heading } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { LoaderView } from '@/ui/boxes/cards';
import { SectionEndpointErrorWithInfoBox } from '@/ui/boxes/InfoBox';
import { Button, ButtonType } from '@/ui/controls/Button';
import { Section, SectionContent } from '@/ui/rows/sections';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import type { SimScreenProps, SimScreens } from '../screens';
import { getCancelProhibitReasonOrNull } from '../simCards/notAllowed';
import { loadSecondarySimServices } from '../simCards/simCard';
import { useSimStatus } from '../simCards/useSimStatus';

type Props = SimScreenProps<'CancelSecondarySimScreen'>;
type Subscription = SimScreens['CancelSecondarySimScreen']['subscription'];

export function CancelSecondarySim(props: Props) {
  const { navbarTitle } = useStrings().ReplacementSIM;
  return (
    <ContentWrapper
      navigation={props.navigation}
      firstNavbarTitle={navbarTitle}
      titleInContent
      render={() => <Cancellation {...props} />}
    />
  );
}

async function isAdministrator({ isBusinessSubscription, customerNumber }: Subscription): Promise<boolean> {
  if (!isBusinessSubscription || !customerNumber) return false;
  return Boolean((await api.hasBusinessAccess(customerNumber).GET())?.hasAccess);
}

const load = (subscription: Subscription) =>
  Promise.all([loadSecondarySimServices(subscription), isAdministrator(subscription)]);

function Cancellation({ navigation, route }: Props) {
  const { subscription, serviceId, icc, typeName } = route.params;
  const strings = useStrings();
  const texts = strings.CancelSecondarySim;
  const { data, error, isLoading, refetch } = useFreshData(subscription, load);
  const service = data?.[0].find((one) => one.serviceId === serviceId);
  const { value: status } = useSimStatus(icc, service?.status);
  if (isLoading) return <LoaderView />;
  if (!data) return <SectionEndpointErrorWithInfoBox error={error} onRetry={refetch} />;

  const [, isAdminForCustomer] = data;
  const secondarySimService = service && { ...service, status: status ?? service.status };
  const facts = { subscription, secondarySimService, typeName, isAdminForCustomer, strings };
  const reason = getCancelProhibitReasonOrNull(facts);
  if (reason) {
    return <ChangeOrderProhibited {...reason} subscription={subscription} overrideStrings={texts} withBackButton />;
  }

  const { id: subscriptionId, msisdn, username } = subscription;
  return (
    <Section>
      <SectionContent style={styles.content}>
        <Heading>{texts.cancel(typeName)}</Heading>
        <Body>{texts.cancelText(msisdn, username)}</Body>
        <View style={styles.buttons}>
          <Button
            type={ButtonType.Secondary}
            label={texts.confirmButton}
            onPress={() => navigation.navigate('CancelSecondarySimConfirmScreen', { subscriptionId, serviceId, icc })}
          />
          <Button type={ButtonType.Outline} label={texts.goBackButton} onPress={() => navigation.goBack()} />
        </View>
      </SectionContent>
    </Section>
  );
}

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  content: { gap: lg, paddingVertical: lg },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: md },
});
