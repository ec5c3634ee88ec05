import type { LoginUser } from '../../../foundation/records';
import type { StringTypes } from '../../../localization';
import { hasValidRestoreId } from '../../../platform/chat';
import type { Customer } from '../../../session/api/generated/customer';
import {
  getFreshchatSettings,
  identifyFreshchatUser,
  setFreshchatUser,
  showConversations,
} from '../../../session/chat';

interface ChatStart {
  isLoggedIn: boolean;
  user?: LoginUser | null;
  customer?: Customer | null;
  /** Replaces the tags that the operator keeps for the person. */
  customChatTags?: readonly string[];
  strings: StringTypes;
}

/** Opens the conversations, with those from before wherever the person can be told. */
export async function openFreshchat({ isLoggedIn, user, customer, customChatTags, strings }: ChatStart): Promise<void> {
  if (!isLoggedIn) return showConversations([], strings);
  const { externalId, restoreId, tags } = await getFreshchatSettings();
  if (restoreId && hasValidRestoreId()) {
    await identifyFreshchatUser(externalId, restoreId);
  } else if (user) {
    await setFreshchatUser(externalId, {
      customerNumber: customer?.customerNumber ?? '',
      firstName: user.firstName,
      lastName: user.lastName,
      email: user.email,
      phone: (customer ? customer.customerPhoneNumber : user.registeredWithPhoneNumber) ?? '',
    });
  } else {
    return showConversations([], strings);
  }
  showConversations(customChatTags ?? tags ?? [], strings);
}
