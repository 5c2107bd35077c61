import { AccessibilityFocuser } from '@/shared/AccessibilityFocuser';
import { LineHeader } from '@/signs/LineHeader';
import type { Subject } from '../changes/kinds';
import { SimpleStopBar } from './SimpleStopBar';

/** The stop or line of the screen. Screen readers start with it. */
export const SubjectBar = ({ stop, line }: Subject) => (
  <AccessibilityFocuser>
    {stop ? (
      <SimpleStopBar stopId={stop.id} title={stop.name ?? ''} stop={stop} />
    ) : (
      <LineHeader line={line} />
    )}
  </AccessibilityFocuser>
);
