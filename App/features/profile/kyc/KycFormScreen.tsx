import { useStrings } from '@/localization';
import { useIsSmallScreen } from '@/ui/base/screen';
import { paddingAndMargin } from '@/ui/base/tokens';
import { DoubleLoaderView } from '@/ui/boxes/cards';
import { InfoBoxWithRetryButton } from '@/ui/boxes/InfoBox';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import { KycForm } from './KycForm';
import type { KycScreenProps } from './screens';
import { useBankIdPerson } from './useBankIdPerson';

/** Lets the customer correct what the operator knows about them. */
export function KycFormScreen({ navigation, route }: KycScreenProps<'KycFormScreen'>) {
  const { Kyc, Errors, Navigation } = useStrings();
  const { data: person, isLoading, refetch } = useBankIdPerson();
  // The usual size would break the longest word.
  const titleSize = useIsSmallScreen() ? 26 : 30;
  const drawBody = () => {
    if (isLoading) return <DoubleLoaderView />;
    if (person) {
      const goOn = () => navigation.replace('KycResultScreen', { hasUpdated: true });
      return <KycForm customer={route.params.customer} person={person} onSaved={goOn} />;
    }
    const texts = { text: Errors.general_error, retryButton: Kyc.retry };
    return <InfoBoxWithRetryButton strings={texts} onRetry={refetch} style={{ margin: paddingAndMargin.lg }} />;
  };
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={Navigation.back_button_label}
      secondNavbarTitle={Kyc.change.title}
      firstTitle={Kyc.change.title}
      firstTitleStyle={{ fontSize: titleSize, lineHeight: 40 }}
      testID="kycFormScrollView"
      render={drawBody}
    />
  );
}
