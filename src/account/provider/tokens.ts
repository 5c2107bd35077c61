/** What the identity provider hands out; which of them it gives is its own choice. */
export interface Tokens {
  accessToken?: string;
  refreshToken?: string;
  idToken?: string;
  scope?: string;
  expiresIn?: number;
  tokenType?: string;
}

/** An answer that is no JSON says nothing; its text may hold a token and goes into no error. */
export const readAnswer = (text: string): Record<string, unknown> => {
  try {
    return Object(JSON.parse(text)) as Record<string, unknown>;
  } catch {
    return {};
  }
};

export const tokensFrom = (answer: Record<string, unknown>) =>
  ({
    accessToken: answer.access_token,
    refreshToken: answer.refresh_token,
    idToken: answer.id_token,
    scope: answer.scope,
    expiresIn: answer.expires_in,
    tokenType: answer.token_type,
  }) as Tokens;
