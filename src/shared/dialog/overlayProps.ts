import type { ReactNode } from 'react';

export interface OverlayProps {
  isOpen: boolean;
  /** The opacity of the shade over the screen, from 0 to 1. */
  dimming: number;
  /** Fades in instead of sliding up. */
  fades?: boolean;
  /** The id of the view that contains the title, for screen readers. */
  labelledBy?: string;
  /** Called by the back button, Escape, the screen reader's escape gesture and a press outside. */
  onClose?: () => void;
  /** Stays open even when a notification is tapped. */
  mustBeAnswered?: boolean;
  onHidden?: () => void;
  /** Placed at the bottom; remounted each time it opens. */
  children?: ReactNode;
}
