import { useEffect, useEffectEvent } from 'react';

interface OpenOverlay {
  close: () => void;
  mustBeAnswered: boolean;
}

const open = new Set<OpenOverlay>();
let next: (() => void) | undefined;

const goOnWhenAnswered = () => {
  if ([...open].some(({ mustBeAnswered }) => mustBeAnswered)) return;
  const goOn = next;
  next = undefined;
  goOn?.();
};

export const topOverlay = (): unknown => [...open].at(-1);

/** Registers an open dialog or sheet, so that `closeOverlays` can close it. */
export const useOpenOverlay = (isOpen: boolean, mustBeAnswered = false, onClose?: () => void) => {
  const close = useEffectEvent(() => onClose?.());
  useEffect(() => {
    if (!isOpen) return;
    const overlay = { close: () => close(), mustBeAnswered };
    open.add(overlay);
    return () => {
      open.delete(overlay);
      goOnWhenAnswered();
    };
  }, [isOpen, mustBeAnswered]);
};

/**
 * Closes all open dialogs, the latest first, then calls `goOn`. Dialogs with `mustBeAnswered` stay open, and `goOn`
 * waits for them.
 */
export const closeOverlays = (goOn: () => void) => {
  next = goOn;
  for (const { close, mustBeAnswered } of [...open].toReversed()) if (!mustBeAnswered) close();
  goOnWhenAnswered();
};
