import { StyleSheet, View } from 'react-native';
import { formatDate } from '@/foundation/dates';
import { DateFormatType } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { getOperationalMessages } from '@/session/state/emergencyAlertList';
import type { OperationalAlert } from '@/session/state/notifications';
import { useAppDispatch, useAppSelector } from '@/session/store/store';
import { Body, Title } from '@/ui/base/text';
import { FontWeight, paddingAndMargin } from '@/ui/base/tokens';
import { Card } from '@/ui/boxes/cards';
import { Loader } from '@/ui/controls/Loader';
import { Icon } from '@/ui/icons/Icon';
import { TapNavigationButton } from '@/ui/rows/navigationRow';
import { SectionBorder } from '@/ui/rows/sections';

/** Whether the announcements have something to tell; they then stand above everything else. */
export const useHasNews = (): boolean =>
  useAppSelector(({ emergencyAlertList: { alerts, alertsError, isRequesting } }) =>
    Boolean(alerts?.length || alertsError || isRequesting),
  );

export function OperationalMessagesCard() {
  const { title, subtitle, error, try_again } = useStrings().CustomerService.operationalMessages;
  const { alerts, alertsError, isRequesting } = useAppSelector((state) => state.emergencyAlertList);
  const dispatch = useAppDispatch();

  if (isRequesting) {
    return (
      <Card testID="operationalMessagesCard" style={styles.loading}>
        <Loader />
      </Card>
    );
  }
  return (
    <Card testID="operationalMessagesCard">
      <View style={styles.content}>
        <View style={styles.heading}>
          <Icon type="Warning" />
          <Title style={styles.title}>{title}</Title>
        </View>
        {alerts?.length ? <AlertList alerts={alerts} /> : <Body>{alertsError ? error : subtitle}</Body>}
      </View>
      {alertsError && (
        <TapNavigationButton
          label={try_again}
          rightIcon="Reload"
          onPress={() => dispatch(getOperationalMessages())}
          testID="reloadOperationalMessages"
        />
      )}
    </Card>
  );
}

const newestFirst = (a: OperationalAlert, b: OperationalAlert) => (b.Datetime ?? '').localeCompare(a.Datetime ?? '');

const AlertList = ({ alerts }: { alerts: readonly OperationalAlert[] }) => (
  <View>
    <SectionBorder />
    {[...alerts].sort(newestFirst).map(({ AlertId, Datetime, FinalText }) => (
      <View key={AlertId}>
        <View style={styles.alert}>
          <Body bold>{formatDate(Datetime, DateFormatType.DayWithTime)}</Body>
          <Body>{FinalText}</Body>
        </View>
        <SectionBorder />
      </View>
    ))}
  </View>
);

const { sm, md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  loading: { padding: lg },
  content: { padding: lg, gap: md },
  heading: { flexDirection: 'row', alignItems: 'center', gap: sm },
  title: { fontWeight: FontWeight.ExtraBold, flexShrink: 1 },
  alert: { paddingVertical: md },
});
