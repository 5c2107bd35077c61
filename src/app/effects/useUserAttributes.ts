import { useEffect } from 'react';
import { setUserAttribute } from '@/telemetry/bugReporter';

/** Sends these attributes to the bug reporter whenever they change; undefined ones are skipped. */
export const useUserAttributes = (attributes: Record<string, string | undefined>) => {
  const text = JSON.stringify(attributes);
  useEffect(() => {
    const present: Record<string, string> = JSON.parse(text);
    for (const [name, value] of Object.entries(present)) setUserAttribute(name, value);
  }, [text]);
};
