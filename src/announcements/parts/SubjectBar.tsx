import { AccessibilityFocuser } from '@/shared/AccessibilityFocuser';
import { LineHeader } from '@/signs/LineHeader';
import type { Subject } from '../changes/kinds';
import { SimpleStopBar } from './SimpleStopBar';

/** The stop or the line that a screen is about. Screen readers begin here. */
export const SubjectBar = ({ stop, line }: Subject) => (
  <AccessibilityFocuser>
    {stop ? (
      <SimpleStopBar stopId={stop.id} title={stop.name ?? ''} stop={stop} />
    ) : (
      <LineHeader line={line} />
    )}
  </AccessibilityFocuser>
);
