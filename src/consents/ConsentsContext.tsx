import { createContext, useMemo, useState, type ReactNode } from 'react';

/** Whether the consents are being asked: other dialogs wait for it. */
export const ConsentsContext = createContext({
  isShowingConsents: false,
  setIsShowingConsents: (_isShowing: boolean) => {},
});
ConsentsContext.displayName = 'ConsentsContext';

export const ConsentsProvider = ({ children }: { children?: ReactNode }) => {
  const [isShowingConsents, setIsShowingConsents] = useState(false);
  const value = useMemo(() => ({ isShowingConsents, setIsShowingConsents }), [isShowingConsents]);
  return <ConsentsContext value={value}>{children}</ConsentsContext>;
};
