import type { RouteTable } from '@/shell/routes';
import type { GiftingScreens } from './screens';

export const giftingRoutes: RouteTable<GiftingScreens> = {
  Gifting: {
    getComponent: async () => (await import('./give/GiftingScreen')).GiftingScreen,
    stacks: ['FeedTab'],
    link: { path: 'services/gifting' },
  },
  GiftingConfirm: {
    getComponent: async () => (await import('./give/GiftingConfirmScreen')).GiftingConfirmScreen,
    stacks: ['Main'],
    presentation: 'transparentModal',
  },
  GiftingRequest: {
    getComponent: async () => (await import('./request/GiftingRequestScreen')).GiftingRequestScreen,
    stacks: ['FeedTab'],
    link: { path: 'services/gifting-request' },
  },
  GiftingRequestSuccessScreen: {
    getComponent: async () => (await import('./request/GiftingRequestSuccessScreen')).GiftingRequestSuccessScreen,
    stacks: ['Main'],
    presentation: 'fullScreenModal',
  },
  GiftingReply: {
    getComponent: async () => (await import('./reply/GiftingReplyScreen')).GiftingReplyScreen,
    stacks: ['FeedTab'],
    link: { path: 'services/gifting-reply' },
  },
  PilvoGiftingScreen: {
    getComponent: async () => (await import('./pilvo/PilvoGiftingScreen')).PilvoGiftingScreen,
    stacks: ['FeedTab'],
    link: { path: 'products/pilvo' },
  },
};
