import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useLocalized } from '../../../localization';
import { getOperationalMessages } from '../../../session/state/emergencyAlertList';
import { useAppDispatch } from '../../../session/store';
import { Title } from '../../../ui/base/text';
import { paddingAndMargin } from '../../../ui/base/tokens';
import { Loader } from '../../../ui/Loader';
import { ContentWrapper } from '../../../ui/scaffold';
import { Section, SectionBorder } from '../../../ui/sections';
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
      render={() => (isLoading ? <Loader animating /> : <NoticeSection />)}
    />
  );
}

function NoticeSection() {
  const { emptyList, newNotifications } = useLocalized().strings.Notification;
  const { notices, userNotices } = useNotices();
  const opener = useNoticeOpener();
  return (
    <Section seperator={false}>
      {notices.length > 0 ? (
        <Title style={styles.title}>{newNotifications}</Title>
      ) : (
        <Title style={styles.emptyTitle}>{emptyList}</Title>
      )}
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
