import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useLocalized } from '@/localization';
import { getOperationalMessages } from '@/session/state/emergencyAlertList';
import { useAppDispatch, useAppSelector } from '@/session/store/store';
import { Title } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { SectionErrorWithInfoBox } from '@/ui/boxes/InfoBox';
import { Loader } from '@/ui/controls/Loader';
import { Section, SectionBorder } from '@/ui/rows/sections';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import { NoticeRows, SelectedNotice, useNoticeOpener, useNotices } from './noticeList';
import { getUserNotifications } from './sources';

export function Notifications({ navigation }: { navigation: { goBack: () => void } }) {
  const { strings, getLanguage } = useLocalized();
  const dispatch = useAppDispatch();
  const [isLoading, setIsLoading] = useState(true);

  const load = async () => {
    await Promise.all([dispatch(getOperationalMessages()), dispatch(getUserNotifications(getLanguage()))]);
    setIsLoading(false);
  };
  useEffect(() => {
    load();
  }, []);

  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={strings.Notification.notificationCenter}
      refresh={load}
      isRefreshing={isLoading}
      render={() => (isLoading ? <Loader /> : <NoticeSection onRetry={load} />)}
    />
  );
}

function NoticeSection({ onRetry }: { onRetry: () => unknown }) {
  const { Errors, Notification } = useLocalized().strings;
  const { emptyList, newNotifications } = Notification;
  const { notices, userNotices } = useNotices();
  const opener = useNoticeOpener();
  const { alertsError = false, isRequesting } = useAppSelector((state) => state.emergencyAlertList);
  // The store forgets how a load ended as soon as another begins.
  const [hasFailed, setHasFailed] = useState(alertsError);
  if (!isRequesting && hasFailed !== alertsError) setHasFailed(alertsError);
  const title = () => {
    if (notices.length) return <Title style={styles.title}>{newNotifications}</Title>;
    if (!hasFailed) return <Title style={styles.emptyTitle}>{emptyList}</Title>;
    if (isRequesting) return <Loader />;
    return <SectionErrorWithInfoBox error={Errors.request_error} onRetry={onRetry} />;
  };
  return (
    <Section seperator={false}>
      {title()}
      {notices.length + userNotices.length > 0 && <SectionBorder />}
      <NoticeRows opener={opener} />
      <SelectedNotice opener={opener} />
    </Section>
  );
}

const { lg } = paddingAndMargin;

const styles = StyleSheet.create({
  title: { padding: lg },
  emptyTitle: { paddingHorizontal: lg, paddingVertical: 96, textAlign: 'center' },
});
