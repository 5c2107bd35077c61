import { createContext } from 'react';

interface PressableCard {
  name: string;
  isExpanded: boolean;
  onPress: () => void;
}

/** In a browser the title is the button instead of the whole card, since buttons can't be nested. */
export const CardContext = createContext<PressableCard | undefined>(undefined);
CardContext.displayName = 'CardContext';
