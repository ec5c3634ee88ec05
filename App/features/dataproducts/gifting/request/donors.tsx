import { StyleSheet } from 'react-native';
import { useStrings } from '@/localization';
import { api } from '@/session/requests/endpoints';
import { useAppSelector } from '@/session/store/store';
import { Title } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { Loader } from '@/ui/controls/Loader';
import { Section, SectionContent } from '@/ui/rows/sections';
import { ContactRow } from '../ContactRow';
import { getPreviousGifters } from './previousGifters';

type DonorRowsProps = {
  subscriptionId: number;
  /** The number that is being checked: its row shows a loader. */
  loadingMsisdn?: string;
  onPress: (msisdn: string) => unknown;
};

/** Shows nothing unless the owner may give data to this subscription. */
export function OwnerDonorRow({ subscriptionId, loadingMsisdn, onPress }: DonorRowsProps) {
  const { askOwner } = useStrings().GiftingRequest;
  const { state: owner } = api.subscriptionOwnerCanGift(subscriptionId).useGet();
  if (!owner?.canDonate || !owner.contactPhone) return null;
  const { contactPhone, name } = owner;
  return (
    <Section>
      <SectionContent>
        <Title style={styles.title}>{askOwner}</Title>
        <ContactRow
          msisdn={contactPhone}
          name={name}
          isLoading={loadingMsisdn === contactPhone}
          onPress={() => onPress(contactPhone)}
        />
      </SectionContent>
    </Section>
  );
}

/** Those who have given data to this subscription before. */
export function SuggestedContacts({ subscriptionId, loadingMsisdn, onPress }: DonorRowsProps) {
  const { previousGifters, previousGiftersButton } = useStrings().GiftingRequest;
  const contacts = useAppSelector(({ userSettings }) => userSettings.giftingContacts);
  const { state: gifts = [], busy } = api.receivedGiftsHistory(subscriptionId).useGet();
  if (busy) return <Loader />;
  const gifters = getPreviousGifters(gifts);
  if (!gifters.length) return null;
  return (
    <Section>
      <SectionContent>
        <Title style={styles.title}>{previousGifters}</Title>
        {gifters.map(({ donorMsisdn, date, amount }) => (
          <ContactRow
            key={donorMsisdn}
            msisdn={donorMsisdn}
            name={contacts.find(({ msisdn }) => msisdn === donorMsisdn)?.name}
            gift={{ date, amount }}
            buttonLabel={previousGiftersButton}
            isLoading={loadingMsisdn === donorMsisdn}
            onPress={() => onPress(donorMsisdn)}
          />
        ))}
      </SectionContent>
    </Section>
  );
}

const styles = StyleSheet.create({ title: { marginTop: paddingAndMargin.lg } });
