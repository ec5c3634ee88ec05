import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import { formatBytes } from '@/foundation/dataAmounts';
import { formatDate, toDate } from '@/foundation/dates';
import { DateFormatType, VarededuMood } from '@/foundation/vocabulary';
import { getMappedLanguage, useStrings } from '@/localization';
import type { UsageDetailItem, UsageDetailList } from '@/session/queries/generated/subscriptions';
import { api } from '@/session/requests/endpoints';
import { Body, Label } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { SectionEndpointErrorWithInfoBox, SectionInfoBox } from '@/ui/boxes/InfoBox';
import { Loader } from '@/ui/controls/Loader';
import { sectionRows } from '@/ui/rows/sections';
import { SubscriptionScaffold } from '@/ui/screen/SubscriptionScaffold';
import type { UsageScreens } from './screens';

type Props = NativeStackScreenProps<UsageScreens, 'DetailedUsageScreen'>;

/** Every use of data in the current month. */
export const DetailedUsageScreen = (props: Props) => (
  <DetailedUsage key={props.route.params.subscriptionId} {...props} />
);

function DetailedUsage({ route, navigation }: Props) {
  const { subscriptionId } = route.params;
  const { detailedButton: title } = useStrings().SubscriptionUsage;
  const endpoint = api.usageDetails(subscriptionId, undefined, true, getMappedLanguage());
  const { state: usage, isLoading, error, refresh } = endpoint.useGet();
  // An answer with nothing in it doesn't say that no data was used.
  const items = usage && getSortedItems(usage);
  return (
    <SubscriptionScaffold
      navigation={navigation}
      title={title}
      subscriptionId={subscriptionId}
      testID="detailedUsageScrollView"
      render={() => (
        <>
          {isLoading && <Loader />}
          {!isLoading && !items && <SectionEndpointErrorWithInfoBox error={error} onRetry={refresh} />}
          {items?.length === 0 && <NoUsage />}
        </>
      )}
      rows={items?.length ? usageRows(items) : []}
    />
  );
}

/** In Norway and abroad, the latest first. */
export const getSortedItems = ({ domestic, international }: UsageDetailList): UsageDetailItem[] =>
  [...(domestic?.data ?? []), ...(international?.data ?? [])].sort(
    (a, b) => toDate(b.callTime).getTime() - toDate(a.callTime).getTime(),
  );

const NoUsage = () => (
  <SectionInfoBox varededuMood={VarededuMood.Smiling} text={useStrings().SubscriptionUsage.noDataUsageThisMonth} />
);

/** Each use is a row of its own: a busy month has thousands, and only those in sight are drawn. */
const usageRows = (items: readonly UsageDetailItem[]) =>
  sectionRows('usage', [
    <Header key="header" />,
    ...items.map((item, index) => <UsageRowData key={index} {...item} />),
  ]);

function Header() {
  const { timestamp, amount, description } = useStrings().SubscriptionUsage.dataquota.breakdownRow;
  return (
    <View style={[styles.row, styles.header]}>
      {[timestamp, amount, description].map((title, column) => (
        <Body key={title} dimmed style={columns[column]}>
          {title}
        </Body>
      ))}
    </View>
  );
}

const UsageRowData = ({ callTime, amount, tariffDescription }: UsageDetailItem) => (
  <View accessible style={styles.row}>
    {[formatDate(callTime, DateFormatType.Day), formatBytes(amount), tariffDescription].map((text, column) => (
      <Label key={column} style={[styles.cell, columns[column]]}>
        {text}
      </Label>
    ))}
  </View>
);

const { sm, md } = paddingAndMargin;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingVertical: 6 },
  header: { paddingTop: 0, paddingBottom: sm },
  narrow: { flex: 1 },
  wide: { flex: 1.8, paddingLeft: md },
  cell: { fontSize: 13, lineHeight: 20 },
});
const columns = [styles.narrow, styles.narrow, styles.wide];
