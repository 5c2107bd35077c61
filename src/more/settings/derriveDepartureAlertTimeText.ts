import { t } from '@/utils/translate';

export const derriveDepartureAlertTimeText = (minutes?: number | null) => {
  if (minutes === null || minutes === undefined) return t('no_alert');
  return minutes === 0 ? t('at_start') : `${minutes} ${t('minutes_before').toLowerCase()}`;
};
