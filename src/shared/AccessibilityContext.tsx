import { createContext, useEffect, useMemo, useState, type ReactNode } from 'react';
import { addScreenReaderListener, isScreenReaderEnabled } from '@/device/screenReader';

export const AccessibilityContext = createContext({ screenReaderEnabled: false });
AccessibilityContext.displayName = 'AccessibilityContext';

/** Provides whether a screen reader is running. */
export const AccessibilityProvider = ({ children }: { children?: ReactNode }) => {
  const [screenReaderEnabled, setEnabled] = useState(false);

  useEffect(() => {
    void isScreenReaderEnabled().then(setEnabled);
    return addScreenReaderListener(setEnabled);
  }, []);

  const value = useMemo(() => ({ screenReaderEnabled }), [screenReaderEnabled]);
  return <AccessibilityContext value={value}>{children}</AccessibilityContext>;
};
