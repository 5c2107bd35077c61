import type { AdapterState, RadioEvents } from './types/bluetooth';
import { getCurrentPosition, type Position } from './location';
import { wait } from '@/utils/wait';
import { createEventEmitter } from '@/utils/createEventEmitter';
import { recordAction, onPhoneChange, phone } from './simulated/phone';

export type { AdapterState };

const { addListener, emit } = createEventEmitter<RadioEvents>();

const stateOfAdapter = (): AdapterState => (phone.state.isBluetoothOn ? 'poweredOn' : 'poweredOff');
const tellState = () => emit('state', stateOfAdapter());

const mayScan = () => phone.state.isBluetoothOn && phone.state.permissions.bluetooth === 'granted';

/** A browser can take long to find its position; then the vehicles come without it. */
const SEARCH = 1000;

/** In degrees. After smaller moves the same vehicles are in range. */
const STEP = 0.0002;
const hasMoved = (one: Position | null, other: Position | null) =>
  !one ||
  !other ||
  Math.abs(one.latitude - other.latitude) > STEP ||
  Math.abs(one.longitude - other.longitude) > STEP;

/** The beacons in range: those set in the simulated phone, or those near its position. */
const addressOf = async () => {
  const { vehiclesInRange, position } = phone.state;
  if (vehiclesInRange) return `/beacons?vehicles=${vehiclesInRange.join()}`;
  const place = position ?? (await Promise.race([getCurrentPosition(), wait(SEARCH)]).catch(() => undefined));
  return place ? `/beacons?lt=${place.latitude}&ln=${place.longitude}` : '/beacons';
};

/**
 * Pages can't receive beacons. The local network sends the frames of its vehicles as an event stream, encrypted like
 * real ones.
 */
const listen = () => {
  let source: EventSource | undefined;
  let tunedTo: typeof phone.state | undefined;
  let isOver = false;

  const hear = ({ data }: MessageEvent<string>) => {
    if (!mayScan()) return;
    emit('beacon', JSON.parse(data) as RadioEvents['beacon']);
  };
  const tune = async () => {
    const { state } = phone;
    const isSame =
      tunedTo &&
      tunedTo.vehiclesInRange === state.vehiclesInRange &&
      (tunedTo.position === state.position || !hasMoved(tunedTo.position, state.position));
    if (isSame) return;
    tunedTo = state;
    const address = await addressOf();
    if (isOver || tunedTo !== state) return;
    source?.close();
    source = new EventSource(address);
    source.addEventListener('message', hear);
  };
  void tune();
  const stopFollowing = onPhoneChange(() => void tune());
  return () => {
    isOver = true;
    stopFollowing();
    source?.close();
  };
};

let stopListening: (() => void) | undefined;
let stopFollowing: (() => void) | undefined;

export const Bluetooth = {
  initBluetooth: (): void => {
    let known = stateOfAdapter();
    stopFollowing ??= onPhoneChange(() => {
      if (stateOfAdapter() === known) return;
      known = stateOfAdapter();
      tellState();
    });
    // As on a phone, the adapter's state comes a moment later.
    setTimeout(tellState);
  },
  startDeviceScan: (): void => {
    stopListening ??= listen();
  },
  stopDeviceScan: (): void => {
    stopListening?.();
    stopListening = undefined;
  },
  addListener,
};

export const requestToEnable = async (): Promise<void> => {
  recordAction('asked to switch Bluetooth on');
  phone.change({ isBluetoothOn: true });
};
