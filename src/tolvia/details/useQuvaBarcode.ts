import { useEffect, useState } from 'react';
import { tolviaEventEmitter } from '@/device/tolvia';
import { createLogger } from '@/utils/logger';
import { getQuvaBarcode } from '../sdk/TolviaSDK';

const logger = createLogger('TolviaSDK');

/** The code for gates, which changes continuously. The old one stays until the next has arrived. */
export const useQuvaBarcode = (contractSerialNumber?: string): string | null => {
  const [barcode, setBarcode] = useState<string | null>(null);
  useEffect(() => {
    if (!contractSerialNumber) return undefined;
    let isOver = false;
    const stop = tolviaEventEmitter.addListener('QUVE_BARCODE_UPDATE', ({ contract, value }) => {
      if (contract === contractSerialNumber && value) setBarcode(value);
    });
    getQuvaBarcode(contractSerialNumber)
      .then(code => {
        if (!isOver) setBarcode(code || null);
      })
      .catch(error => logger.info('No barcode yet', error));
    return () => {
      isOver = true;
      stop();
    };
  }, [contractSerialNumber]);
  return barcode;
};
