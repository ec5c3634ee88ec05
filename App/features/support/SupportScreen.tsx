import { useScrollToTop } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useRef, useState } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { openRoute } from '@/foundation/navigation';
import { useBriefWait } from '@/foundation/useBriefWait';
import { useStrings } from '@/localization';
import { appVersion, buildNumber } from '@/platform/device';
import { useConfig } from '@/session/configuration/toggles';
import { useGetV2SubscriptionlistQuery } from '@/session/queries/generated/subscriptions';
import { api } from '@/session/requests/endpoints';
import { usePromise } from '@/session/requests/requestHooks';
import { getOperationalMessages } from '@/session/state/emergencyAlertList';
import { useAppDispatch, useAppSelector } from '@/session/store/store';
import { getFreshchatSettings, identifyFreshchatUser } from '@/shell/chat';
import { isDevMode } from '@/shell/ScreenNameDevToast';
import { useDarkMode } from '@/ui/base/appearance';
import { Caption, LargeTitle } from '@/ui/base/text';
import { paddingAndMargin, palette } from '@/ui/base/tokens';
import { DoubleLoaderView } from '@/ui/boxes/cards';
import { AnimatedTapView } from '@/ui/controls/AnimatedTapView';
import { TouchArea } from '@/ui/controls/TouchArea';
import { AutoFocusableBackButton, BackButtonType } from '@/ui/screen/BackButton';
import { RefreshableScrollView } from '@/ui/screen/RefreshableScrollView';
import { SafeAreaTop } from '@/ui/screen/safeArea';
import { ContactChatOrPhone } from './contact/ContactChatOrPhone';
import {
  trackContactSupportByChat,
  trackContactSupportByChatWhenClosed,
  trackContactSupportByPhone,
  trackContactSupportByPhoneWhenClosed,
} from './contact/tracking';
import { contactPointOf, getCustomerType, mapToFaqCustomerType } from './customerType';
import type { FaqQuestion } from './faq/questions';
import { EmailCard } from './overview/EmailCard';
import { getEmailAddresses, getEmailRecipients } from './overview/email';
import { FaqCard } from './overview/FaqCard';
import { GiveFeedbackCard } from './overview/GiveFeedbackCard';
import { OperationalMessagesCard, useHasNews } from './overview/OperationalMessagesCard';
import { PolicyCard } from './overview/PolicyCard';
import type { SupportScreens } from './screens';

type Props = NativeStackScreenProps<SupportScreens, 'CustomerService'>;

/** The first screen of the support tab, and where the welcome page sends those who need help to log in. */
export function SupportScreen({ navigation, route }: Props) {
  const isLoggedIn = useAppSelector(({ login }) => login.isLoggedIn);
  const { data: subscriptions, isLoading: isWaiting } = useGetV2SubscriptionlistQuery(undefined, { skip: !isLoggedIn });
  const customerType = getCustomerType(subscriptions);
  const faq = useFaq(customerType, isWaiting);
  const announcements = useAnnouncements();
  const config = useConfig();
  const isFaqAwaited = useBriefWait(!faq.hasEnded);
  const hasNews = useHasNews();
  useChatIdentity(isLoggedIn);
  const scrollView = useRef<ScrollView>(null);
  useScrollToTop(scrollView);

  const ground = useDarkMode() ? palette.mainDarkBackground : palette.mainBackground;
  const leave = route.params?.openedViaLoginScreen ? () => navigation.goBack() : undefined;
  const refresh = () => {
    faq.refetch().catch(() => {});
    return announcements.refetch();
  };

  return (
    <SafeAreaTop testID="customerServiceView" onAccessibilityEscape={leave} style={{ backgroundColor: ground }}>
      <RefreshableScrollView
        ref={scrollView}
        testID="customerServiceScrollView"
        onRefresh={refresh}
        refreshButtonStyle={styles.refreshButton}
        contentContainerStyle={styles.content}
      >
        {leave && (
          <View style={styles.exit}>
            <AutoFocusableBackButton type={BackButtonType.Exit} onPress={leave} />
          </View>
        )}
        <ScreenTitle />
        {announcements.isLoading || isFaqAwaited ? (
          <DoubleLoaderView />
        ) : (
          <>
            {hasNews && <OperationalMessagesCard />}
            <FaqCard questions={faq.data} isLoading={faq.isLoading} onRetry={faq.refetch} />
            <Contact customerType={customerType} isLoggedIn={isLoggedIn} />
            <EmailCard recipients={getEmailRecipients(subscriptions)} addresses={getEmailAddresses(config)} />
            {!hasNews && <OperationalMessagesCard />}
            {isLoggedIn && config?.enableFeedbackForm && <GiveFeedbackCard />}
            <PolicyCard
              rightToCancelUrl={config?.angrerettInfoPageUrl}
              accessibilityStatementUrl={config?.accessibilityStatementUrl}
            />
            <Version />
          </>
        )}
      </RefreshableScrollView>
    </SafeAreaTop>
  );
}

/** The questions for this kind of customer, asked for once the subscriptions have told the kind. */
function useFaq(customerType: ReturnType<typeof getCustomerType>, isWaiting: boolean) {
  const type = mapToFaqCustomerType(customerType);
  const load = () => api.faq(type).GET<FaqQuestion[]>();
  const { state, error, busy, refresh } = usePromise(load, [type, isWaiting], { preventLoadOnMount: isWaiting });
  return { data: state, isLoading: busy || isWaiting, hasEnded: Boolean(state || error), refetch: refresh };
}

/**
 * Loads the announcements. `isLoading` is true for this screen's own requests alone: when the card asks again, the page
 * stays.
 */
function useAnnouncements() {
  const dispatch = useAppDispatch();
  const [isLoading, setIsLoading] = useState(true);
  const refetch = async () => {
    setIsLoading(true);
    await dispatch(getOperationalMessages());
    setIsLoading(false);
  };
  useEffect(() => {
    refetch();
  }, []);
  return { isLoading, refetch };
}

function useChatIdentity(isLoggedIn: boolean): void {
  useEffect(() => {
    if (!isLoggedIn) return;
    getFreshchatSettings()
      .then(({ externalId, restoreId }) => identifyFreshchatUser(externalId, restoreId))
      .catch(() => {});
  }, [isLoggedIn]);
}

function ScreenTitle() {
  const { title } = useStrings().CustomerService;
  const openMenu = isDevMode() ? () => openRoute('DevMenu') : undefined;
  return (
    <TouchArea accessible={false} tabIndex={-1} onLongPress={openMenu} style={styles.title}>
      <LargeTitle>{title}</LargeTitle>
    </TouchArea>
  );
}

type ContactProps = { customerType: ReturnType<typeof getCustomerType>; isLoggedIn: boolean };

function Contact({ customerType, isLoggedIn }: ContactProps) {
  const { contactTitle, contactDescription } = useStrings().CustomerService;
  return (
    <ContactChatOrPhone
      contactPoint={contactPointOf[customerType]}
      title={contactTitle}
      subtitle={contactDescription}
      isLoggedIn={isLoggedIn}
      introducesUser
      trackContactByPhone={trackContactSupportByPhone}
      trackContactByPhoneWhenClosed={trackContactSupportByPhoneWhenClosed}
      trackContactByChat={trackContactSupportByChat}
      trackContactByChatWhenClosed={() => trackContactSupportByChatWhenClosed(customerType)}
    />
  );
}

function Version() {
  const label = useStrings().CustomerService.version(`${appVersion} (${buildNumber})`);
  return (
    <AnimatedTapView
      accessibilityLabel={label}
      onPress={() => openRoute('CustomerAppInformation')}
      testID="appVersion"
      style={styles.version}
    >
      <Caption>{label}</Caption>
    </AnimatedTapView>
  );
}

const { sm, md } = paddingAndMargin;

const styles = StyleSheet.create({
  content: { paddingVertical: 20, paddingHorizontal: md },
  refreshButton: { top: 18, alignSelf: 'flex-end' },
  exit: { alignSelf: 'flex-start', marginBottom: sm },
  title: { alignSelf: 'flex-start', marginHorizontal: sm, marginBottom: md },
  version: { alignSelf: 'center', padding: md },
});
