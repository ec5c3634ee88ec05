import type { DrawingData } from './Drawing';
import { type IconName, icons } from './icons';
import { line, square } from './outline';

const own = (...shapes: DrawingData['shapes']): DrawingData => ({ ...square(24, 24, 'size'), shapes });
/** An icon of the app's own set; `margin` widens a view box that the figure fills to its edges. */
const like = (name: IconName, { turn, margin = 0 }: { turn?: number; margin?: number } = {}): DrawingData => {
  const [x, y, w, h] = icons[name].box;
  return {
    ...icons[name],
    ...(turn !== undefined && { turn }),
    box: [x - margin, y - margin, w + 2 * margin, h + 2 * margin],
    size: { w: 24, h: 24, by: 'size' },
  };
};
const family = <Name extends string>(drawing: DrawingData, names: readonly Name[]) =>
  Object.fromEntries(names.map((name) => [name, drawing])) as Record<Name, DrawingData>;

const cross = like('Exit', { margin: 5 });
const magnifier = own(line(2, 'M10.5 4a6.5 6.5 0 1 0 0 13 6.5 6.5 0 1 0 0-13zM15.3 15.3 21 21'));
const menu = own(line(2, 'M3 6H21M3 12H21M3 18H21'));
const tick = own(line(2, 'M4.5 12.5 9.5 17.5 19.5 7.5'));
const arrow = (turn: number) => like('ArrowBack', { turn: turn + 180 });
const chevron = (turn: number) => like('Arrow', { turn });
const doubleChevron = own(line(2, 'M6.5 6.5 12 12 6.5 17.500M12.5 6.5 18 12 12.5 17.5'));
const bell = like('Bell');
const document = like('Document');
const simCard = like('SimCard');
const user = like('User');
const group = like('FamilyIndicator', { margin: 1 });
const info = like('Info');
const clock = own({ circle: [12, 12, 9], stroke: 'stroke', width: 2 }, line(2, 'M12 7V12.500L15.5 14.5'));
const add = own(line(2, 'M12 5V19M5 12H19'));
const remove = own(line(2, 'M5 12H19'));

// These stand in for the names of the design system that have no drawing of their own.
const something = own(line(2, 'M12 3 20 7.500V16.500L12 21 4 16.500V7.500z'), { circle: [12, 12, 2] });
const service = like('TavikCrystal');
const dots = own({ circle: [12, 5.5, 1.8] }, { circle: [12, 12, 1.8] }, { circle: [12, 18.5, 1.8] });

/** The icons of the design system by name. */
export const designIcons = {
  AppBackarrow: like('ArrowBack'),
  AppBellActive: bell,
  AppBellInactive: bell,
  AppHomeActive: like('TabHomeActive'),
  AppHomeInactive: like('TabHome'),
  AppInvoiceActive: like('TabInvoiceActive'),
  AppInvoiceInactive: like('TabInvoice'),
  AppProfileActive: like('TabProfileActive'),
  AppProfileInactive: like('TabProfile'),
  AppShoppingBagActive: like('TabShopActive'),
  AppShoppingBagInactive: like('TabShop'),
  AppSupportActive: like('TabSupportActive'),
  AppSupportInactive: like('TabSupport'),

  CustomCloseFat: own(line(3, 'M5.5 5.5 18.5 18.500M18.5 5.5 5.5 18.5')),
  CustomHamburger: menu,
  CustomSearchActive: magnifier,
  CustomTickFat: own(line(3, 'M4 12.5 9.5 18 20 7')),

  GeneralAddCircle: own({ circle: [12, 12, 9], stroke: 'stroke', width: 2 }, line(2, 'M12 8V16M8 12H16')),
  GeneralAlert: like('Warning'),
  GeneralBankCard: like('BankCard'),
  GeneralBell: bell,
  GeneralCallLog: like('PhoneLog'),
  GeneralChartUpward: like('GrowthChart'),
  GeneralChat: like('Chat'),
  GeneralCheckMark: tick,
  GeneralClock: clock,
  GeneralClockPast: like('ClockPast'),
  GeneralCopy: like('Copy'),
  GeneralDocumentCheck: like('DocumentCheck'),
  GeneralEmail: like('Letter'),
  GeneralGift: like('Gift'),
  GeneralHome: like('TabHome'),
  GeneralMegaphone: like('Megaphone'),
  GeneralPenAndPaper: like('Notepad'),
  GeneralPhone: like('Phone'),
  GeneralPiggyBank: like('Piggybank'),
  GeneralRemoveCircle: own({ circle: [12, 12, 9], stroke: 'stroke', width: 2 }, line(2, 'M8 12H16')),
  GeneralSimCardEsim: like('SimCardEsim'),
  GeneralSpeedometer: like('Speedometer'),
  GeneralTag: like('Tag'),
  GeneralTavikCrystal: service,
  GeneralWifi: like('Wifi'),
  ...family(document, ['GeneralDocument', 'GeneralDocumentFilled', 'GeneralInvoice']),
  ...family(info, ['GeneralInfo', 'GeneralInfoFilled']),
  ...family(like('Lock'), ['GeneralLock']),
  ...family(like('Gear'), ['GeneralSettings', 'GeneralSettingsFilled']),
  ...family(like('TabShop'), ['GeneralShoppingBag', 'GeneralShoppingBagFilled']),
  ...family(simCard, ['GeneralSimCard', 'GeneralSimCardData', 'GeneralSimCardFilled']),
  ...family(like('SmartPhone'), ['GeneralSmartPhone']),
  ...family(user, ['GeneralUser', 'GeneralUserFilled']),
  ...family(group, ['GeneralUserFamily', 'GeneralUserGroupBig', 'GeneralUserGroupSmall']),
  ...family(something, [
    'GeneralAddCircleFilled',
    'GeneralAdministrator',
    'GeneralBaseStation',
    'GeneralBoat',
    'GeneralBulletList',
    'GeneralCalendarGeneral',
    'GeneralCar',
    'GeneralChartBar',
    'GeneralChartPie',
    'GeneralChartPieActive',
    'GeneralCheckBox',
    'GeneralCheckCircle',
    'GeneralCompany',
    'GeneralCostCenter',
    'GeneralData',
    'GeneralEye',
    'GeneralEyeCrossed',
    'GeneralGameConsoleOnline',
    'GeneralHandPointUp',
    'GeneralHandShake',
    'GeneralHandTouch',
    'GeneralHandWave',
    'GeneralHashtag',
    'GeneralHierarchy',
    'GeneralHut',
    'GeneralInvoiceCrossed',
    'GeneralLifebuoy',
    'GeneralLightBulb',
    'GeneralLink',
    'GeneralLocationPin',
    'GeneralLocationPin3',
    'GeneralLockOpen',
    'GeneralMessage',
    'GeneralMobileBroadBand',
    'GeneralReziruzadu',
    'GeneralReziruzaduNote',
    'GeneralZerivudadarNoteFilled',
    'GeneralMusicNoteStreaming',
    'GeneralNodes',
    'GeneralPackage',
    'GeneralPaperPlane',
    'GeneralPcMobileDevice',
    'GeneralPen',
    'GeneralPennant',
    'GeneralPhoneAndMessage',
    'GeneralPhoneAndSuitcase',
    'GeneralPhoneAndSuitcaseFilled',
    'GeneralPlay',
    'GeneralPowerPlug',
    'GeneralRecycle',
    'GeneralRemoveCircleFilled',
    'GeneralScan',
    'GeneralShipViking',
    'GeneralSimCardCrossed',
    'GeneralSimCardEsimTwin',
    'GeneralSimCardTwin',
    'GeneralSmartPhoneAndMobileBroadBand',
    'GeneralSmartPhoneCrossed',
    'GeneralSmartWatch',
    'GeneralStar',
    'GeneralStarFilled',
    'GeneralStreaming',
    'GeneralSwitchNumber',
    'GeneralTablet',
    'GeneralTarget',
    'GeneralThumbsDown',
    'GeneralThumbsUp',
    'GeneralTrash',
    'GeneralTrophy',
    'GeneralTruck',
    'GeneralTruckFast',
    'GeneralUserAdd',
    'GeneralUserContacts',
    'GeneralUserQueue',
    'GeneralUserRedirectCall',
    'GeneralWalk',
    'GeneralWifiSpeed',
    'GeneralWrench',
  ]),

  ServicesBankId: like('BankId'),
  ServicesDrevo: like('Drevo'),
  ServicesOvrin: like('Ovrin'),
  ServicesRollOver: like('Rollover'),
  ServicesTaviktrygg: like('TavikTrygg'),
  ...family(service, [
    'Services4gTale',
    'Services5g',
    'ServicesBankIdPhone',
    'ServicesCalendar14',
    'ServicesCalendar30',
    'ServicesCalendar60',
    'ServicesEu',
    'ServicesJunior',
    'ServicesRestOfTheWorld',
    'ServicesReturnPolicy14',
    'ServicesRolloverDeling',
    'ServicesRuvel',
    'ServicesTavikU29',
  ]),

  UiAdd: add,
  UiArrowDown: arrow(90),
  UiArrowLeft: arrow(180),
  UiArrowRight: arrow(0),
  UiArrowUp: arrow(-90),
  UiChevronDoubleLeft: { ...doubleChevron, turn: 180 },
  UiChevronDoubleRight: doubleChevron,
  ...family(chevron(90), ['UiChevronDown', 'UiChevronDownBig']),
  ...family(chevron(180), ['UiChevronLeft', 'UiChevronLeftBig']),
  ...family(chevron(0), ['UiChevronRight', 'UiChevronRightBig']),
  ...family(chevron(-90), ['UiChevronUp', 'UiChevronUpBig']),
  UiClose: cross,
  UiDownload: like('Download'),
  UiExternalLink: like('ExternalLink'),
  UiLogOut: like('Logout'),
  UiMenu: menu,
  UiMinus: remove,
  ...family(like('Reload'), ['UiRefresh', 'UiSpinner']),
  ...family(magnifier, ['UiSearch', 'UiSearchMenu', 'UiZoom']),
  ...family(dots, [
    'UiAutofill',
    'UiCollapseAll',
    'UiExpandAll',
    'UiFilter',
    'UiMoon',
    'UiMoreMenuVertical',
    'UiScanQrCode',
    'UiSorting',
  ]),
};
