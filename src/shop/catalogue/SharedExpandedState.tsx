import { createContext, useContext, useMemo, useState, type ReactNode } from 'react';

interface SharedExpandedState {
  expandedElementKey?: string;
  setExpandedElementKey: (key?: string) => void;
}

export const SharedExpandedStateContext = createContext<SharedExpandedState>({
  setExpandedElementKey: () => {},
});
SharedExpandedStateContext.displayName = 'SharedExpandedStateContext';

/** Allows only one of the cards inside to be expanded. */
export const SharedExpandedStateProvider = ({ children }: { children: ReactNode }) => {
  const [expandedElementKey, setExpandedElementKey] = useState<string>();
  const value = useMemo(() => ({ expandedElementKey, setExpandedElementKey }), [expandedElementKey]);
  return <SharedExpandedStateContext value={value}>{children}</SharedExpandedStateContext>;
};

/** Expanding a card collapses the others. */
export const useSharedExpandedState = (key: string) => {
  const { expandedElementKey, setExpandedElementKey } = useContext(SharedExpandedStateContext);
  const isExpanded = expandedElementKey === key;
  const setIsExpanded = (expanded: boolean) => {
    if (expanded !== isExpanded) setExpandedElementKey(expanded ? key : undefined);
  };
  return { isExpanded, setIsExpanded };
};
