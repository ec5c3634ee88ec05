import type { ChangeUsernameAndPasswordError } from '@/foundation/vocabulary';
import type { ChangeCredentialsRefusal } from '@/session/queries/generated/user';

/** Why the server refused a new password or a new login e-mail; nothing for a failure of another kind. */
export function getRefusal(error: unknown): ChangeUsernameAndPasswordError | undefined {
  const { data } = (error ?? {}) as { data?: Partial<ChangeCredentialsRefusal> | null };
  return data?.changeUsernameAndPasswordResponse;
}
