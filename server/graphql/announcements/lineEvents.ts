import type { StopChangeForLine, StopChangeForLineReason } from '@/backend/graphqlOperations';
import {
  addDays,
  calendarDayOf,
  startOfServiceDay,
  timeOfDay,
  type Line,
  type Moment,
  type Stop,
} from '../../world';
import type { InLanguages } from '../../pages/page';
import type { Context } from '../context';
import type { Records } from '../records';
import { alternativesTo } from '../lines';
import { translated } from '../texts';
import { bookAhead, cardOf, DAYS_AHEAD, type News } from './cards';

const reasons: Partial<Record<StopChangeForLineReason, InLanguages>> = {
  NEWLY_SERVED: { nl: 'Wordt voortaan bediend', fr: 'Désormais desservi', en: 'Served from now on' },
  NO_LONGER_SERVED: { nl: 'Niet meer bediend', fr: "N'est plus desservi", en: 'No longer served' },
};

const newTimetable: InLanguages = {
  nl: 'Er is een **nieuwe dienstregeling**.',
  fr: 'Il y a un **nouvel horaire**.',
  en: 'There is a **new timetable**.',
};

const newLine = (line: Line, from: Moment | undefined, { records }: Context): News => {
  const destination = translated(line.destination);
  const title: InLanguages = { nl: 'Nieuwe lijn', fr: 'Nouvelle ligne', en: 'New line' };
  const description: InLanguages = {
    nl: `Lijn **${line.numberPublic}** rijdt naar **${destination.nl}**.`,
    fr: `La ligne **${line.numberPublic}** va à **${destination.fr}**.`,
    en: `Line **${line.numberPublic}** runs to **${destination.en}**.`,
  };
  return {
    from,
    event: {
      __typename: 'NewLineEvent',
      id: `new-line-${line.id}`,
      timestamp: new Date(from ?? records.now).toISOString(),
      allowPopup: true,
      ...cardOf(title, description, from),
      lineLabel: description,
      routeLabel: translated(line.description),
      ...(line.isFlex ? { zappelLabel: bookAhead } : { timetableLabel: newTimetable }),
    },
  };
};

const removedLine = (line: Line, { world, records }: Context): News => {
  const title: InLanguages = { nl: 'Lijn afgeschaft', fr: 'Ligne supprimée', en: 'Line discontinued' };
  const description: InLanguages = {
    nl: `Lijn **${line.numberPublic}** rijdt niet meer.`,
    fr: `La ligne **${line.numberPublic}** ne circule plus.`,
    en: `Line **${line.numberPublic}** no longer runs.`,
  };
  const hasOthers =
    line.replacementIds.length || alternativesTo(world, line, calendarDayOf(records.now)).length;
  return {
    event: {
      __typename: 'RemoveLineEvent',
      id: `removed-line-${line.id}`,
      timestamp: new Date(records.now).toISOString(),
      allowPopup: true,
      ...cardOf(title, description),
      lineLabel: description,
      screenTitle: title,
      alternativeLinesButton: hasOthers
        ? { nl: 'Andere lijnen', fr: 'Autres lignes', en: 'Other lines' }
        : undefined,
    },
  };
};

/** When the planned changes of lines start. */
const changeMoment = ({ now }: Records) => startOfServiceDay(addDays(calendarDayOf(now), DAYS_AHEAD));

/** The stops that the line has stopped serving by then. */
export const removedStopIds = (line: Line, at: Moment, { world, records }: Context): string[] =>
  world.lineOn(line).isChanged && at >= changeMoment(records) ? line.stopIds.slice(1, 2) : [];

/** The line gets a new number and colours, one more stop, and skips another one. */
const changedLine = (line: Line, context: Context): News => {
  const { world, records } = context;
  const from = changeMoment(records);
  const last = world.stop(line.stopIds.at(-1)!)!;
  const beyond = world
    .nearestStops(last.coordinate, 1500)
    .map(({ stop }) => stop)
    .find(({ id, state }) => state === 'plain' && !line.stopIds.includes(id));
  const removed = removedStopIds(line, from, context).flatMap(id => world.stop(id) ?? []);
  const changeOf =
    (reason: StopChangeForLineReason) =>
    (stop: Stop): StopChangeForLine => ({
      stop: records.stop(stop),
      reason,
      reasonLabel: reasons[reason],
    });
  const number = `1${line.numberPublic}`;
  const title: InLanguages = { nl: 'Lijn verandert', fr: 'La ligne change', en: 'Line is changing' };
  const description: InLanguages = {
    nl: `Lijn **${line.numberPublic}** wordt lijn **${number}**.`,
    fr: `La ligne **${line.numberPublic}** devient la ligne **${number}**.`,
    en: `Line **${line.numberPublic}** becomes line **${number}**.`,
  };
  const { backgroundColor } = line.colors;
  return {
    from,
    event: {
      __typename: 'ChangeLineEvent',
      id: `changed-line-${line.id}`,
      timestamp: new Date(from).toISOString(),
      allowPopup: true,
      ...cardOf(title, description, from),
      routeLabel: {
        nl: 'De lijn krijgt een **andere route**.',
        fr: 'La ligne suit un **autre itinéraire**.',
        en: 'The line takes **another route**.',
      },
      timetableLabel: newTimetable,
      oldLinePublicNr: line.numberPublic,
      oldLineColors: line.colors,
      oldLineDescription: records.nameOf(line.description),
      newLinePublicNr: number,
      newLineColors: {
        backgroundColor: '#FFFFFF',
        backgroundBorderColor: backgroundColor,
        foregroundColor: backgroundColor,
        foregroundBorderColor: backgroundColor,
      },
      newLineDescription: records.nameOf(line.description),
      addedStops: (beyond ? [beyond] : []).map(changeOf('NEWLY_SERVED')),
      removedStops: removed.map(changeOf('NO_LONGER_SERVED')),
    },
  };
};

/** Rides that are cancelled in the next 90 minutes. */
const cancellations = (line: Line, { world, records }: Context): News[] => {
  const soon = records.now + 90 * 60_000;
  const times = world
    .ridesOf(line)
    .filter(({ isCancelled, start, end }) => isCancelled && end > records.now && start < soon)
    .map(({ start }) => timeOfDay(start));
  if (!times.length) return [];
  const list = times.join(', ');
  const disturbanceDescription: InLanguages = {
    nl: `Deze ritten vallen uit: ${list}.`,
    fr: `Ces trajets sont supprimés : ${list}.`,
    en: `These rides are cancelled: ${list}.`,
  };
  const disturbanceBadge: InLanguages = { nl: 'Vandaag', fr: "Aujourd'hui", en: 'Today' };
  return [{ event: { __typename: 'Disturbance', disturbanceDescription, disturbanceBadge } }];
};

export const lineNews = (line: Line, context: Context): News[] => {
  const { isRemoved, isNew, isChanged, nextInPlanning } = context.world.lineOn(line);
  if (isRemoved) return [removedLine(line, context)];
  return [
    ...cancellations(line, context),
    ...(isNew ? [newLine(line, nextInPlanning, context)] : []),
    ...(isChanged ? [changedLine(line, context)] : []),
  ];
};
