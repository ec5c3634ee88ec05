/** The chat kit comes without types. These cover the part of it that the app uses. */
declare module 'react-native-freshchat-sdk' {
  type OnError = (error: unknown) => void;

  export const Freshchat: {
    EVENT_USER_RESTORE_ID_GENERATED: string;
    init(config: FreshchatConfig): void;
    addEventListener(event: string, listener: () => void): void;
    getUser(onUser: (user: { restoreId?: string }) => void): void;
    identifyUser(externalId: string, restoreId: string | null, onError: OnError): void;
    setUser(user: FreshchatUser, onError: OnError): void;
    setUserProperties(properties: Record<string, string>, onError: OnError): void;
    resetUser(): void;
    showConversations(options: ConversationOptions): void;
  };

  export class FreshchatConfig {
    constructor(appId: string, appKey: string);
    domain: string | null;
    cameraCaptureEnabled: boolean;
  }

  export class FreshchatUser {
    firstName: string | null;
    lastName: string | null;
    email: string | null;
    phone: string | null;
    phoneCountryCode: string | null;
  }

  export class ConversationOptions {
    tags: string[] | null;
    filteredViewTitle: string | null;
  }
}
