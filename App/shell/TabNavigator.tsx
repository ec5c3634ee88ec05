import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { NavigationState } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { StringTypes } from '@/localization';
import { useStrings } from '@/localization';
import { tabInUseContext } from '@/platform/tabInUse';
import { useIsOtpLogin, useIsTavikJuniorWithOtp } from '@/session/store/hooks';
import { useDarkMode } from '@/ui/base/appearance';
import { Label, largestTabFontScale } from '@/ui/base/text';
import { FontWeight, palette } from '@/ui/base/tokens';
import { Icon, type IconType } from '@/ui/icons/Icon';
import { tabBackBehavior } from './backHistory';
import { showUnsupported } from './openRoute';
import { getAppRoutes, isBuilt, type TabName, tabs } from './routes';
import { ScreenStack } from './ScreenStack';
import { ShopTabCampaignIcon } from './ShopTabCampaignIcon';
import { unseenTab } from './unseenTab';
import { useGetTabBarHeight } from './useGetTabBarHeight';
import { useShopCampaign } from './useShopCampaign';

type Look = { label: keyof StringTypes['Tabs']; icon: IconType; focusedIcon: IconType; testID: string };

const looks: Record<TabName, Look> = {
  FeedTab: { label: 'home', icon: 'TabHome', focusedIcon: 'TabHomeActive', testID: 'feed' },
  InvoicesTab: { label: 'invoices', icon: 'TabInvoice', focusedIcon: 'TabInvoiceActive', testID: 'invoices' },
  ProfileTab: { label: 'profile', icon: 'TabProfile', focusedIcon: 'TabProfileActive', testID: 'profile' },
  SupportTab: { label: 'support', icon: 'TabSupport', focusedIcon: 'TabSupportActive', testID: 'customerService' },
  ShopTab: { label: 'shop', icon: 'TabShop', focusedIcon: 'TabShopActive', testID: 'shop' },
};

const TabStack = ({ name }: { name: TabName }) => (
  <ScreenStack name={name} title={useStrings().Tabs[looks[name].label]} />
);

const FeedTabScreen = () => <TabStack name="FeedTab" />;
const InvoicesTabScreen = () => <TabStack name="InvoicesTab" />;
const ProfileTabScreen = () => <TabStack name="ProfileTab" />;
const SupportTabScreen = () => <TabStack name="SupportTab" />;
const ShopTabScreen = () => <TabStack name="ShopTab" />;

const stacks: Record<TabName, () => ReactNode> = {
  FeedTab: FeedTabScreen,
  InvoicesTab: InvoicesTabScreen,
  ProfileTab: ProfileTabScreen,
  SupportTab: SupportTabScreen,
  ShopTab: ShopTabScreen,
};

/** After a login with a one-time code there is no shop, and for a junior there are no invoices, either. */
function useTabs(): TabName[] {
  const isOtpLogin = useIsOtpLogin();
  const isJuniorWithOtp = useIsTavikJuniorWithOtp();
  const hidden: Partial<Record<TabName, boolean>> = { InvoicesTab: isJuniorWithOtp, ShopTab: isOtpLogin };
  return tabs.filter((name) => !hidden[name]);
}

/** Whether the tab is selected. Its `isFocused` is false while a modal covers the tabs. */
const isChosen = ({ routes, index }: NavigationState, { key }: { key: string }) => routes[index]?.key === key;

const Tab = createBottomTabNavigator();

export function TabNavigator() {
  const campaign = useShopCampaign();
  return campaign.isReady && <Tabs campaign={campaign} />;
}

function Tabs({ campaign }: { campaign: ReturnType<typeof useShopCampaign> }) {
  const shownTabs = useTabs();
  const texts = useStrings().Tabs;
  const height = useGetTabBarHeight();
  const isDark = useDarkMode();

  const drawIcon = (name: TabName, focused: boolean, size: number) =>
    name === 'ShopTab' && campaign.isActive ? (
      <ShopTabCampaignIcon focused={focused} hasVisited={focused || campaign.isVisited} size={size} />
    ) : (
      <Icon type={focused ? looks[name].focusedIcon : looks[name].icon} size={size} />
    );

  return (
    <Tab.Navigator
      initialRouteName="FeedTab"
      backBehavior={tabBackBehavior}
      screenLayout={({ children, navigation, route }) => (
        <tabInUseContext.Provider value={isChosen(navigation.getState(), route)}>{children}</tabInUseContext.Provider>
      )}
      screenOptions={{
        headerShown: false,
        tabBarLabelPosition: 'below-icon',
        tabBarStyle: {
          height,
          // Makes 8 together with the library's own 5.
          paddingTop: 3,
          backgroundColor: isDark ? palette.mainDarkTabNavigator : palette.grey100,
          borderTopWidth: isDark ? 0 : 1,
          borderTopColor: palette.grey80,
        },
      }}
    >
      {shownTabs.map((name) => (
        <Tab.Screen
          key={name}
          name={name}
          component={stacks[name]}
          options={({ navigation, route }) => ({
            sceneStyle: isChosen(navigation.getState(), route) ? undefined : unseenTab,
            tabBarButtonTestID: looks[name].testID,
            tabBarLabel: () => (
              <Label numberOfLines={1} maxFontSizeMultiplier={largestTabFontScale} style={styles.label}>
                {texts[looks[name].label]}
              </Label>
            ),
            tabBarIcon: ({ focused, size }) => drawIcon(name, focused, size),
          })}
          listeners={{
            tabPress: (event) => {
              if (!isBuilt(getAppRoutes(), name)) {
                event.preventDefault();
                showUnsupported();
              } else if (name === 'ShopTab') campaign.visit();
            },
          }}
        />
      ))}
    </Tab.Navigator>
  );
}

const styles = StyleSheet.create({
  // Icon and label fill the bar: the label reaches into the space that the library leaves below.
  label: { fontSize: 10, lineHeight: 16, fontWeight: FontWeight.Bold, flexShrink: 0 },
});
