import { ApiTokens, type ITokens } from '@/session/login/tokens';

const invalid = '123';
const otherInvalid = '1234';

const allInvalid = (token: string, expiresAt: number): ITokens => ({
  accessToken: token,
  refreshToken: token,
  idToken: token,
  expiresAt,
});

const isWhole = ({ accessToken, refreshToken, idToken, expiresAt }: ITokens) =>
  Boolean(accessToken && refreshToken && idToken && expiresAt);

/** Stores changed tokens and answers with them. Fails when nobody is logged in. */
async function replace(change: (tokens: ITokens) => ITokens): Promise<ITokens> {
  const tokens = await ApiTokens.get();
  return isWhole(tokens) ? ApiTokens.set(change(tokens)) : tokens;
}

export const makeTokenInvalid = () => replace((tokens) => ({ ...tokens, accessToken: invalid }));

export const makeAllTokenInvalid = () => replace(() => allInvalid(invalid, 1));

/** Two changes at once, the second before the first is stored. */
export const makeAllTokenDataInvalid = () =>
  replace(() => {
    ApiTokens.set(allInvalid(invalid, 1));
    return allInvalid(otherInvalid, 2);
  });

/** Held in memory alone: a restart brings the stored time back. */
export const expireToken = async () => ApiTokens.set({ ...(await ApiTokens.get()), expiresAt: 1 });

export const deleteToken = () => ApiTokens.delete();
