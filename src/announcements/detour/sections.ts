import type { DetourSection, DetourV2, Line, Stop } from '@/backend/graphqlOperations';
import type { TextKey } from '@/utils/translate';
import { isPresent } from '@/utils/typeGuards';

/** The effects of a detour on one line. */
export interface Impact {
  line: Line;
  canceledStops: Stop[];
  otherStops: Stop[];
  isOpen: boolean;
}

interface Group {
  title: TextKey;
  impacts: Impact[];
}

/**
 * The line from which the detour was opened comes first and is expanded. Without one, the section is expanded if it
 * is the only one.
 */
export const groupImpacts = (detour: DetourV2, lineId?: string): Group[] => {
  const sections = detour.sections ?? [];
  const stopsOf = (ids?: string[] | null) =>
    (ids ?? []).map(id => detour.affectedStops?.find(stop => stop.id === id)).filter(isPresent);
  const impactOf =
    (isOpen: boolean) =>
    ({ lineId: id, canceledStopIds, replacementAndTemporaryStopIds }: DetourSection): Impact[] => {
      const line = detour.affectedLines?.find(one => one.id === id);
      if (!line) return [];
      const canceledStops = stopsOf(canceledStopIds);
      return [{ line, canceledStops, otherStops: stopsOf(replacementAndTemporaryStopIds), isOpen }];
    };

  const isOwn = (section: DetourSection) => !lineId || section.lineId === lineId;
  const own = sections.filter(isOwn).flatMap(impactOf(!!lineId || sections.length === 1));
  const others = sections.filter(section => !isOwn(section)).flatMap(impactOf(false));
  const groups: Group[] = [
    { title: 'detour_screen_impact_on_your_line', impacts: own },
    { title: 'detour_screen_impact_on_other_lines', impacts: others },
  ];
  return groups.filter(({ impacts }) => impacts.length);
};
