import type { StringTypes } from '@/localization';
import { hasValidRestoreId } from '@/platform/chat';
import { hasOtpLogin } from '@/session/login/login';
import { ApiTokens } from '@/session/login/tokens';
import { enhancedApi as customerApi } from '@/session/queries/generated/customer';
import { enhancedApi as userApi } from '@/session/queries/generated/user';
import { dispatch, store } from '@/session/store/store';
import { getFreshchatSettings, identifyFreshchatUser, setFreshchatUser, showConversations } from '@/shell/chat';

export interface ChatStart {
  isLoggedIn: boolean;
  /** Tells customer care who writes. */
  introducesUser: boolean;
  /** Replaces the tags that the operator keeps for the person. */
  customChatTags?: readonly string[];
  strings: StringTypes;
}

/**
 * Who writes in the chat. Waits while her records are loading. A login with a one-time code may read neither of them.
 */
async function findPerson() {
  if (hasOtpLogin(store.getState().login)) return undefined;
  const [{ data: user }, { data: customer }] = await Promise.all([
    dispatch(userApi.endpoints.getUser.initiate(undefined, { subscribe: false })),
    dispatch(customerApi.endpoints.getCustomer.initiate(undefined, { subscribe: false })),
  ]);
  return (
    user && {
      customerNumber: customer?.customerNumber ?? '',
      firstName: user.firstName,
      lastName: user.lastName,
      email: user.email,
      phone: (customer ? customer.customerPhoneNumber : user.registeredWithPhoneNumber) ?? '',
    }
  );
}

/**
 * Opens the chat. Earlier conversations come back if the operator has kept their id. Otherwise customer care is told
 * who writes, if that is wanted and known.
 */
export async function openFreshchat(start: ChatStart): Promise<void> {
  const { isLoggedIn, introducesUser, customChatTags, strings } = start;
  if (!isLoggedIn) return showConversations([], strings);
  const { loginNumber } = ApiTokens;
  const { externalId, restoreId, tags } = await getFreshchatSettings();
  if (restoreId && hasValidRestoreId()) {
    await identifyFreshchatUser(externalId, restoreId);
  } else {
    const person = introducesUser ? await findPerson() : undefined;
    if (loginNumber !== ApiTokens.loginNumber) throw new Error('The user logged out while the chat was opened');
    if (!person) return showConversations([], strings);
    await setFreshchatUser(externalId, person);
  }
  showConversations(customChatTags ?? tags ?? [], strings);
}
