import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { openRoute } from '../../../../foundation/navigation';
import type { SubscriptionListItem } from '../../../../foundation/records';
import { useStrings } from '../../../../localization';
import { useGetV2SubscriptionlistQuery } from '../../../../session/api/generated/subscriptions';
import { PersistedDataStore } from '../../../../shell/registerWizardData';
import { paddingAndMargin } from '../../../../ui/base/tokens';
import { InfoBox, InfoBoxWithRetryButton } from '../../../../ui/infoBox';
import { Loader } from '../../../../ui/Loader';
import { Button, ButtonType } from '../../../../ui/press';
import { ContentWrapper } from '../../../../ui/scaffold';
import { Section, SectionContent } from '../../../../ui/sections';
import { finishedNavigation } from '../finishedNavigation';
import type { RegisterScreenProps } from '../screens';
import { onWizardSubscriptionListing } from '../tracking';
import { EmptySubsScreen } from './EmptySubsScreen';
import { ListedSubscriptions } from './ListedSubscriptions';
import { useSubscriptionListing } from './useSubscriptionListing';

type UserChange = { response?: 'userDataUpdated' | 'userWasReset' };

/** Numbers whose user has been taken off can be claimed anew; for the others there is new data of their user. */
function rememberChangedUser(msisdn: string, { response }: UserChange): Promise<unknown> {
  if (response !== 'userWasReset') return PersistedDataStore.setUserThatWasUpdated(msisdn);
  return Promise.all([PersistedDataStore.setUserThatWasReset(msisdn), PersistedDataStore.removeClaimedSub(msisdn)]);
}

/** Shows what the operator knows of the user's subscriptions, and asks whether it is right. */
export function SubscriptionListing({ navigation }: RegisterScreenProps<'SubscriptionListing'>) {
  const { navigations, screens } = useStrings().AppIntroWizard;
  const texts = screens.subscriptionListing;
  const list = useGetV2SubscriptionlistQuery();
  const listing = useSubscriptionListing(list.data);
  useEffect(() => {
    if (list.data) onWizardSubscriptionListing({ numberOfSubs: list.data.length });
  }, []);

  const reload = () => {
    // The names of the users stand in the list itself.
    list.refetch();
    listing.refreshData();
  };
  const changeUser = ({ id: subscriptionId, msisdn }: SubscriptionListItem) =>
    openRoute('Subscription.ChangeUser', {
      subscriptionId,
      onSuccess: (change: UserChange) => rememberChangedUser(msisdn, change).then(reload, reload),
    });
  const somethingIsMissing = () => navigation.navigate('Onboarding.Register.SubscriptionChooseWhatsMissing');

  const hasFailed = listing.hasInitialized ? listing.hasFailed : list.isError && !list.isFetching;
  const isEmpty = list.data?.length === 0;
  const hasBanner = listing.hasInitialized && !hasFailed && !isEmpty;
  const drawBody = () => {
    if (hasFailed) return <ListingError onRetry={reload} />;
    if (!listing.hasInitialized) return <Loader animating />;
    return (
      <>
        <ReportedNumbers numbers={listing.ownerSubscriptionFakes} />
        {isEmpty ? (
          <EmptySubsScreen onSomethingMissing={somethingIsMissing} />
        ) : (
          <ListedSubscriptions
            {...listing}
            onChangeUser={changeUser}
            onSetNickname={(subscription) =>
              navigation.navigate('Onboarding.Register.ChangeMbbUser', { subscription, onSuccess: reload })
            }
            onClaim={(subscription) => navigation.navigate('Onboarding.Register.ClaimIsUser', { subscription })}
            onSomethingMissing={somethingIsMissing}
          />
        )}
      </>
    );
  };
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={navigations.backText}
      firstTitle={hasBanner ? texts.firstTitle : undefined}
      secondTitle={hasBanner ? texts.navTitle : undefined}
      testID="subscriptionListing"
      render={() => (
        <Section fullHeight>
          <SectionContent style={styles.content}>{drawBody()}</SectionContent>
        </Section>
      )}
    />
  );
}

/** What customer service has been told about already. */
function ReportedNumbers({ numbers }: { numbers: readonly string[] }) {
  const { subFakeMessage, csInformed } = useStrings().AppIntroWizard.screens.subscriptionListing;
  const last = numbers.at(-1);
  if (!last) return null;
  const rest = numbers.slice(0, -1).join(', ');
  return <InfoBox text={rest ? csInformed({ rest, last }) : subFakeMessage(last)} />;
}

/** Whoever can't see the list still has a way on. */
function ListingError({ onRetry }: { onRetry: () => void }) {
  const texts = useStrings().AppIntroWizard.screens.emptySubscriptions;
  return (
    <>
      <InfoBoxWithRetryButton
        strings={{ title: texts.fetchErrorTitle, text: texts.fetchErrorBody, retryButton: texts.retry }}
        onRetry={onRetry}
      />
      <Button type={ButtonType.Outline} fullWidth label={texts.goToApp} onPress={finishedNavigation} />
    </>
  );
}

const { md } = paddingAndMargin;

const styles = StyleSheet.create({ content: { flexGrow: 1, gap: md, paddingVertical: md } });
