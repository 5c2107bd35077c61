import { t } from '@/utils/translate';

export const getDuration = (minutes: number) => ({
  hours: Math.floor(minutes / 60),
  minutes: minutes % 60,
});

/** Pairs of number and unit, for the hours and for the minutes; without those that are 0. */
export const durationParts = (total: number): [number, string][] => {
  const { hours, minutes } = getDuration(total);
  const parts: [number, string][] = [];
  if (hours) parts.push([hours, t(minutes ? 'short_hour' : 'hours')]);
  if (minutes) parts.push([minutes, t('minutes')]);
  return parts;
};
