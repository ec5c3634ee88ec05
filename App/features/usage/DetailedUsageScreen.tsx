import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import { formatBytes } from '../../foundation/dataAmounts';
import { formatDate, toDate } from '../../foundation/dates';
import { DateFormatType, VarededuMood } from '../../foundation/vocabulary';
import { getMappedLanguage, useStrings } from '../../localization';
import type { UsageDetailItem, UsageDetailList } from '../../session/api/generated/subscriptions';
import { apiUrls } from '../../session/endpoints';
import { FetchContainer, type FetchResult } from '../../session/FetchContainer';
import { Body, Label } from '../../ui/base/text';
import { paddingAndMargin } from '../../ui/base/tokens';
import { SectionEndpointErrorWithInfoBox, SectionInfoBox } from '../../ui/InfoBox';
import { Loader } from '../../ui/Loader';
import { SubscriptionScaffold } from '../../ui/SubscriptionScaffold';
import { Section, SectionContent } from '../../ui/sections';
import type { UsageScreens } from './screens';

type Props = NativeStackScreenProps<UsageScreens, 'DetailedUsageScreen'>;

/** Every use of data in the current month. */
export function DetailedUsageScreen({ route, navigation }: Props) {
  const { subscriptionId } = route.params;
  const { detailedButton: title } = useStrings().SubscriptionUsage;
  const url = apiUrls.usageDetails(subscriptionId, undefined, true, getMappedLanguage());
  return (
    <SubscriptionScaffold
      navigation={navigation}
      title={title}
      subscriptionId={subscriptionId}
      testID="detailedUsageScrollView"
      render={() => (
        <FetchContainer<FetchResult<UsageDetailList>> key={url} fetch={{ url }}>
          {({ response, isLoading, error, refresh }) => {
            if (isLoading) return <Loader />;
            // An answer with nothing in it doesn't say that no data was used.
            if (error || !response?.data) return <SectionEndpointErrorWithInfoBox error={error} onRetry={refresh} />;
            return <UsageTable items={getSortedItems(response.data)} />;
          }}
        </FetchContainer>
      )}
    />
  );
}

/** In Norway and abroad, the latest first. */
export const getSortedItems = ({ domestic, international }: UsageDetailList): UsageDetailItem[] =>
  [...(domestic?.data ?? []), ...(international?.data ?? [])].sort(
    (a, b) => toDate(b.callTime).getTime() - toDate(a.callTime).getTime(),
  );

function UsageTable({ items }: { items: readonly UsageDetailItem[] }) {
  const { noDataUsageThisMonth, dataquota } = useStrings().SubscriptionUsage;
  const { timestamp, amount, description } = dataquota.breakdownRow;
  if (!items.length) return <SectionInfoBox varededuMood={VarededuMood.Smiling} text={noDataUsageThisMonth} />;
  return (
    <Section>
      <SectionContent role="table" style={styles.table}>
        <View role="row" style={[styles.row, styles.header]}>
          {[timestamp, amount, description].map((title, column) => (
            <View key={title} role="columnheader" style={columns[column]}>
              <Body dimmed>{title}</Body>
            </View>
          ))}
        </View>
        {items.map((item, index) => (
          <UsageRowData key={index} {...item} />
        ))}
      </SectionContent>
    </Section>
  );
}

const UsageRowData = ({ callTime, amount, tariffDescription }: UsageDetailItem) => (
  <View role="row" style={styles.row}>
    {[formatDate(callTime, DateFormatType.Day), formatBytes(amount), tariffDescription].map((text, column) => (
      <View key={column} role="cell" style={columns[column]}>
        <Label style={styles.cell}>{text}</Label>
      </View>
    ))}
  </View>
);

const { sm, md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  table: { paddingBottom: lg },
  row: { flexDirection: 'row', paddingVertical: 6 },
  header: { paddingTop: md, paddingBottom: sm },
  narrow: { flex: 1 },
  wide: { flex: 1.8, paddingLeft: md },
  cell: { fontSize: 13, lineHeight: 20 },
});
const columns = [styles.narrow, styles.narrow, styles.wide];
