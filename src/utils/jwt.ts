interface Claims {
  /** The user's id at the identity provider. */
  sub?: string;
  /** In seconds since 1970. */
  exp?: number;
}

/** Reads the payload of a JSON Web Token without checking the signature, which is the server's task. */
export const readClaims = (token: string): Claims | undefined => {
  try {
    const payload = (token.split('.')[1] ?? '').replaceAll('-', '+').replaceAll('_', '/');
    const bytes = Uint8Array.from(atob(payload), character => character.charCodeAt(0));
    const { sub, exp } = JSON.parse(new TextDecoder().decode(bytes)) as Record<string, unknown>;
    return {
      sub: typeof sub === 'string' ? sub : undefined,
      exp: typeof exp === 'number' ? exp : undefined,
    };
  } catch {
    return undefined;
  }
};
