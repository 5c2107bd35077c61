import { useEffect } from 'react';
import { setUserAttribute } from '@/telemetry/bugReporter';

/** Tells the bug reporter these facts now, and again whenever one of them changes; an absent one is left out. */
export const useUserAttributes = (attributes: Record<string, string | undefined>) => {
  const text = JSON.stringify(attributes);
  useEffect(() => {
    const present: Record<string, string> = JSON.parse(text);
    for (const [name, value] of Object.entries(present)) setUserAttribute(name, value);
  }, [text]);
};
