import { createContext } from 'react';

interface PressableCard {
  name: string;
  isExpanded: boolean;
  onPress: () => void;
}

/** In a browser the title is the card's button: the card itself holds further buttons, so it can't be one. */
export const CardContext = createContext<PressableCard | undefined>(undefined);
CardContext.displayName = 'CardContext';
