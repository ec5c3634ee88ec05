import type { NavigationProp } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { formatBytes } from '@/foundation/dataAmounts';
import type { SubscriptionListItem } from '@/foundation/records';
import { isUnlimitedSubscription } from '@/foundation/subscriptions';
import { FontWeight } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { Body } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { InfoBox } from '@/ui/boxes/InfoBox';
import { Section, SectionContent } from '@/ui/rows/sections';
import { SubscriptionScaffold } from '@/ui/screen/SubscriptionScaffold';
import { type WithSubscriptionSelectorProps, withSubscriptionSelector } from '@/ui/sheet/withSubscriptionSelector';
import { GiftingFetchContainer, GiftingFetchContainerWithHistory, getGiftableBytes } from '../GiftingFetchContainer';
import { GIFTING_MINIMUM_MB, getDonorName, notEnoughData } from '../giftingRules';
import type { GiftingScreens } from '../screens';
import { RecipientSelection } from './RecipientSelection';

type Navigation = NavigationProp<GiftingScreens>;

function GiftingFromSubscription({
  navigation,
  subscription: donor,
  ...selector
}: Partial<WithSubscriptionSelectorProps> & { navigation: Navigation }) {
  const texts = useStrings().Gifting;
  const [msisdn, setMsisdn] = useState('');
  const [stock, setStock] = useState({ donorId: 0, bytes: 0 });
  const title = isUnlimitedSubscription(donor?.subscriptionType) ? texts.data_sharing : texts.rollover_sharing;
  const Container = donor?.isSubscriptionUser ? GiftingFetchContainerWithHistory : GiftingFetchContainer;

  return (
    <SubscriptionScaffold
      testID="Gifting"
      navigation={navigation}
      title={title}
      subscriptionId={donor?.id}
      selector={selector}
      navBarRender={() =>
        donor && stock.donorId === donor.id && !notEnoughData(stock.bytes) ? (
          <GiftableData donor={donor} bytes={stock.bytes} />
        ) : null
      }
      render={(scrollTo) =>
        donor && (
          <Container
            subscriptionId={donor.id}
            onSuccess={(response) => setStock({ donorId: donor.id, bytes: getGiftableBytes(response) })}
          >
            {(response) =>
              notEnoughData(getGiftableBytes(response)) ? (
                <TooLittleData />
              ) : (
                <RecipientSelection
                  {...{ navigation, donor, response, msisdn }}
                  onChangeMsisdn={setMsisdn}
                  onInputFocus={() => scrollTo(130)}
                />
              )
            }
          </Container>
        )
      }
    />
  );
}

/** Gives data from a subscription to a phone number. */
export const GiftingScreen = withSubscriptionSelector(GiftingFromSubscription);

type StockProps = { donor: SubscriptionListItem; bytes: number };

function GiftableData({ donor, bytes }: StockProps) {
  const strings = useStrings();
  const name = getDonorName(donor, strings);
  return (
    <Body style={styles.giftable}>
      {strings.Gifting.giftable_data(name, formatBytes(bytes), styles.strong, !donor.isSubscriptionUser)}
    </Body>
  );
}

function TooLittleData() {
  const { Gifting } = useStrings();
  return (
    <Section>
      <SectionContent style={styles.tooLittle}>
        <InfoBox centered testID="insufficientDataError" text={Gifting.insufficientData(`${GIFTING_MINIMUM_MB} MB`)} />
      </SectionContent>
    </Section>
  );
}

const { sm, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  strong: { fontWeight: FontWeight.SemiBold },
  giftable: { marginTop: sm },
  tooLittle: { paddingVertical: lg },
});
