import { useEffect } from 'react';
import { createLogger } from '@/utils/logger';
import { untilIdle } from '@/utils/untilIdle';
import { fetchLanguages } from '@/utils/translate';

const logger = createLogger('LanguageEffect');

/** Loads the other languages when the app is idle. */
export const LanguageEffect = () => {
  useEffect(() => {
    untilIdle()
      .then(fetchLanguages)
      .catch(error => logger.info('The other languages could not be fetched', error));
  }, []);
  return null;
};
