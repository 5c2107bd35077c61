import { useEffect, useState, type RefObject } from 'react';
import { captureException } from '@/telemetry/analytics';
import { retrySyncFn } from '@/utils/retry';
import type { SheetCommands } from './sheet/types';

const MIDDLE = 1;

/**
 * Now and then a phone's sheet does not open by itself, or closes though it may not. Brings it to its middle, and gives
 * it another key, which makes it anew, when that fails.
 */
export const useSheetRescue = (
  sheet: RefObject<SheetCommands | null>,
  hasOpened: RefObject<boolean>,
  panel: string,
) => {
  const [sheetKey, setSheetKey] = useState('initial-mount');

  useEffect(() => {
    const open = () => sheet.current!.snapToIndex(MIDDLE);
    const timer = setTimeout(() => {
      if (hasOpened.current) return;
      retrySyncFn(open, 5, 1000, `${panel}Retrier`).catch(() => setSheetKey('re-mount'));
    }, 1000);
    return () => clearTimeout(timer);
  }, [sheet, hasOpened, panel]);

  const reopen = () =>
    setTimeout(() => {
      try {
        sheet.current?.snapToIndex(MIDDLE);
      } catch (error) {
        void captureException(error, { tags: { msg: `captured snapToIndex exception (${panel})` } });
      }
    }, 750);

  return { sheetKey, reopen };
};
