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

/**
 * What a refusal says. Only the server's own, which is JSON, may end a login: a firewall or a hotel's network answers
 * with the same status and a page.
 */
export const reasonOf = (status: number, answer: Record<string, unknown>) =>
  Object.keys(answer).length
    ? `Request failed with status code ${status}`
    : `Something else than the server answered with status ${status}`;

export const tokensFrom = (answer: Record<string, unknown>) =>
  ({
    accessToken: answer.access_token,
    refreshToken: answer.refresh_token,
    idToken: answer.id_token,
    scope: answer.scope,
    expiresIn: answer.expires_in,
    tokenType: answer.token_type,
  }) as Tokens;
