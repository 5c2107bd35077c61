import type { ReactNode } from 'react';

export interface MovingProps {
  isShown: boolean;
  from: 'top' | 'bottom';
  onGone: () => void;
  children: ReactNode;
}
