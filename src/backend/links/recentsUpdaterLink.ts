import { ApolloLink, type FetchResult } from '@apollo/client/core';
import { format } from '@/utils/dateUtils';
import { createLogger } from '@/utils/logger';
import { dependencies } from '../dependencies';
import type { Line, Stop } from '../graphqlOperations';

const logger = createLogger('recentsUpdaterLink');
/** In milliseconds, so that the screen with the answer renders first. */
const UPDATE_AFTER = 1500;

const fields: Record<string, 'stop' | 'line' | undefined> = { Stop: 'stop', Line: 'line' };

const updateRecents = (field: 'stop' | 'line', data: NonNullable<FetchResult['data']>) => {
  try {
    const record = data[field] as Stop | Line;
    if (record.date !== format(new Date(), 'dd/MM/yyyy')) return;
    logger.debug(`Updating ${field}`, record.id, 'in recents');
    dependencies().updateRecent(record);
  } catch (error) {
    logger.debug('The recents stay as they are:', (error as Error).name);
  }
};

/** Updates the stops and lines in the recent searches with fresh answers about today. */
export const keepRecentsFresh = (operationName: string, data: FetchResult['data']) => {
  const field = fields[operationName];
  if (data && field) setTimeout(() => updateRecents(field, data), UPDATE_AFTER);
};

export const recentsUpdaterLink = new ApolloLink((operation, forward) =>
  forward(operation).map(answer => {
    keepRecentsFresh(operation.operationName, answer.data);
    return answer;
  }),
);
