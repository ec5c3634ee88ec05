import { StyleSheet, View } from 'react-native';
import { Body } from '@/ui/base/text';
import { NotificationCard } from '../notifications/NotificationCard';
import { NotificationsBell } from '../notifications/NotificationsBell';
import { WithNotificationOpenToggle } from '../notifications/WithNotificationOpenToggle';
import { FeedTitle } from './FeedTitle';
import { NetworkProvidersIndicator } from './NetworkProvidersIndicator';

export type FeedHeaderProps = {
  /** Replaces the greeting. */
  title?: string;
  subTitle?: string;
  shouldRefreshNetworkIndicator?: boolean;
  hideNotifications?: boolean;
  /** The feed loads for the first time. */
  isParentLoading?: boolean;
};

export function FeedHeader({
  title,
  subTitle,
  shouldRefreshNetworkIndicator,
  hideNotifications = false,
  isParentLoading = false,
}: FeedHeaderProps) {
  return (
    <WithNotificationOpenToggle>
      {({ isOpen, toggleIsOpen }) => (
        <>
          <View style={styles.header}>
            <View style={styles.row}>
              <NetworkProvidersIndicator shouldRefresh={shouldRefreshNetworkIndicator} />
              {!hideNotifications && (
                <NotificationsBell
                  isOpen={isOpen}
                  toggleIsOpen={toggleIsOpen}
                  isParentLoading={isParentLoading}
                  style={styles.bell}
                />
              )}
            </View>
            <View style={styles.title}>
              <FeedTitle title={title} isOpen={isOpen && !hideNotifications} isParentLoading={isParentLoading} />
            </View>
            {subTitle ? <Body style={styles.subTitle}>{subTitle}</Body> : null}
          </View>
          {!hideNotifications && !isParentLoading && <NotificationCard isOpen={isOpen} />}
        </>
      )}
    </WithNotificationOpenToggle>
  );
}

const styles = StyleSheet.create({
  header: { paddingBottom: 12 },
  row: { height: 48, justifyContent: 'center' },
  bell: { position: 'absolute', right: 0 },
  title: { marginHorizontal: 8, marginBottom: 8 },
  subTitle: { marginHorizontal: 8, fontSize: 16, lineHeight: 20, textAlign: 'center' },
});
