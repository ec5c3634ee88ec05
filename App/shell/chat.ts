import { logger } from '@/foundation/logger';
import { buildValue } from '@/platform/build';
import { chat, setHasValidRestoreId } from '@/platform/chat';
import { path } from '@/session/http/paths';
import { ApiTokens } from '@/session/login/tokens';
import { apiRequest } from '@/session/requests/request';

export interface FreshchatSettings {
  externalId: string;
  /** Brings earlier conversations back; absent until the person has had one. */
  restoreId?: string | null;
  tags?: string[] | null;
}

const settingsUrl = 'settings/customerservicechat';

/** Marks conversations that are only tests. */
const TEST_TAG = 'test';

const warn = (message: string) => (error: unknown) => logger.warning(error, { message });

async function keepRestoreId(): Promise<void> {
  const restoreId = (await chat()?.getUser())?.restoreId;
  setHasValidRestoreId(Boolean(restoreId));
  if (!restoreId) return;
  const url = settingsUrl + path`?restoreId=${restoreId}`;
  await apiRequest({ options: { method: 'PUT', url }, secure: true, shouldLogError: () => false });
}

/** Call it once in each run. Does nothing where the app has no chat. */
export function initFreshchat(): void {
  chat()?.start({
    appId: buildValue('FRESHCHAT_APP_ID'),
    appKey: buildValue('FRESHCHAT_APP_KEY'),
    domain: buildValue('FRESHCHAT_DOMAIN'),
    cameraCaptureEnabled: false,
  });
  chat()?.onRestoreIdGenerated(() => {
    keepRestoreId().catch(() => {});
  });
}

/** Fails when the customer has logged out meanwhile: the next one must not get into her conversations. */
export async function getFreshchatSettings(): Promise<FreshchatSettings> {
  const { loginNumber } = ApiTokens;
  const settings = await apiRequest<FreshchatSettings>({ options: { url: settingsUrl }, secure: true });
  if (!settings) throw new Error('The operator knows no chat settings');
  if (loginNumber !== ApiTokens.loginNumber) throw new Error('The user logged out while the chat settings were read');
  return settings;
}

export async function identifyFreshchatUser(externalId: string, restoreId?: string | null): Promise<void> {
  const service = chat();
  if (!service) return;
  service.identifyUser(externalId, restoreId ?? undefined, warn('Failed to identify freshchat user'));
  const user = await service.getUser();
  if (!user.restoreId) setHasValidRestoreId(false);
}

interface ChatPerson {
  customerNumber: string;
  firstName: string;
  lastName: string;
  email: string;
  phone: string;
}

export async function setFreshchatUser(externalId: string, person: ChatPerson): Promise<void> {
  if (buildValue('IS_E2E_TEST')) return;
  const { customerNumber, ...user } = person;
  await identifyFreshchatUser(externalId);
  chat()?.setUser({ ...user, phoneCountryCode: '' }, warn('Failed to set freshchat user'));
  chat()?.setUserProperties({ customer: customerNumber }, warn('Failed to set freshchat user properties'));
}

interface ChatStrings {
  CustomerService: { chat: { filtered_view_title: string } };
}

export function showConversations(tags: readonly string[], { CustomerService }: ChatStrings, isTest = false): void {
  chat()?.showConversations({
    tags: isTest ? [...tags, TEST_TAG] : [...tags],
    filteredViewTitle: CustomerService.chat.filtered_view_title,
  });
}
