import { useState } from 'react';
import { ScrollView } from 'react-native';
import { BankIdViewWithErrorHandler } from '@/features/ordering';
import { useStrings } from '@/localization';
import { paddingAndMargin } from '@/ui/base/tokens';
import { LinkBox } from '@/ui/boxes/LinkBox';
import { Button, ButtonType } from '@/ui/controls/Button';
import { BottomSheet } from '@/ui/sheet/BottomSheet';
import { ActionConfirmContent } from './ActionConfirmContent';

type KycBottomSheetProps = {
  visible: boolean;
  isChange: boolean;
  onClose: () => void;
  onIdentified: () => void;
  /** The user has cancelled within BankID, or read why it failed. */
  onGiveUp: () => void;
};

/** Explains why BankID is needed, and then leads through it. */
export function KycBottomSheet({ visible, isChange, onClose, ...outcomes }: KycBottomSheetProps) {
  const texts = useStrings().Kyc.authenticate;
  const [hasStarted, setHasStarted] = useState(false);
  return (
    <BottomSheet visible={visible} showCloseButton={!hasStarted} onRequestClose={onClose}>
      {hasStarted ? (
        <Identification {...outcomes} onClose={onClose} />
      ) : (
        <ActionConfirmContent
          illustration={isChange ? 'MissingUser' : 'Consent'}
          title={isChange ? texts.changeTitle : texts.confirmTitle}
          body={texts.body(isChange)}
        >
          <LinkBox title={texts.bankIdButton} onPress={() => setHasStarted(true)} />
        </ActionConfirmContent>
      )}
    </BottomSheet>
  );
}

type IdentificationProps = Pick<KycBottomSheetProps, 'onClose' | 'onIdentified' | 'onGiveUp'>;

function Identification({ onClose, onIdentified, onGiveUp }: IdentificationProps) {
  const { cancel } = useStrings().Commons;
  const [isPageLoaded, setIsPageLoaded] = useState(false);
  return (
    <BankIdViewWithErrorHandler
      onBankIDSucceeded={onIdentified}
      onGoBack={onGiveUp}
      onLoad={() => setIsPageLoaded(true)}
    >
      {(page) => (
        <ScrollView>
          {page}
          {isPageLoaded && (
            <Button
              type={ButtonType.Outline}
              fullWidth
              label={cancel}
              onPress={onClose}
              style={{ margin: paddingAndMargin.lg }}
            />
          )}
        </ScrollView>
      )}
    </BankIdViewWithErrorHandler>
  );
}
