import { useEffect, useEffectEvent } from 'react';

interface Cover {
  close: () => void;
  mustBeAnswered: boolean;
}

const covers = new Set<Cover>();
let next: (() => void) | undefined;

const goOnWhenAnswered = () => {
  if ([...covers].some(({ mustBeAnswered }) => mustBeAnswered)) return;
  const goOn = next;
  next = undefined;
  goOn?.();
};

/** Registers an open dialog or sheet, so that `uncover` can close it. */
export const useCover = (isOpen: boolean, mustBeAnswered = false, onClose?: () => void) => {
  const close = useEffectEvent(() => onClose?.());
  useEffect(() => {
    if (!isOpen) return;
    const cover = { close: () => close(), mustBeAnswered };
    covers.add(cover);
    return () => {
      covers.delete(cover);
      goOnWhenAnswered();
    };
  }, [isOpen, mustBeAnswered]);
};

/**
 * Closes all open dialogs, the latest first, then calls `goOn`. Dialogs with `mustBeAnswered` stay open, and `goOn`
 * waits for them.
 */
export const uncover = (goOn: () => void) => {
  next = goOn;
  for (const { close, mustBeAnswered } of [...covers].toReversed()) if (!mustBeAnswered) close();
  goOnWhenAnswered();
};
