/*
 * Stacks link boxes to show how title, description, icon, illustration, emoji, destination and the
 * disabled state combine, from a bare title upwards.
 */
import { View } from 'react-native';
import { LinkBox } from '../../App/ui/boxes/LinkBox';

/**
 * Spread into several boxes, so these differ by their other props and not by number or
 * subscription type.
 */
const subscription = { phoneNumber: '412 34 567', subscriptionType: 'Fri data' };

export const LinkBoxesSection = () => (
  <View style={{ gap: 12 }}>
    <LinkBox title="Bare en tittel" />
    <LinkBox title="I denne telefonen" description="Du trenger en telefon med eSIM" icon="GeneralSmartPhone" />
    <LinkBox title="BankID" description="Åpnes utenfor appen" illustration="SecureEsim" destination="external" />
    <LinkBox title="Kari" emoji="🦥" {...subscription} description="Hovednummer" />
    <LinkBox title="Ola" {...subscription} destination="new" />
    <LinkBox title="Sperret" description="Du har allerede et slikt SIM-kort" icon="GeneralSimCard" disabled />
    <LinkBox title="Sperret abonnement" {...subscription} disabled />
  </View>
);
