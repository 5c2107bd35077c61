import type { Badge, BadgeType } from '@/backend/graphqlOperations';
import type { InLanguages } from '../pages/page';
import { instant, type Detour, type LineOnDay, type Moment, type StopOnDay } from '../world';
import { joined, longDate } from './texts';

const badge = (badgeType: BadgeType, label: InLanguages, more: Partial<Badge> = {}): Badge => ({
  label,
  accessibilityLabel: label,
  badgeType,
  ...more,
});

const isNew: InLanguages = { nl: 'Nieuw', fr: 'Nouveau', en: 'New' };
const isChanging: InLanguages = { nl: 'Wijziging', fr: 'Changement', en: 'Changing' };
const isGone: InLanguages = { nl: 'Afgeschaft', fr: 'Supprimé', en: 'Discontinued' };
const isMoved: InLanguages = { nl: 'Nieuw nummer', fr: 'Nouveau numéro', en: 'New number' };
const isSkipped: InLanguages = { nl: 'Niet bediend', fr: 'Non desservi', en: 'Not served' };
const wasRebuilt: InLanguages = { nl: 'Vernieuwd perron', fr: 'Quai rénové', en: 'Renewed platform' };
const until: InLanguages = { nl: ' tot ', fr: " jusqu'au ", en: ' until ' };

/** `detour` is only given if no line serves the stop because of it. */
export const stopBadges = (stop: StopOnDay, now: Moment, detour?: Detour): Badge[] => {
  if (stop.isRemoved) return [badge('RED', isGone)];
  if (stop.redirectId) return [badge('GREY', isMoved)];
  const badges: Badge[] = [];
  if (detour) {
    badges.push(
      badge('RED', isSkipped, {
        accessibilityLabel: joined(isSkipped, until, longDate(detour.to)),
        validUntil: instant(detour.to),
      }),
    );
  }
  if (stop.isNew) badges.push(badge('GREEN', isNew, { views: ['STOP', 'SEARCH', 'NEARBY_STOP'] }));
  if (stop.isChanged) {
    // Expired badges are only removed at night, so the app has to check their dates.
    badges.push(
      badge('GREEN', wasRebuilt, { validUntil: instant(now - 3_600_000) }),
      badge('BLUE', isChanging),
    );
  }
  return badges;
};

export const lineBadges = (line: LineOnDay): Badge[] => {
  if (line.isRemoved) return [badge('RED', isGone)];
  if (line.isNew) return [badge('GREEN', isNew)];
  return line.isChanged ? [badge('BLUE', isChanging, { views: ['LINE', 'SEARCH', 'FAVORITES'] })] : [];
};

/** For places with a single badge, where the app doesn't check its date. */
export const firstValid = (badges: Badge[], now: Moment): Badge | undefined =>
  badges.find(({ validUntil }) => !validUntil || Date.parse(validUntil) > now);
