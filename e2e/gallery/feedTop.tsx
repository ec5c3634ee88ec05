/*
 * Draws the top of the feed in fixed states: the subscription picker, the header with its network
 * pills, and the network information modal. The picker and header screens first push made-up
 * customer data into the app's own store, then render under a Provider for that store, so the real
 * components find their data in the query cache. That filling runs as a state initialiser, ahead
 * of the first render of the components below it. The modal screen is drawn on a plain backdrop
 * and does no filling.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';
import { FeedHeader, type FeedHeaderProps } from '../../App/features/feed/header/FeedHeader';
import { TavikNetOff, TavikNetOn } from '../../App/features/feed/header/networkPills';
import { TavikNetworkInformationModal } from '../../App/features/feed/header/TavikNetworkInformationModal';
import { SubscriptionPicker, type SubscriptionPickerProps } from '../../App/features/feed/picker/SubscriptionPicker';
import { OWNER_WITHOUT_SUB_ID } from '../../App/features/feed/selection';
import { getMappedLanguage } from '../../App/localization';
import { enhancedApi as appStateApi } from '../../App/session/queries/generated/appState';
import { enhancedApi as familyApi } from '../../App/session/queries/generated/family';
import { enhancedApi as networkApi } from '../../App/session/queries/generated/network';
import { enhancedApi as settingsApi } from '../../App/session/queries/generated/settings';
import { enhancedApi as userApi } from '../../App/session/queries/generated/user';
import { USER_NOTIFICATION } from '../../App/session/requests/actionTypes';
import { store } from '../../App/session/store/store';
import { useColors, useDarkMode } from '../../App/ui/base/appearance';
import { Label } from '../../App/ui/base/text';
import { palette } from '../../App/ui/base/tokens';
import { ownerCustomer } from '../../operator/customers/people';
import { privateCustomer } from '../../operator/customers/private';
import type { Subscription } from '../../operator/customers/records';
import { calendarOf } from '../../operator/dates';
import { inLanguage, languageOf } from '../../operator/language';

/**
 * Joins the two shapes of a subscription: the id comes from the nested record, the order, nickname
 * and emoji from the wrapper around it.
 */
const settingsOf = ({ record, order, nickname, emoji }: Subscription) => ({
  subscriptionId: record.id,
  order,
  nickname,
  emoji,
});

/**
 * Fills the query cache for both customers and hands back the records to draw. The store is a
 * module-wide singleton, so what is written here outlives the screen that wrote it.
 */
function prepare() {
  // One calendar serves both customers, so their dates are reckoned from the same moment.
  const calendar = calendarOf(new Date());
  const household = privateCustomer(calendar);
  const owner = ownerCustomer(calendar);
  const subscriptions = [...household.subscriptions, ...owner.subscriptions];
  const { dispatch } = store;
  // upsertQueryData writes a cache entry as if the endpoint had answered. The settings list covers
  // both customers, as the picker screen draws subscriptions from each.
  dispatch(
    settingsApi.util.upsertQueryData('getSettings', undefined, {
      locale: 'nb-NO',
      subscriptions: subscriptions.map(settingsOf),
    }),
  );
  // RTK Query keys an entry by endpoint and argument. This one is stored under false, so a
  // component that asks for the family with another argument does not find it.
  dispatch(familyApi.util.upsertQueryData('getFamily', false, household.family));
  dispatch(userApi.util.upsertQueryData('getUser', undefined, owner.user));
  dispatch(appStateApi.util.upsertQueryData('getAppstate', undefined, { showNetworkIndicator: true }));
  // Only subscription 1001 gets a network status, and the app state above turns the indicator on.
  dispatch(
    networkApi.util.upsertQueryData('getNetworkStatus', undefined, [{ subscriptionId: 1001, networkStatus: 'onNet' }]),
  );
  return {
    household: household.subscriptions.map(toRecord),
    owner: owner.subscriptions.map(toRecord),
    userNotices: household.userNotices,
  };
}
/**
 * A const declared after the function that uses it. This works because prepare first runs when a
 * screen renders, after the whole module has been evaluated; calling prepare while the module
 * loads would throw.
 */
const toRecord = ({ record }: Subscription) => record;

/**
 * Supplies the store, the scrolling and the background that follows dark mode. The gallery testID
 * sits on the scroll view, so it covers everything a screen passes as children.
 */
function Page({ children }: { children?: ReactNode }) {
  const backgroundColor = useDarkMode() ? palette.mainDarkBackground : palette.mainBackground;
  return (
    <Provider store={store}>
      <ScrollView testID="gallery" style={{ backgroundColor }} contentContainerStyle={styles.page}>
        {children}
      </ScrollView>
    </Provider>
  );
}

/**
 * Every picker prop is optional here because Picker supplies the ones it controls and an empty
 * subscription list; a case states just what sets it apart.
 */
type PickerCase = Partial<SubscriptionPickerProps> & { title: string; selected?: number };

/**
 * Holds the selection in its own state, so each picker on the page can be tapped without moving
 * the others. The prop selected is only the starting value. The empty list comes before the spread
 * and can be replaced by a case, while the selection and its handlers come after it and cannot.
 */
function Picker({ title, selected = 0, ...props }: PickerCase) {
  const [id, setId] = useState<number | null>(selected);
  return (
    <View>
      <Label style={styles.label}>{title}</Label>
      <SubscriptionPicker
        subscriptions={[]}
        {...props}
        nextSubscriptionId={id}
        onSubscription={setId}
        onOwnerOverview={() => setId(OWNER_WITHOUT_SUB_ID)}
      />
    </View>
  );
}

/**
 * Builds a pending order where the id is the sole difference. A picker that starts with selected 1
 * therefore points at order(1) and not at order(2).
 */
const order = (id: number) => ({
  id,
  productName: 'Tavik 10 GB',
  isEsim: false,
  isPortin: false,
  timestampInMs: 0,
  subscriptionAndPendingOrderLengthWhenOrdered: 1,
});

export function PickerScreen() {
  // Passing prepare uncalled makes React run it for the first render only, so later renders reuse
  // the same records and do not write to the cache again.
  const [{ household, owner }] = useState(prepare);
  const [first, second] = household;
  // The cases below need two household subscriptions. The check also narrows both from possibly
  // undefined, and it stands after the hook so that the hook order stays fixed.
  if (!first || !second) return null;
  // Three copies of the first record that differ in id and name: a very long name, an empty one
  // and a single letter. The ids become 1, 2 and 3, so selected 1 picks the long name.
  const longNames = ['Maximilian Andreas Christoffersen-Wedel', '', 'Å'].map((username, index) => ({
    ...first,
    id: index + 1,
    username,
  }));
  return (
    <Page>
      <Picker title="Ett" subscriptions={[first]} selected={first.id} />
      <Picker title="To" subscriptions={[first, second]} selected={second.id} />
      <Picker title="Seks, den siste valgt" subscriptions={household} selected={1006} />
      <Picker
        title="Eierens oversikt"
        subscriptions={owner}
        renderOwnerOverviewButton
        selected={OWNER_WITHOUT_SUB_ID}
      />
      <Picker title="Bestilt" subscriptions={[first]} subscriptionOrders={[order(1), order(2)]} selected={1} />
      <Picker title="Lange og korte navn" subscriptions={longNames} selected={1} />
    </Page>
  );
}

function Header({ label, ...props }: { label: string } & FeedHeaderProps) {
  return (
    <View>
      <Label style={styles.label}>{label}</Label>
      <FeedHeader {...props} />
    </View>
  );
}

/**
 * Fills the cache, then adds the notices in the language of the page. The action has the type of a
 * successful request, so the store takes the notices in as it would an answer from the operator.
 */
function prepareHeader() {
  const { userNotices } = prepare();
  const language = languageOf(getMappedLanguage());
  store.dispatch({
    type: USER_NOTIFICATION.successType,
    payload: { notifications: inLanguage(userNotices, language) },
  });
}

export function HeaderScreen() {
  // The state is unused; the initialiser is there to run once before the headers below first
  // render. All three headers read the same store, so they differ by their props alone.
  useState(prepareHeader);
  return (
    <Page>
      <Header label="Første lasting" isParentLoading />
      <Header label="Bedriftsportalen" title="Bakken Bygg AS" hideNotifications />
      <Header label="Med varsler" subTitle="12 days left in this billing cycle" />
      <View style={styles.pills}>
        <TavikNetOn />
        <TavikNetOff />
      </View>
    </Page>
  );
}

/**
 * Fills the view with the backdrop colour, so the modal is seen against what would lie behind it.
 * Going back does nothing, which keeps the modal in place when it is closed.
 */
export function NetworkInformationScreen() {
  const { backdrop } = useColors();
  return (
    <View style={[styles.behind, { backgroundColor: backdrop }]}>
      <TavikNetworkInformationModal navigation={{ goBack: () => {} }} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { paddingVertical: 16, gap: 16 },
  label: { paddingHorizontal: 16 },
  pills: { flexDirection: 'row', gap: 16, padding: 16 },
  behind: { flex: 1 },
});
