const LAST_UNSUPPORTED = 12;

export const isSystemUnsupported = (system: string, version: number | string) =>
  system === 'ios' && parseInt(String(version), 10) <= LAST_UNSUPPORTED;
