import type { LineChangeForStop, LineChangeForStopReason } from '@/backend/graphqlOperations';
import { addDays, calendarDayOf, startOfServiceDay, type Line, type Moment, type Stop } from '../../world';
import type { InLanguages } from '../../pages/page';
import type { Context } from '../context';
import { joined, translated } from '../texts';
import { bookAhead, cardOf, DAYS_AHEAD, type News } from './cards';

/** In metres: the radius in which the app searches other stops. */
const WALK = 500;

const reasons: Partial<Record<LineChangeForStopReason, InLanguages>> = {
  NEWLY_SERVED: { nl: 'Stopt voortaan hier', fr: "S'arrête désormais ici", en: 'Now calls here' },
  NO_LONGER_SERVED: { nl: 'Stopt hier niet meer', fr: "Ne s'arrête plus ici", en: 'No longer calls here' },
};

const changeOf =
  ({ records }: Context, reason: LineChangeForStopReason) =>
  (line: Line): LineChangeForStop => ({
    line: records.line(line),
    reason,
    reasonLabel: reasons[reason],
  });

const newStop = (stop: Stop, lines: Line[], from: Moment | undefined, context: Context): News => {
  const name = translated(stop.name);
  const description: InLanguages = {
    nl: `**${name.nl}** is een nieuwe halte.`,
    fr: `**${name.fr}** est un nouvel arrêt.`,
    en: `**${name.en}** is a new stop.`,
  };
  const title: InLanguages = { nl: 'Nieuwe halte', fr: 'Nouvel arrêt', en: 'New stop' };
  return {
    from,
    event: {
      __typename: 'NewStopEvent',
      id: `new-stop-${stop.id}`,
      allowPopup: true,
      ...cardOf(title, description, from),
      stopLabel: description,
      zappelLabel: lines.some(({ isFlex }) => isFlex) ? bookAhead : undefined,
      addedLines: lines.map(changeOf(context, 'NEWLY_SERVED')),
    },
  };
};

const removedStop = (stop: Stop, { world, records }: Context): News => {
  const hasNeighbours = world.nearestStops(stop.coordinate, WALK).length > 1;
  const name = translated(stop.name);
  const description: InLanguages = {
    nl: `Aan **${name.nl}** stopt niets meer.`,
    fr: `Plus rien ne s'arrête à **${name.fr}**.`,
    en: `Nothing stops at **${name.en}** any more.`,
  };
  const title: InLanguages = {
    nl: 'Halte afgeschaft',
    fr: 'Arrêt supprimé',
    en: 'Stop taken out of service',
  };
  return {
    event: {
      __typename: 'RemoveStopEvent',
      id: `removed-stop-${stop.id}`,
      allowPopup: true,
      timestamp: new Date(records.now).toISOString(),
      ...cardOf(title, description),
      stopLabel: description,
      nearbyStopsButton: hasNeighbours
        ? { nl: 'Haltes in de buurt', fr: 'Arrêts à proximité', en: 'Stops nearby' }
        : undefined,
      screenTitle: title,
    },
  };
};

/** The stop gets a new name and position, flexible transport is added and a bus line removed. */
const changedStop = (stop: Stop, lines: Line[], from: Moment, context: Context): News[] => {
  const title: InLanguages = { nl: 'Halte verandert', fr: "L'arrêt change", en: 'Stop is changing' };
  const name = joined(translated(stop.name), { nl: ' Noord', fr: ' Nord', en: ' Noord' });
  const moves: InLanguages = {
    nl: 'De halte **verhuist** naar de overkant van het kruispunt.',
    fr: "L'arrêt **déménage** de l'autre côté du carrefour.",
    en: 'The stop **moves** to the other side of the junction.',
  };
  const linesTitle: InLanguages = { nl: 'Andere lijnen', fr: "D'autres lignes", en: 'Other lines' };
  const otherLines: InLanguages = {
    nl: 'Hier stoppen **andere lijnen**.',
    fr: "**D'autres lignes** s'arrêtent ici.",
    en: '**Other lines** will call here.',
  };
  const { lt, ln } = stop.coordinate;
  const coming = context.world.lines.filter(({ isFlex, directionCode }) => isFlex && directionCode === 1);
  const going = lines.filter(({ travelType }) => travelType === 'bus').slice(-1);
  return [
    {
      from,
      event: {
        __typename: 'ChangeStopEvent',
        id: `moved-stop-${stop.id}`,
        allowPopup: true,
        ...cardOf(title, moves, from),
        nameLabel: joined({ nl: 'Nieuwe naam: **', fr: 'Nouveau nom : **', en: 'New name: **' }, name, '**'),
        locationLabel: moves,
        newLocation: { lt: lt + 0.0005, ln: ln + 0.0004 },
        wheelchairAssistanceAccessibilityLabel: {
          nl: 'De bestuurder **helpt** wie met een rolstoel opstapt.',
          fr: 'Le conducteur **aide** les voyageurs en fauteuil roulant.',
          en: 'The driver **helps** travellers in a wheelchair.',
        },
        wheelchairAccessibilityLabel: {
          nl: 'De halte wordt **toegankelijk met een rolstoel**.',
          fr: "L'arrêt devient **accessible en fauteuil roulant**.",
          en: 'The stop becomes **accessible by wheelchair**.',
        },
        visualAccessibilityLabel: {
          nl: 'Er komen **voelbare tegels**.',
          fr: 'Des **dalles podotactiles** sont installées.',
          en: 'There will be **tactile paving**.',
        },
      },
    },
    {
      from,
      event: {
        __typename: 'ChangeStopEvent',
        id: `other-lines-${stop.id}`,
        allowPopup: true,
        ...cardOf(linesTitle, otherLines, from),
        changedLinesLabel: otherLines,
        addedLines: coming.map(changeOf(context, 'NEWLY_SERVED')),
        removedLines: going.map(changeOf(context, 'NO_LONGER_SERVED')),
      },
    },
  ];
};

/** The stop is replaced by another one. */
const movedStop = (successor: Stop, from: Moment): News => {
  const title: InLanguages = { nl: 'Halte verhuist', fr: "L'arrêt déménage", en: 'Stop is moving' };
  const moves: InLanguages = {
    nl: `De halte **verhuist** en krijgt nummer **${successor.id}**.`,
    fr: `L'arrêt **déménage** et reçoit le numéro **${successor.id}**.`,
    en: `The stop **moves** and gets number **${successor.id}**.`,
  };
  return {
    from,
    event: {
      __typename: 'ChangeStopEvent',
      id: `next-stop-${successor.id}`,
      allowPopup: true,
      ...cardOf(title, moves, from),
      locationLabel: moves,
      newLocation: successor.coordinate,
    },
  };
};

export const stopNews = (stop: Stop, context: Context): News[] => {
  const { world, records } = context;
  const today = calendarDayOf(records.now);
  const tomorrow = addDays(today, 1);
  const { isRemoved, isNew, isChanged, nextInPlanning, redirectId } = world.stopOn(stop);
  if (isRemoved) return [removedStop(stop, context)];
  const successor = world.stop((!redirectId && world.stopOn(stop, tomorrow).redirectId) || '');
  if (successor) return [movedStop(successor, startOfServiceDay(tomorrow))];
  const { lines } = world.stopOn(stop, nextInPlanning ? calendarDayOf(nextInPlanning) : today);
  if (isNew) return [newStop(stop, lines, nextInPlanning, context)];
  return isChanged ? changedStop(stop, lines, startOfServiceDay(addDays(today, DAYS_AHEAD)), context) : [];
};
