import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { isNear, placeBetween, type Place } from './glide';

const MAX_DURATION = 3000;
const MIN_DURATION = 400;

/** Animates between reports that come every few seconds; each animation takes as long as the last interval. */
export const useGlide = ({ latitude, longitude, heading }: Place): Place => {
  const [place, setPlace] = useState<Place>({ latitude, longitude, heading });
  const reportedAt = useRef(-Infinity);
  const current = useEffectEvent(() => place);

  useEffect(() => {
    const from = current();
    const to = { latitude, longitude, heading };
    const start = performance.now();
    const duration = isNear(from, to)
      ? Math.min(MAX_DURATION, Math.max(MIN_DURATION, start - reportedAt.current))
      : Number.MIN_VALUE;
    reportedAt.current = start;

    let frame = requestAnimationFrame(function step(now) {
      const part = Math.min(1, Math.max(0, now - start) / duration);
      setPlace(placeBetween(from, to, part));
      if (part < 1) frame = requestAnimationFrame(step);
    });
    return () => cancelAnimationFrame(frame);
  }, [latitude, longitude, heading]);

  return place;
};
