import { createHash, randomBytes } from 'node:crypto';

interface Login {
  accountId: string;
  challenge: string;
  redirectUri: string;
  scope?: string;
}

const LIFETIME = 10 * 60_000;

/** Authorisation codes. Each can be used once, with the matching PKCE verifier. */
export const createCodes = (now: () => number) => {
  const logins = new Map<string, Login & { until: number }>();
  return {
    give(login: Login) {
      const code = randomBytes(24).toString('base64url');
      logins.set(code, { ...login, until: now() + LIFETIME });
      return code;
    },
    take(code: string, verifier: string, redirectUri: string): Login | undefined {
      const login = logins.get(code);
      logins.delete(code);
      const challenge = createHash('sha256').update(verifier).digest('base64url');
      const fits = login?.challenge === challenge && login.redirectUri === redirectUri && login.until > now();
      return fits ? login : undefined;
    },
  };
};

export type Codes = ReturnType<typeof createCodes>;
