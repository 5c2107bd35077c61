import type {
  Announcements,
  QueryLineAnnouncementsArgs,
  QueryStopAnnouncementsArgs,
} from '@/backend/graphqlOperations';
import type { Detour, Moment } from '../../world';
import type { InLanguages } from '../../pages/page';
import type { Context } from '../context';
import { momentFrom } from '../moments';
import type { News } from './cards';
import { announcedDetour, detourQueries } from './detours';
import { lineNews } from './lineEvents';
import { stopNews } from './stopEvents';

const one: InLanguages = { nl: 'Belangrijke melding', fr: 'Message important', en: 'Important announcement' };
const several: InLanguages = {
  nl: 'Belangrijke meldingen',
  fr: 'Messages importants',
  en: 'Important announcements',
};

/** Current announcements, and future ones. */
const announce = (detours: Detour[], news: News[], at: Moment, context: Context): Announcements => {
  const all: News[] = [
    ...detours
      .filter(({ to }) => to > at)
      .map(detour => ({ event: announcedDetour(detour, at, context), from: detour.from })),
    ...news,
  ];
  const isActive = ({ from }: News) => from === undefined || from <= at;
  const active = all.filter(isActive).map(({ event }) => event);
  const future = all.filter(item => !isActive(item)).map(({ event }) => event);
  const bannerCount = active.length || future.length;
  return {
    bannerCount,
    banner: bannerCount ? (bannerCount === 1 ? one : several) : undefined,
    active,
    future,
    timestamp: new Date(at).toISOString(),
  };
};

export const announcementQueries = {
  ...detourQueries,

  stopAnnouncements(_: unknown, { input }: QueryStopAnnouncementsArgs, context: Context) {
    const { world, records } = context;
    const stop = world.stop(input.stopId);
    const detours = world.detours().filter(({ stopIds }) => stopIds.includes(input.stopId));
    return (
      stop && announce(detours, stopNews(stop, context), momentFrom(input.timestamp, records.now), context)
    );
  },

  lineAnnouncements(_: unknown, { input }: QueryLineAnnouncementsArgs, context: Context) {
    const { world, records } = context;
    const line = world.line(input.lineId);
    const detours = world.detours().filter(({ lineIds }) => lineIds.includes(input.lineId));
    return (
      line && announce(detours, lineNews(line, context), momentFrom(input.timestamp, records.now), context)
    );
  },
};
