import type { Position, WatchOptions } from './types/location';
import { checkPermission } from './permissions';
import { onPhoneChange, phone } from './simulated/phone';

export type { Position, WatchOptions };

/**
 * While a position is watched, some browsers answer other requests only after the next move. So those get the watch's
 * last position.
 */
let lastFix: Position | undefined;
let followers = 0;

const note = ({ coords }: GeolocationPosition): Position => {
  lastFix = { latitude: coords.latitude, longitude: coords.longitude, accuracy: coords.accuracy };
  return lastFix;
};

const refusal = (error: GeolocationPositionError) =>
  new Error(`The browser found no position (${error.code})`);

export const getCurrentPosition = async (): Promise<Position> => {
  if (!phone.state.hasLocationServices) throw new Error('Location services are off');
  if ((await checkPermission('location')) !== 'granted') throw new Error('Location is not allowed');
  if (phone.state.position) return phone.state.position;
  if (followers && lastFix) return lastFix;
  return new Promise((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(
      position => resolve(note(position)),
      error => reject(refusal(error)),
      // Some browsers don't answer a second request that comes soon after the first: accept a recent position.
      { enableHighAccuracy: true, timeout: 20_000, maximumAge: 10_000 },
    ),
  );
};

/** Only works while the page is open, even with `inBackground`. */
export const watchPosition = async (
  listener: (position: Position) => void,
  _options: WatchOptions = {},
): Promise<() => void> => {
  listener(await getCurrentPosition());
  let known = phone.state.position;
  let watch: number | undefined;

  const leaveBrowser = () => {
    if (watch === undefined) return;
    navigator.geolocation.clearWatch(watch);
    watch = undefined;
    followers -= 1;
  };
  const follow = () => {
    const { position, hasLocationServices } = phone.state;
    if (!hasLocationServices) return leaveBrowser();
    const hasMoved = position !== known;
    // Set before the listener runs, since the listener may change the simulated phone again.
    known = position;
    if (position) {
      leaveBrowser();
      if (hasMoved) listener(position);
    } else if (watch === undefined && navigator.geolocation) {
      watch = navigator.geolocation.watchPosition(
        found => listener(note(found)),
        () => undefined,
        { enableHighAccuracy: true },
      );
      followers += 1;
    }
  };
  follow();
  const stopFollowing = onPhoneChange(follow);
  return () => {
    stopFollowing();
    leaveBrowser();
  };
};
