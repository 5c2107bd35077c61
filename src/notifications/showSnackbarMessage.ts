import { createLogger } from '@/utils/logger';
import { snackbar } from './notice/notices';

const logger = createLogger('Snackbar Android manager');

export const showSnackbarMessage = (text: string) => {
  logger.debug('Showing message');
  snackbar.show(text);
};
