import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { openRoute } from '@/foundation/navigation';
import type { SubscriptionListItem } from '@/foundation/records';
import { useStrings } from '@/localization';
import { useGetV2SubscriptionlistQuery } from '@/session/queries/generated/subscriptions';
import { PersistedDataStore } from '@/shell/registerWizardData';
import { paddingAndMargin } from '@/ui/base/tokens';
import { Loader } from '@/ui/controls/Loader';
import { Section, SectionContent } from '@/ui/rows/sections';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import type { RegisterScreenProps } from '../screens';
import { onWizardSubscriptionListing } from '../tracking';
import { EmptySubsScreen } from './EmptySubsScreen';
import { ListedSubscriptions } from './ListedSubscriptions';
import { ListingError } from './ListingError';
import { ReportedNumbers } from './ReportedNumbers';
import { useSubscriptionListing } from './useSubscriptionListing';

type UserChange = { response?: 'userDataUpdated' | 'userWasReset' };

/** If the registered user was removed, the number can be claimed anew. Otherwise only the data of its user is new. */
function rememberChangedUser(msisdn: string, { response }: UserChange): Promise<unknown> {
  if (response !== 'userWasReset') return PersistedDataStore.setUserThatWasUpdated(msisdn);
  return Promise.all([PersistedDataStore.setUserThatWasReset(msisdn), PersistedDataStore.removeClaimedSub(msisdn)]);
}

/** Shows what the operator knows of the user's subscriptions, and asks whether it is right. */
export function SubscriptionListing({ navigation }: RegisterScreenProps<'SubscriptionListing'>) {
  const { backText } = useStrings().AppIntroWizard.navigations;
  const { data: list, isError, isFetching, refetch } = useGetV2SubscriptionlistQuery();
  const { listing, refreshData } = useSubscriptionListing(list);
  useEffect(() => {
    if (list) onWizardSubscriptionListing({ numberOfSubs: list.length });
  }, []);

  const retry = () => {
    if (!list) refetch();
    refreshData();
  };
  const changeUser = ({ id: subscriptionId, msisdn }: SubscriptionListItem) => {
    const refresh = () => refreshData(subscriptionId);
    openRoute('Subscription.ChangeUser', {
      subscriptionId,
      onSuccess: (change: UserChange) => rememberChangedUser(msisdn, change).then(refresh, refresh),
    });
  };
  const somethingIsMissing = () => navigation.navigate('Onboarding.Register.SubscriptionChooseWhatsMissing');
  const page = { navigation, firstNavbarTitle: backText, testID: 'subscriptionListing' };

  if (listing?.hasRows) {
    return (
      <ListedSubscriptions
        {...listing}
        page={page}
        onRetry={retry}
        onChangeUser={changeUser}
        onSetNickname={(subscription) => navigation.navigate('Onboarding.Register.ChangeMbbUser', { subscription })}
        onClaim={(subscription) => navigation.navigate('Onboarding.Register.ClaimIsUser', { subscription })}
        onSomethingMissing={somethingIsMissing}
      />
    );
  }
  const drawBody = () => {
    if (listing && !list?.length) {
      return (
        <>
          <ReportedNumbers numbers={listing.ownerSubscriptionFakes} />
          <EmptySubsScreen onSomethingMissing={somethingIsMissing} />
        </>
      );
    }
    // A listing without rows: there are subscriptions, but not one of their users could be loaded.
    if (listing || (!list && isError && !isFetching)) return <ListingError onRetry={retry} />;
    return <Loader />;
  };
  return (
    <ContentWrapper
      {...page}
      render={() => (
        <Section fullHeight>
          <SectionContent style={styles.content}>{drawBody()}</SectionContent>
        </Section>
      )}
    />
  );
}

const { md } = paddingAndMargin;

const styles = StyleSheet.create({ content: { flexGrow: 1, gap: md, paddingVertical: md } });
