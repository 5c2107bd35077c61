import type { Position, WatchOptions } from './location';
import { checkPermission } from './permissions';
import { onPhoneChange, phone } from './simulated/phone';

export type { Position, WatchOptions };

const positionOf = ({ coords }: GeolocationPosition): Position => ({
  latitude: coords.latitude,
  longitude: coords.longitude,
  accuracy: coords.accuracy,
});

const refusal = (error: GeolocationPositionError) =>
  new Error(`The browser found no position (${error.code})`);

export const getCurrentPosition = async (): Promise<Position> => {
  if (!phone.state.hasLocationServices) throw new Error('Location services are off');
  if ((await checkPermission('location')) !== 'granted') throw new Error('Location is not allowed');
  if (phone.state.position) return phone.state.position;
  return new Promise((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(
      position => resolve(positionOf(position)),
      error => reject(refusal(error)),
      // A fix of a moment ago will do; some browsers keep silent when asked again so soon.
      { enableHighAccuracy: true, timeout: 20_000, maximumAge: 10_000 },
    ),
  );
};

/** A page is followed only while it is open, whatever is asked for. */
export const watchPosition = async (
  listener: (position: Position) => void,
  _options: WatchOptions = {},
): Promise<() => void> => {
  listener(await getCurrentPosition());
  let known = phone.state.position;
  let watch: number | undefined;

  const leaveBrowser = () => {
    if (watch !== undefined) navigator.geolocation.clearWatch(watch);
    watch = undefined;
  };
  const follow = () => {
    const { position, hasLocationServices } = phone.state;
    if (!hasLocationServices) return leaveBrowser();
    if (!position) {
      watch ??= navigator.geolocation?.watchPosition(
        found => listener(positionOf(found)),
        () => undefined,
        { enableHighAccuracy: true },
      );
    } else if (position !== known) {
      leaveBrowser();
      listener(position);
    }
    known = position;
  };
  follow();
  const stopFollowing = onPhoneChange(follow);
  return () => {
    stopFollowing();
    leaveBrowser();
  };
};
