import { useEffect } from 'react';
import { removeUserAttribute, setUserAttribute } from '@/telemetry/bugReporter';

/** Adds these attributes to bug reports as long as they are given; undefined ones are skipped. */
export const useUserAttributes = (attributes: Record<string, string | undefined>) => {
  const text = JSON.stringify(attributes);
  useEffect(() => {
    const present: Record<string, string> = JSON.parse(text);
    for (const [name, value] of Object.entries(present)) setUserAttribute(name, value);
    return () => Object.keys(present).forEach(removeUserAttribute);
  }, [text]);
};
