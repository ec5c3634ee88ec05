import { buildValue } from './build';
import { loadFreshchat } from './freshchat';

export interface ChatUser {
  firstName: string;
  lastName: string;
  email: string;
  phoneCountryCode: string;
  phone: string;
}

/** What the app needs of the customer-chat service. */
export interface ChatService {
  start(options: { appId: string; appKey: string; domain: string; cameraCaptureEnabled: boolean }): void;
  onRestoreIdGenerated(listener: () => void): void;
  getUser(): Promise<{ restoreId?: string }>;
  identifyUser(externalId: string, restoreId: string | undefined, onError: (error: unknown) => void): void;
  setUser(user: ChatUser, onError: (error: unknown) => void): void;
  setUserProperties(properties: Record<string, string>, onError: (error: unknown) => void): void;
  resetUser(): void;
  showConversations(options: { tags: string[]; filteredViewTitle: string }): void;
}

let service = loadFreshchat();
let restoreIdIsValid = true;

export function provideChat(provided: ChatService): void {
  service = provided;
}

/** Undefined where the app has no chat, as in browsers. */
export function chat(): ChatService | undefined {
  return service;
}

/** Whether a restore id kept by the operator may be used to identify the chat user. */
export function hasValidRestoreId(): boolean {
  return restoreIdIsValid;
}

export function setHasValidRestoreId(valid: boolean): void {
  restoreIdIsValid = valid;
}

export function resetFreshchatUser(): void {
  if (buildValue('IS_E2E_TEST')) return;
  restoreIdIsValid = true;
  try {
    service?.resetUser();
  } catch {
    // A chat that was never started has no user to forget.
  }
}
