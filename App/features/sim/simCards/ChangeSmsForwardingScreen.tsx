import { StyleSheet, View } from 'react-native';
import { ChangeOrderProhibited } from '@/features/ordering';
import { useStrings } from '@/localization';
import { useFreshData } from '@/session/requests/useFreshData';
import { Heading } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { SectionEndpointErrorWithInfoBox, SectionErrorWithInfoBox } from '@/ui/boxes/InfoBox';
import { Button, ButtonType } from '@/ui/controls/Button';
import { Loader } from '@/ui/controls/Loader';
import { RowLayout } from '@/ui/rows/RowLayout';
import { ServiceStatusIndicator } from '@/ui/rows/ServiceStatusIndicator';
import { Section, SectionContent } from '@/ui/rows/sections';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import type { SimScreenProps } from '../screens';
import { getProhibitSmsForwardingOrNull } from './notAllowed';
import { loadSecondarySimServices } from './simCard';
import { useSmsForwarding } from './useSmsForwarding';

type Props = SimScreenProps<'ChangeSmsForwardingScreen'>;

/** Whether SMS to the subscription's number also reach its twin SIM. */
export function ChangeSmsForwardingScreen(props: Props) {
  const { navbarTitle } = useStrings().ReplacementSIM;
  return (
    <ContentWrapper
      navigation={props.navigation}
      firstNavbarTitle={navbarTitle}
      titleInContent
      render={() => <SmsForwarding {...props} />}
    />
  );
}

function SmsForwarding({ navigation, route }: Props) {
  const { subscription, serviceId } = route.params;
  const strings = useStrings();
  const { ChangeSmsForwarding: texts, Errors } = strings;
  const { data: services, error, isLoading, refetch } = useFreshData(subscription, loadSecondarySimServices);
  const service = services?.find((one) => one.serviceId === serviceId);
  const { value: forwardSms = false } = useSmsForwarding(subscription.id, serviceId, service?.forwardSms);
  if (isLoading) return <Loader size="large" />;

  if (!services) return <SectionEndpointErrorWithInfoBox error={error} onRetry={refetch} />;
  if (!service) return <SectionErrorWithInfoBox error={Errors.general_error} onRetry={refetch} />;
  const reason = getProhibitSmsForwardingOrNull({ subscription, secondarySimService: service, strings });
  if (reason) {
    return <ChangeOrderProhibited {...reason} subscription={subscription} overrideStrings={texts} withBackButton />;
  }

  const { id: subscriptionId, msisdn, username } = subscription;
  return (
    <Section>
      <SectionContent style={styles.content}>
        <RowLayout trailing={<ServiceStatusIndicator isOn={forwardSms} style={styles.status} />}>
          <Heading>{texts.headerTitle}</Heading>
        </RowLayout>
        {texts.info(msisdn, username, forwardSms)}
        <View style={styles.buttons}>
          <Button
            type={ButtonType.Secondary}
            label={texts.confirmText(forwardSms)}
            onPress={() =>
              navigation.navigate('ChangeSmsForwardingConfirm', { subscriptionId, serviceId, forwardSms: !forwardSms })
            }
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
  status: { marginLeft: md },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: md },
});
