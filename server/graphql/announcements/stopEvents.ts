import type { LineChangeForStop, LineChangeForStopReason } from '@/backend/graphqlOperations';
import { addDays, calendarDayOf, startOfServiceDay, type Line, type Moment, type Stop } from '../../world';
import type { InLanguages } from '../../pages/page';
import type { Context } from '..';
import { translated } from '../texts';
import { cardOf, DAYS_AHEAD, type News } from './cards';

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
  const hasFlex = lines.some(({ isFlex }) => isFlex);
  return {
    from,
    event: {
      __typename: 'NewStopEvent',
      id: `new-stop-${stop.id}`,
      allowPopup: true,
      ...cardOf(title, description, from),
      stopLabel: description,
      zappelLabel: hasFlex
        ? {
            nl: 'Reserveer je rit vooraf.',
            fr: "Réservez votre trajet à l'avance.",
            en: 'Book your ride ahead.',
          }
        : undefined,
      addedLines: lines.map(changeOf(context, 'NEWLY_SERVED')),
    },
  };
};

const removedStop = (stop: Stop, { records }: Context): News => {
  const name = translated(stop.name);
  const description: InLanguages = {
    nl: `Aan **${name.nl}** stopt niets meer.`,
    fr: `Plus rien ne s'arrête à **${name.fr}**.`,
    en: `Nothing calls at **${name.en}** any more.`,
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
      nearbyStopsButton: { nl: 'Haltes in de buurt', fr: 'Arrêts à proximité', en: 'Stops nearby' },
      screenTitle: title,
    },
  };
};

/** The stop gets a better place; one line comes, another goes. */
const changedStop = (stop: Stop, lines: Line[], from: Moment, context: Context): News[] => {
  const title: InLanguages = { nl: 'Halte verandert', fr: "L'arrêt change", en: 'Stop is changing' };
  const moves: InLanguages = {
    nl: 'De halte **verhuist** naar de overkant van het kruispunt.',
    fr: "L'arrêt **déménage** de l'autre côté du carrefour.",
    en: 'The stop **moves** to the other side of the crossing.',
  };
  const otherLines: InLanguages = {
    nl: 'Hier stoppen **andere lijnen**.',
    fr: "**D'autres lignes** s'arrêtent ici.",
    en: '**Other lines** will call here.',
  };
  const { lt, ln } = stop.coordinate;
  const coming = context.world.lines.find(
    line => line.travelType === 'bus' && !line.isFlex && line.state === 'plain' && !lines.includes(line),
  );
  return [
    {
      from,
      event: {
        __typename: 'ChangeStopEvent',
        id: `moved-stop-${stop.id}`,
        allowPopup: true,
        ...cardOf(title, moves, from),
        locationLabel: moves,
        newLocation: { lt: lt + 0.0005, ln: ln + 0.0004 },
        wheelchairAccessibilityLabel: {
          nl: 'De halte wordt **toegankelijk met een rolstoel**.',
          fr: "L'arrêt devient **accessible en fauteuil roulant**.",
          en: 'The stop becomes **accessible by wheelchair**.',
        },
      },
    },
    {
      from,
      event: {
        __typename: 'ChangeStopEvent',
        id: `other-lines-${stop.id}`,
        allowPopup: true,
        ...cardOf(title, otherLines, from),
        changedLinesLabel: otherLines,
        addedLines: (coming ? [coming] : []).map(changeOf(context, 'NEWLY_SERVED')),
        removedLines: lines.slice(-1).map(changeOf(context, 'NO_LONGER_SERVED')),
      },
    },
  ];
};

export const stopNews = (stop: Stop, context: Context): News[] => {
  const { world, records } = context;
  const today = calendarDayOf(records.now);
  const { isRemoved, isNew, isChanged, nextInPlanning } = world.stopOn(stop);
  if (isRemoved) return [removedStop(stop, context)];
  const { lines } = world.stopOn(stop, nextInPlanning ? calendarDayOf(nextInPlanning) : today);
  if (isNew) return [newStop(stop, lines, nextInPlanning, context)];
  return isChanged ? changedStop(stop, lines, startOfServiceDay(addDays(today, DAYS_AHEAD)), context) : [];
};
