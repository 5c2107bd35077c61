import type { Position, WatchOptions } from './location';
import { checkPermission } from './permissions';
import { onPhoneChange, phone } from './simulated/phone';

export type { Position, WatchOptions };

const positionOf = ({ coords }: GeolocationPosition): Position => ({
  latitude: coords.latitude,
  longitude: coords.longitude,
  accuracy: coords.accuracy,
});

const isRefused = async () => {
  const status = await checkPermission('location');
  return status !== 'granted' && Boolean(phone.state.position || phone.state.permissions.location);
};

export const getCurrentPosition = async (): Promise<Position> => {
  if (!phone.state.hasLocationServices) throw new Error('Location services are off');
  if (await isRefused()) throw new Error('Location is not allowed');
  if (phone.state.position) return phone.state.position;
  if (!navigator.geolocation) throw new Error('This browser knows no position');
  return new Promise((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(
      position => resolve(positionOf(position)),
      ({ code }) => reject(new Error(`The browser found no position (${code})`)),
      { enableHighAccuracy: true, timeout: 20_000 },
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
  const stopFollowing = onPhoneChange(() => {
    const { position, hasLocationServices } = phone.state;
    if (!position || position === known || !hasLocationServices) return;
    known = position;
    listener(position);
  });
  const watch = navigator.geolocation?.watchPosition(
    position => {
      if (!phone.state.position) listener(positionOf(position));
    },
    () => undefined,
    { enableHighAccuracy: true },
  );
  return () => {
    stopFollowing();
    navigator.geolocation?.clearWatch(watch);
  };
};
