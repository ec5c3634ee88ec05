import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { openUrl } from '@/foundation/openUrl';
import { useStrings } from '@/localization';
import { Body, Label } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { AnimatedTapView } from '@/ui/controls/AnimatedTapView';
import { Button, ButtonType } from '@/ui/controls/Button';
import { SectionBorder } from '@/ui/rows/sections';
import { InfoModal } from '@/ui/sheet/InfoModal';
import { ContactSupportCard } from '../contact/ContactSupportCard';
import { trackContactSupportByMail } from '../contact/tracking';
import type { Recipient } from './email';
import { InfoDialog } from './InfoDialog';

type EmailCardProps = { recipients: readonly Recipient[]; addresses: Record<Recipient, string> };

export function EmailCard({ recipients, addresses }: EmailCardProps) {
  const { CustomerService, CustomerEmailSelection: texts } = useStrings();
  const { title, subtitle, buttonLabel, accessibilityHint } = CustomerService.mail;
  const [isChoosing, setIsChoosing] = useState(false);
  const [chosen, setChosen] = useState<string>();
  const [hasFailed, setHasFailed] = useState(false);

  const writeTo = async (address: string) => {
    const isTaken = await openUrl(`mailto:${address}?subject=${texts.mailSubject}`, { counted: false });
    if (!isTaken) setHasFailed(true);
  };
  const contactByMail = () => {
    trackContactSupportByMail();
    const [first, ...others] = recipients;
    if (others.length) setIsChoosing(true);
    else if (first) writeTo(addresses[first]);
  };
  const close = (address?: string) => {
    setChosen(address);
    setIsChoosing(false);
  };
  // The mail app can't open while the dialog still covers this one.
  const writeToChosen = () => {
    if (chosen) writeTo(chosen);
    setChosen(undefined);
  };

  return (
    <ContactSupportCard title={title} subtitle={subtitle}>
      <Button
        type={ButtonType.Tertiary}
        fullWidth
        leftIcon="Letter"
        label={buttonLabel}
        accessibilityHint={accessibilityHint}
        onPress={contactByMail}
        testID="customerServiceMailPrivate"
      />
      <InfoDialog
        isVisible={isChoosing}
        icon="Letter"
        title={texts.dialog.title}
        closeText={texts.dialog.buttonClose}
        testID="sendEmailDialog"
        onClose={() => close()}
        onHide={writeToChosen}
      >
        <RecipientList recipients={recipients} addresses={addresses} onPick={close} />
      </InfoDialog>
      <InfoModal
        isVisible={hasFailed}
        title={texts.errorTitle}
        message={texts.errorMessage}
        onDismiss={() => setHasFailed(false)}
      />
    </ContactSupportCard>
  );
}

function RecipientList({ recipients, addresses, onPick }: EmailCardProps & { onPick: (address: string) => void }) {
  const texts = useStrings().CustomerEmailSelection;
  const names: Record<Recipient, string> = {
    private: texts.privateCustomerTitle,
    business: texts.corporateCustomerTitle,
    mbb: texts.mbbCustomerTitle,
  };
  return (
    <View>
      {recipients.map((recipient, index) => (
        <View key={recipient}>
          {index > 0 && <SectionBorder />}
          <EmailButton
            title={names[recipient]}
            subtitle={addresses[recipient]}
            onPress={() => onPick(addresses[recipient])}
          />
        </View>
      ))}
    </View>
  );
}

type EmailButtonProps = { title: string; subtitle: string; onPress: () => void };

const EmailButton = ({ title, subtitle, onPress }: EmailButtonProps) => (
  <AnimatedTapView accessibilityLabel={title} onPress={onPress} style={styles.recipient}>
    <Label>{title}</Label>
    <Body dimmed>{subtitle}</Body>
  </AnimatedTapView>
);

const styles = StyleSheet.create({ recipient: { paddingVertical: paddingAndMargin.md } });
