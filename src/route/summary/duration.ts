import { t } from '@/utils/translate';

export const getDuration = (minutes: number) => ({
  hours: Math.floor(minutes / 60),
  minutes: minutes % 60,
});

/** Number and word, one pair for the hours and one for the minutes, none for what is 0. */
export const durationParts = (total: number): [number, string][] => {
  const { hours, minutes } = getDuration(total);
  const parts: [number, string][] = [];
  if (hours) parts.push([hours, t(minutes ? 'short_hour' : 'hours')]);
  if (minutes) parts.push([minutes, t('minutes')]);
  return parts;
};
