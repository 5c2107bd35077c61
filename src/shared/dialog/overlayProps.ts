import type { ReactNode } from 'react';

export interface OverlayProps {
  isOpen: boolean;
  /** How dark the screen below becomes, from 0 to 1. */
  dimming: number;
  /** Comes in its place instead of rising from below. */
  fades?: boolean;
  /** The id of the view that names it for screen readers. */
  labelledBy?: string;
  /** Asked to close: by the back button, by Escape, by the screen reader's gesture or by a press beside the content. */
  onClose?: () => void;
  /** Not even a tapped notification closes it. */
  mustBeAnswered?: boolean;
  onHidden?: () => void;
  /** Lies at the bottom; made anew each time it opens. */
  children?: ReactNode;
}
