import type { DrawingData } from './Drawing';

export type IconName =
  | 'Account'
  | 'Arrange'
  | 'Arrow'
  | 'ArrowBack'
  | 'ArrowBottomLeft'
  | 'ArrowDown'
  | 'ArrowSwitch'
  | 'ArrowTopRight'
  | 'ArrowUp'
  | 'AskHand'
  | 'BankCard'
  | 'BankId'
  | 'Bell'
  | 'Chat'
  | 'CheckboxChecked'
  | 'CheckboxDisabled'
  | 'CheckboxDisabledChecked'
  | 'CheckboxUnChecked'
  | 'Clock'
  | 'ClockPast'
  | 'Copy'
  | 'Coverage'
  | 'DataRoamingPackage'
  | 'Document'
  | 'DocumentCheck'
  | 'Done'
  | 'DoneSlim'
  | 'Download'
  | 'Drevo'
  | 'Exit'
  | 'ExternalLink'
  | 'FamilyIndicator'
  | 'Gear'
  | 'Gift'
  | 'GrowthChart'
  | 'Heart'
  | 'Info'
  | 'InfoWithoutStroke'
  | 'Letter'
  | 'Lock'
  | 'Logout'
  | 'LongArrow'
  | 'Lusko'
  | 'Megaphone'
  | 'Minus'
  | 'Notepad'
  | 'Ovrin'
  | 'Phone'
  | 'PhoneLog'
  | 'Piggybank'
  | 'Plus'
  | 'RadioChecked'
  | 'RadioDisabled'
  | 'RadioDisabledChecked'
  | 'RadioUnchecked'
  | 'Reload'
  | 'Rodekors'
  | 'Rollover'
  | 'Running'
  | 'Share'
  | 'SimCard'
  | 'SimCardEsim'
  | 'SmallPlus'
  | 'SmartPhone'
  | 'Speedometer'
  | 'TabHome'
  | 'TabHomeActive'
  | 'TabInvoice'
  | 'TabInvoiceActive'
  | 'TabProfile'
  | 'TabProfileActive'
  | 'TabShop'
  | 'TabShopActive'
  | 'TabSupport'
  | 'TabSupportActive'
  | 'Tag'
  | 'TavikCrystal'
  | 'TavikTrygg'
  | 'Tick'
  | 'UnansweredPhone'
  | 'User'
  | 'VoiceRoamingPackage'
  | 'Warning'
  | 'Warning2'
  | 'Wifi';

const chevron: DrawingData = {
  box: [0, 0, 20, 20],
  size: { w: 20, h: 20, by: 'scale' },
  turn: 'rotation',
  shapes: [{ points: '8,5 13,10 8,15', stroke: 'stroke', width: 2 }],
};

const arrowLeft: DrawingData = {
  box: [0, 0, 20, 20],
  size: { w: 20, h: 20, by: 'fixed' },
  shapes: [{ rect: [3, 9, 16, 2] }, { points: '10.5,3 3.5,10 10.5,17', stroke: 'stroke', width: 2 }],
};

const stemAndDot: DrawingData['shapes'] = [{ rect: [15, 15, 2, 8] }, { circle: [16, 10.5, 1.5] }];

const externalLink: DrawingData = {
  box: [0, 0, 48, 48],
  size: { w: 48, h: 48, by: 'scale' },
  passes: 'style',
  shapes: [{ d: 'M22 12H10v26h26V26M28 8h12v12M40 8 22 26', stroke: 'stroke', width: 3 }],
};

export const icons: Partial<Record<IconName, DrawingData>> = {
  Arrow: chevron,
  ArrowDown: { ...chevron, turn: 90 },
  ArrowUp: { ...chevron, turn: -90 },
  ArrowBack: arrowLeft,
  LongArrow: { ...arrowLeft, size: { w: 20, h: 20, by: 'scale' }, turn: 180 },
  Done: {
    box: [0, 0, 24, 24],
    size: { w: 32, h: 32, by: 'scale' },
    shapes: [{ points: '7.5,12 10.5,15 16.5,9', stroke: 'stroke', width: 2 }],
  },
  Exit: {
    box: [0, 0, 12, 12],
    size: { w: 12, h: 12, by: 'scale' },
    shapes: [{ d: 'M1 1l10 10M11 1 1 11', stroke: 'stroke', width: 2 }],
  },
  ExternalLink: externalLink,
  Info: {
    box: [0, 0, 32, 32],
    size: { w: 32, h: 32, by: 'scale' },
    shapes: [{ circle: [16, 16, 14], stroke: 'stroke', width: 2 }, ...stemAndDot],
  },
  InfoWithoutStroke: { box: [0, 0, 32, 32], size: { w: 32, h: 32, by: 'scale' }, shapes: stemAndDot },
  Tick: {
    box: [0, 0, 18, 14],
    size: { w: 18, h: 14, by: 'fixed' },
    color: ['green30', 'green50'],
    passes: 'style',
    shapes: [{ d: 'M0 7.5 1.9 5.6 6.3 10 16.1 0 18 1.9 6.3 13.8Z' }],
  },
};
