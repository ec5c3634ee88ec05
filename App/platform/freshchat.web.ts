import type { ChatService } from './chat';

export const loadFreshchat = (): ChatService | undefined => undefined;
