import { formatISO } from 'date-fns';
import { appendToFile, documentsDirectory } from '@/device/files';
import { format } from '@/utils/dateUtils';
import { createLogger } from '@/utils/logger';
import type { Beacon } from '../parseBeacon';

const logger = createLogger('BLE');
const BATCH = 100;

let isEnabled = false;
let path: string | undefined;
let entries: string[] = [];

const flush = () => {
  if (!path) return;
  const batch = entries;
  entries = [];
  logger.info(`Writing ${batch.length} entries to log file ${path}`);
  appendToFile(path, `${batch.join(',\n')},\n`).catch(error =>
    logger.error('Writing to file failed:', error),
  );
};

/** For developers: writes all readings to a file, one per scan. */
export const beaconLog = {
  setIsEnabled: (value: boolean) => {
    isEnabled = value;
  },
  begin: () => {
    path = `${documentsDirectory}/ravelo_beacon_logs_${format(new Date(), 'yyyy_MM_dd_HH_mm_ss')}.txt`;
  },
  add: (beacon: Beacon) => {
    if (!isEnabled) return;
    entries.push(`{"timestamp": "${formatISO(new Date())}", data: ${JSON.stringify(beacon)}}`);
    if (entries.length < BATCH) return;
    logger.info('Flush log entries because threshold reached');
    flush();
  },
  end: () => {
    if (isEnabled && entries.length) flush();
    entries = [];
  },
};
