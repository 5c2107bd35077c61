/** The provider may omit any of them. */
export interface Tokens {
  accessToken?: string;
  refreshToken?: string;
  idToken?: string;
  scope?: string;
  expiresIn?: number;
  tokenType?: string;
}

/** Empty if the answer isn't JSON. Its text may contain a token, so it is never part of an error. */
export const readAnswer = (text: string): Record<string, unknown> => {
  try {
    return Object(JSON.parse(text)) as Record<string, unknown>;
  } catch {
    return {};
  }
};

/**
 * Only the provider's own answer, which is JSON, may end a login: firewalls and public Wi-Fi can answer with the same
 * status and a web page.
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
