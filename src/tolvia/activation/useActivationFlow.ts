import { useRef, useState } from 'react';
import { useLatestCallback } from '@/shared/useLatestCallback';
import { wait } from '@/utils/wait';
import type { PTO } from '../sdk/operators';
import { isZoneError } from '../sdk/TolviaSDK';
import { useTolviaActivateAction } from './useTolviaActivateAction';

/** In milliseconds. Most errors occur at once, so the scanner opens a little later. */
const BEFORE_SCANNER = 1000;
/** In milliseconds, between closing the scanner and showing an alert. */
const AFTER_SCANNER = 1000;

interface Held {
  contractSerialNumber: string;
  tariffId: number;
}

/** The activation of a ticket, from the press until the lists are refreshed. */
export const useActivationFlow = (refresh: () => Promise<void>) => {
  const { activate: validate } = useTolviaActivateAction();
  const [held, setHeld] = useState<Held>();
  const [isChoosing, setChoosing] = useState(false);
  const [isScanning, setScanning] = useState(false);
  const [alert, setAlert] = useState<'failure' | 'zone'>();
  /** A validation that waits for a scan can end after another one was started, and must then be ignored. */
  const latestScan = useRef<symbol>(undefined);

  const activate = useLatestCallback((contractSerialNumber: string, tariffId: number) => {
    if (held) return;
    setHeld({ contractSerialNumber, tariffId });
    setChoosing(true);
  });
  const close = () => {
    setChoosing(false);
    setHeld(undefined);
  };

  const validateByScan = async (contract: Held) => {
    const scan = Symbol('scan');
    latestScan.current = scan;
    const isLatest = () => latestScan.current === scan;
    const scanner = setTimeout(() => isLatest() && setScanning(true), BEFORE_SCANNER);
    const onAnswer = () => {
      clearTimeout(scanner);
      if (isLatest()) setScanning(false);
    };
    let failure: unknown;
    try {
      await validate({ ...contract, pto: 'WOV', onAnswer });
    } catch (error) {
      failure = error;
    }
    // Nothing was sent, so there won't be an answer.
    onAnswer();
    if (!failure) void refresh();
    if (!failure || !isLatest()) return;
    await wait(AFTER_SCANNER);
    if (isLatest()) setAlert(isZoneError(failure) ? 'zone' : 'failure');
  };

  const choose = async (pto: PTO) => {
    // The dialog can be pressed again while it is closing.
    if (!held || !isChoosing) return;
    setAlert(undefined);
    setChoosing(false);
    if (pto === 'WOV') void validateByScan(held);
    else await validate({ ...held, pto }).catch(() => setAlert('failure'));
    await refresh();
    setHeld(undefined);
  };

  return {
    activate,
    heldContract: held?.contractSerialNumber,
    isActivatingContract: Boolean(held),
    dialogs: {
      isChoosing,
      choose: (pto: PTO) => void choose(pto),
      close,
      isScanning,
      closeScanner: () => setScanning(false),
      alert,
      closeAlert: () => setAlert(undefined),
    },
  };
};
