import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { BankID, type BankIDResult } from '@/features/onboarding';
import { useStrings } from '@/localization';
import { Loader } from '@/ui/controls/Loader';
import { InfoModal } from '@/ui/sheet/InfoModal';

type BankIdViewWithErrorHandlerProps = {
  /** Draws what stands around the page of BankID. */
  children: (page: ReactNode) => ReactNode;
  onBankIDSucceeded: (result: BankIDResult) => unknown;
  /** The user has cancelled, or read why it failed. */
  onGoBack: () => unknown;
  onLoad?: () => void;
};

export function BankIdViewWithErrorHandler({
  children,
  onBankIDSucceeded,
  onGoBack,
  onLoad,
}: BankIdViewWithErrorHandlerProps) {
  const { BankId, Errors } = useStrings();
  const [message, setMessage] = useState('');
  return (
    <BankID
      loadErrorMessage={BankId.genericError}
      onLoad={onLoad}
      onUserCancelled={onGoBack}
      onBankIDSucceeded={onBankIDSucceeded}
      onBankIdPersonNotSameAsSelfServicePerson={setMessage}
      onUserWithSameSsnAlreadyExists={() => setMessage(BankId.genericError)}
      onGenericError={setMessage}
    >
      {({ renderBankIDWebView, error }) => (
        <>
          {children(renderBankIDWebView() ?? <Loader animating={!error} size="large" />)}
          <InfoModal
            isVisible={Boolean(error || message)}
            title={Errors.general_error}
            message={message || error}
            onDismiss={onGoBack}
          />
        </>
      )}
    </BankID>
  );
}

type OrderConfirmBankIdProps = {
  navigation: { goBack: () => unknown };
  onBankIdFinished: (result: BankIDResult) => unknown;
  onLoad?: () => void;
};

export const OrderConfirmBankId = ({ navigation, onBankIdFinished, onLoad }: OrderConfirmBankIdProps) => (
  <BankIdViewWithErrorHandler onGoBack={() => navigation.goBack()} onBankIDSucceeded={onBankIdFinished} onLoad={onLoad}>
    {(page) => <View style={{ flexGrow: 1 }}>{page}</View>}
  </BankIdViewWithErrorHandler>
);
