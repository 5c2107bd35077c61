import { randomBytes } from 'node:crypto';
import { jwtVerify, SignJWT } from 'jose';
import { localIds } from '@/config/localNetwork';
import type { Clock } from '../world';
import type { Account, Accounts } from './types';

export interface TokenAnswer {
  access_token: string;
  refresh_token: string;
  id_token: string;
  scope: string;
  expires_in: number;
  token_type: 'Bearer';
}

export interface Tokens {
  /** The lifetime of new access tokens in seconds. The app renews a token with less than 13 hours left. */
  lifetime: number;
  /** The tokens after a login. */
  issue(accountId: string, scope?: string): Promise<TokenAnswer>;
  /** New access and identity tokens; undefined if the refresh token is unknown or revoked. */
  renew(refreshToken: string, scope?: string): Promise<TokenAnswer | undefined>;
  revoke(refreshToken: string): void;
  /**
   * The account of the header "Authorization"; undefined if its token is invalid, expired or for another audience.
   */
  accountOf(authorization?: string): Promise<Account | undefined>;
}

const AUDIENCE = 'ravelo';
const STANDARD_SCOPE = 'openid profile offline_access email';
const STANDARD_LIFETIME = 24 * 3600;

/** The keys are generated at each start, so tokens don't outlive the process. */
export const createTokens = (clock: Clock, accounts: Accounts): Tokens => {
  const key = randomBytes(32);
  const refreshTokens = new Map<string, string>();

  const sign = (claims: Record<string, unknown>, aud: string, lifetime: number) => {
    const now = Math.floor(clock.now() / 1000);
    return new SignJWT(claims)
      .setProtectedHeader({ alg: 'HS256', typ: 'JWT' })
      .setAudience(aud)
      .setIssuedAt(now)
      .setExpirationTime(now + lifetime)
      .sign(key);
  };

  const answerFor = async (
    sub: string,
    refreshToken: string,
    scope = STANDARD_SCOPE,
  ): Promise<TokenAnswer> => {
    const { lifetime } = tokens;
    const { email, emailVerified: email_verified, displayName: name } = accounts.find(sub)!;
    return {
      access_token: await sign({ sub, scope }, AUDIENCE, lifetime),
      refresh_token: refreshToken,
      id_token: await sign({ sub, email, email_verified, name }, localIds.loginClient, lifetime),
      scope,
      expires_in: lifetime,
      token_type: 'Bearer',
    };
  };

  const tokens: Tokens = {
    lifetime: STANDARD_LIFETIME,
    issue(accountId, scope) {
      const refreshToken = randomBytes(32).toString('base64url');
      refreshTokens.set(refreshToken, accountId);
      return answerFor(accountId, refreshToken, scope);
    },
    async renew(refreshToken, scope) {
      const accountId = refreshTokens.get(refreshToken);
      return accountId && accounts.find(accountId) ? answerFor(accountId, refreshToken, scope) : undefined;
    },
    revoke: refreshToken => void refreshTokens.delete(refreshToken),
    async accountOf(authorization = '') {
      try {
        const options = { algorithms: ['HS256'], audience: AUDIENCE, currentDate: new Date(clock.now()) };
        const { payload } = await jwtVerify(authorization.replace(/^Bearer /, ''), key, options);
        return accounts.find(payload.sub!);
      } catch {
        return undefined;
      }
    },
  };
  return tokens;
};
