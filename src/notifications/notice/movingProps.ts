import type { ReactNode } from 'react';

export interface MovingProps {
  isShown: boolean;
  onGone: () => void;
  children: ReactNode;
}
