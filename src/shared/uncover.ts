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

/** Notes what lies over the screens as long as it is open. */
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

/** Closes what lies over the screens, the latest first, and goes on: at once, or after what must be answered. */
export const uncover = (goOn: () => void) => {
  next = goOn;
  for (const { close, mustBeAnswered } of [...covers].toReversed()) if (!mustBeAnswered) close();
  goOnWhenAnswered();
};
