import { t } from '@/utils/translate';

/** Kilometres have a decimal point in every language. */
export const getDistanceText = (metres: number) =>
  metres < 1000 ? `${metres} ${t('meters')}` : `${(metres / 1000).toFixed(1)} ${t('kilometers')}`;

export const getDurationText = (minutes: number) => {
  if (minutes < 60) return `${minutes} ${t('minutes')}`;
  const hours = Math.floor(minutes / 60);
  const rest = minutes % 60;
  const whole = `${hours} ${t(hours === 1 ? 'hour' : 'hours')}`;
  return rest ? `${whole} ${rest} ${t('minutes')}` : whole;
};
