import type { ComponentType } from 'react';
import { DesignIconsSection, IllustrationsSection, IntroScenesSection, MovingArtSection } from './artwork';
import { BoxesSection } from './boxes';
import { ButtonsSection } from './buttons';
import { CardsSection } from './cards';
import { ChoicesSection, OrderRowsSection } from './choices';
import { ArticleSection, PageSection, WizardSection } from './content';
import { EmojiScreen, EmojiSection } from './emoji';
import { EsimActivationSection, EsimCardsSection } from './esim';
import { HeaderScreen, NetworkInformationScreen, PickerScreen } from './feedTop';
import { FormsSection } from './forms';
import { IconSheetSection } from './iconSheet';
import { IconsSection } from './icons';
import { LinkBoxesSection } from './linkBoxes';
import { LinksSection } from './links';
import { MarkdownSection } from './markdown';
import { NoticeCardScreen, NoticesSection, noticeSheets } from './notices';
import { orderScreens } from './orders';
import { ProfilePicturesSection } from './profilePictures';
import { ProgressSection } from './progress';
import { ResultScreen } from './result';
import { BadgesSection, ExpandableRowsSection, ListRowsSection, NavigationRowsSection } from './rows';
import { ScaffoldScreen } from './scaffold';
import { NoneEligibleScreen, OnlyOneScreen, SelectorScreen } from './selector';
import { DialogScreen, FullScreenSheetScreen, MessageDialogScreen, SheetScreen } from './sheets';
import {
  AlertDialogScreen,
  DevMenuPage,
  ErrorScreen,
  FailedScreen,
  MustUpgradeScreen,
  SnackbarScreen,
  SnackbarsSection,
} from './shell';
import { SubscriptionCardsSection } from './subscriptionCards';
import { FeatureFeedbackSection, HappinessScreen, IphoneGuideSection } from './support';
import { TextsSection } from './texts';
import { UsageSection } from './usage';
import { MonthChartScreen, TotalCostsSection, UsageChartsSection } from './usageCharts';
import { CarouselSection, GuideScreen, WizardScreen } from './wizards';

/** What the gallery shows, one below the other. */
export const sections: Record<string, ComponentType> = {
  texts: TextsSection,
  buttons: ButtonsSection,
  links: LinksSection,
  icons: IconsSection,
  iconSheet: IconSheetSection,
  designIcons: DesignIconsSection,
  illustrations: IllustrationsSection,
  introScenes: IntroScenesSection,
  movingArt: MovingArtSection,
  boxes: BoxesSection,
  cards: CardsSection,
  profilePictures: ProfilePicturesSection,
  progress: ProgressSection,
  page: PageSection,
  article: ArticleSection,
  wizardSteps: WizardSection,
  navigationRows: NavigationRowsSection,
  badges: BadgesSection,
  listRows: ListRowsSection,
  expandableRows: ExpandableRowsSection,
  orderRows: OrderRowsSection,
  choices: ChoicesSection,
  linkBoxes: LinkBoxesSection,
  markdown: MarkdownSection,
  forms: FormsSection,
  emoji: EmojiSection,
  carousel: CarouselSection,
  usage: UsageSection,
  usageCharts: UsageChartsSection,
  totalCosts: TotalCostsSection,
  notices: NoticesSection,
  subscriptionCards: SubscriptionCardsSection,
  esimCards: EsimCardsSection,
  esimActivation: EsimActivationSection,
  featureFeedback: FeatureFeedbackSection,
  iphoneGuide: IphoneGuideSection,
  snackbars: SnackbarsSection,
};

/** Building blocks that need a window of their own. */
export const screens: Record<string, ComponentType> = {
  scaffold: ScaffoldScreen,
  result: ResultScreen,
  emojiSheet: EmojiScreen,
  sheet: SheetScreen,
  fullScreenSheet: FullScreenSheetScreen,
  dialog: DialogScreen,
  messageDialog: MessageDialogScreen,
  selector: SelectorScreen,
  noneEligible: NoneEligibleScreen,
  onlyOneEligible: OnlyOneScreen,
  wizard: WizardScreen,
  guide: GuideScreen,
  noticeCard: NoticeCardScreen,
  ...noticeSheets,
  feedPicker: PickerScreen,
  feedHeader: HeaderScreen,
  monthChart: MonthChartScreen,
  networkInformation: NetworkInformationScreen,
  ...orderScreens,
  happiness: HappinessScreen,
  snackbar: SnackbarScreen,
  alertDialog: AlertDialogScreen,
  errorScreen: ErrorScreen,
  failedScreen: FailedScreen,
  mustUpgrade: MustUpgradeScreen,
  devMenu: DevMenuPage,
};
