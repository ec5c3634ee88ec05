import { FeatureCategory, telemetry } from '@/foundation/telemetry';
import { InfoBoxType } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { paddingAndMargin } from '@/ui/base/tokens';
import { PlainInfoBox } from '@/ui/boxes/PlainInfoBox';
import { Loader } from '@/ui/controls/Loader';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import { BankID, type BankIDCallbacks } from './BankID';
import type { BankIDResult } from './message';

export type BankIDScreenParams = Omit<BankIDCallbacks, 'onUserCancelled'> & {
  loadErrorMessage?: string;
  /** Called when the identification has ended and its screen is gone, not when the user goes back. */
  onGoBack?: () => unknown;
};

type BankIDScreenProps = { navigation: { goBack: () => void }; route: { params?: BankIDScreenParams } };

export function BankIDScreen({ navigation, route: { params = {} } }: BankIDScreenProps) {
  const { login } = useStrings().BankId;

  const leave = () => {
    navigation.goBack();
    params.onGoBack?.();
  };
  const tellAndLeave = (tell: ((text: string) => unknown) | undefined) => (text: string) => {
    tell?.(text);
    leave();
  };
  const succeed = (result: BankIDResult) => {
    params.onBankIDSucceeded?.(result);
    telemetry.trackPerformed({
      featureCategory: FeatureCategory.Misc,
      feature: 'VerifiedWithBankIdForElevatedAccess',
    });
    leave();
  };
  return (
    <BankID
      loadErrorMessage={params.loadErrorMessage}
      onBankIDSucceeded={succeed}
      onUserCancelled={leave}
      onUserWithSameSsnAlreadyExists={tellAndLeave(params.onUserWithSameSsnAlreadyExists)}
      onBankIdPersonNotSameAsSelfServicePerson={tellAndLeave(params.onBankIdPersonNotSameAsSelfServicePerson)}
      onGenericError={tellAndLeave(params.onGenericError)}
    >
      {({ renderBankIDWebView, error }) => (
        <ContentWrapper
          navigation={navigation}
          firstNavbarTitle={login}
          render={() => (
            <>
              {error ? (
                <PlainInfoBox type={InfoBoxType.Red} text={error} style={{ margin: paddingAndMargin.md }} />
              ) : null}
              {renderBankIDWebView() ?? <Loader animating={!error} />}
            </>
          )}
        />
      )}
    </BankID>
  );
}
