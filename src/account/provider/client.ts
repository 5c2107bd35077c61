import { CryptoDigestAlgorithm, digest, getRandomValues } from 'expo-crypto';
import { openLogin } from '@/device/browser';
import { base64Url } from '@/utils/base64Url';
import { request } from '@/utils/http';
import { keepDuring, type LoginAttempt } from './attempt';
import { returnAddress } from './returnAddress';
import { readAnswer, reasonOf, tokensFrom } from './tokens';

/** Uses the provider's error code as its name, by which the request links recognise a rejected token. */
class ProviderError extends Error {
  constructor(
    override readonly name: string,
    message: string,
    readonly status: number,
  ) {
    super(message);
  }
}

const challengeFor = async (verifier: string) =>
  base64Url(new Uint8Array(await digest(CryptoDigestAlgorithm.SHA256, new TextEncoder().encode(verifier))));

/** Client of the identity provider (OAuth 2): login with authorisation code and PKCE, refresh, revocation. */
export const createProviderClient = (domain: string, clientId: string, timeout: number) => {
  const origin = domain.includes('://') ? domain : `https://${domain}`;

  const call = async (path: string, body: Record<string, string>) => {
    const { status, text } = await request(origin + path, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ client_id: clientId, ...body }),
      timeout,
      answersRefusals: true,
    });
    const answer = readAnswer(text);
    if (status < 400) return answer;
    const { error = 'ProviderError', error_description: reason } = answer;
    throw new ProviderError(String(error), String(reason ?? reasonOf(status, answer)), status);
  };

  /** Exchanges the address to which the login page has redirected for tokens. */
  const finish = async (address: string, { verifier, state }: LoginAttempt) => {
    const given = new URLSearchParams(address.split('?')[1]?.split('#')[0]);
    const code = given.get('code');
    // An answer to a login that this app didn't start must be ignored.
    if (!code || given.get('state') !== state) throw new Error('The login was refused.');
    return tokensFrom(
      await call('/oauth/token', {
        grant_type: 'authorization_code',
        code,
        code_verifier: verifier,
        redirect_uri: returnAddress(),
      }),
    );
  };

  return {
    authorize: async (parameters: Record<string, string>) => {
      const verifier = base64Url(getRandomValues(new Uint8Array(32)));
      const state = base64Url(getRandomValues(new Uint8Array(16)));
      const attempt = { verifier, state };
      const redirect_uri = returnAddress();
      const query = new URLSearchParams({
        ...parameters,
        response_type: 'code',
        client_id: clientId,
        redirect_uri,
        state,
        code_challenge: await challengeFor(verifier),
        code_challenge_method: 'S256',
      });
      const login = await keepDuring(openLogin(`${origin}/authorize?${query}`, redirect_uri), attempt);
      if (login.type === 'cancel') throw new Error('The login was cancelled.');
      return finish(login.url, attempt);
    },
    finish,
    refreshToken: async (refreshToken: string, scope: string) =>
      tokensFrom(
        await call('/oauth/token', { grant_type: 'refresh_token', refresh_token: refreshToken, scope }),
      ),
    revoke: async (refreshToken: string) => {
      await call('/oauth/revoke', { token: refreshToken });
    },
  };
};

export type ProviderClient = ReturnType<typeof createProviderClient>;
