import type { Position } from '../location';
import type { ScheduledNotification } from '../notifications';
import type { PermissionStatus } from '../permissions';
import { cutRequests } from './requests';

export type SimulatedPermission = 'location' | 'locationAlways' | 'notifications' | 'bluetooth';
type Answer = 'granted' | 'denied';
export type Reminder = ScheduledNotification & { due: number };

/** The state of the simulated phone. Null or a missing value means: as the browser has it. */
interface PhoneState {
  position: Position | null;
  permissions: Partial<Record<SimulatedPermission, PermissionStatus>>;
  /** The answers to the system's permission dialogs. */
  answers: Partial<Record<SimulatedPermission, Answer>>;
  hasLocationServices: boolean;
  isBluetoothOn: boolean;
  /** Vehicles whose beacons are in range, nearest first; null for those near the position. */
  vehiclesInRange: string[] | null;
  /** Pages can't read cards, so the phone has no NFC by default. */
  nfc: 'none' | 'off' | 'on';
  /** The content of the smart card on the phone; empty for an unreadable card. */
  cardOnReader: string | null;
  /** Whether the joint city ticket's software is available. */
  hasTolvia: boolean;
  /** Whether that software has access to the camera. */
  hasCamera: boolean;
  canScheduleExactAlarms: boolean;
  hasScreenReader: boolean;
  isOnline: boolean;
  isInBackground: boolean;
  /** The phone's settings are open; the app is in the background then. */
  isInSettings: boolean;
  power: 'high' | 'medium' | 'low';
  languages: string[] | null;
  hasStoreReview: boolean;
  /** Whether a banking app for payments is installed. */
  hasBankingApp: boolean;
  /** The version in the store, such as "29.0.0"; empty for the current one. */
  storeVersion: string;
  /** Shown on the lock screen until tapped or removed. */
  notifications: ScheduledNotification[];
  reminders: Reminder[];
  /** The notification whose tap started the app. */
  openedBy: ScheduledNotification | null;
}

/** Something that a real phone would have shown, said or done, such as a vibration. */
export type Action = { at: number; kind: string; text: string };
export type Press = 'back' | 'refresh';

const KEPT_UNDER = 'phone';
const asNew: PhoneState = {
  position: null,
  permissions: {},
  answers: {},
  hasLocationServices: true,
  isBluetoothOn: true,
  vehiclesInRange: null,
  nfc: 'none',
  cardOnReader: null,
  hasTolvia: true,
  hasCamera: true,
  canScheduleExactAlarms: true,
  hasScreenReader: false,
  isOnline: true,
  isInBackground: false,
  isInSettings: false,
  power: 'high',
  languages: null,
  hasStoreReview: false,
  hasBankingApp: true,
  storeVersion: '',
  notifications: [],
  reminders: [],
  openedBy: null,
};

const readKept = (): Partial<PhoneState> => {
  try {
    return JSON.parse(localStorage.getItem(KEPT_UNDER) ?? '{}');
  } catch {
    return {};
  }
};

// A page starts in the foreground, whatever was simulated before.
let state: PhoneState = { ...asNew, ...readKept(), isInBackground: false, isInSettings: false };
let actions: Action[] = [];
const events = new EventTarget();

const on = <Detail>(name: string, listener: (detail: Detail) => void) => {
  const hear = (event: Event) => listener((event as CustomEvent<Detail>).detail);
  events.addEventListener(name, hear);
  return () => events.removeEventListener(name, hear);
};
const tell = (name: string, detail?: unknown) => events.dispatchEvent(new CustomEvent(name, { detail }));

const change = (changes: Partial<PhoneState>) => {
  state = { ...state, ...changes };
  try {
    localStorage.setItem(KEPT_UNDER, JSON.stringify(state));
  } catch {
    // Without storage the state lasts as long as the page.
  }
  tell('change');
};

export const onPhoneChange = (listener: () => void) => on('change', listener);
export const onPhonePress = (press: Press, listener: () => void) => on(press, listener);
export const onPhoneTap = (listener: (notification: ScheduledNotification) => void) => on('tap', listener);

export const recordAction = (kind: string, text: string | number | number[] = '') => {
  actions = [...actions.slice(-49), { at: Date.now(), kind, text: String(text) }];
  tell('change');
};

/** `window.phone`: used by the page /phone and by the tests in a browser. */
export const phone = {
  get state() {
    return state;
  },
  /** Recent actions, oldest first, optionally of one kind. */
  lately: (kind?: string) => actions.filter(action => !kind || action.kind === kind),
  onChange: onPhoneChange,
  change,
  setPosition: (position: Position | null) => change({ position }),
  /** Without a status the browser's own permission applies. */
  setPermission: (permission: SimulatedPermission, status?: PermissionStatus) =>
    change({ permissions: { ...state.permissions, [permission]: status } }),
  answerNext: (permission: SimulatedPermission, answer: Answer) =>
    change({ answers: { ...state.answers, [permission]: answer } }),
  setLocationServices: (hasLocationServices: boolean) => change({ hasLocationServices }),
  setBluetooth: (isBluetoothOn: boolean) => change({ isBluetoothOn }),
  setVehiclesInRange: (vehiclesInRange: string[] | null) => change({ vehiclesInRange }),
  setNfc: (nfc: PhoneState['nfc']) => change({ nfc }),
  putOnReader: (cardOnReader: string | null) => change({ cardOnReader }),
  setExactAlarms: (canScheduleExactAlarms: boolean) => change({ canScheduleExactAlarms }),
  setScreenReader: (hasScreenReader: boolean) => change({ hasScreenReader }),
  setOnline: (isOnline: boolean) => change({ isOnline }),
  setInBackground: (isInBackground: boolean) => change({ isInBackground }),
  setPower: (power: PhoneState['power']) => change({ power }),
  setLanguages: (languages: string[] | null) => change({ languages }),
  /** Taps a shown notification, which also brings the app to the foreground. */
  tapNotification: (id: string | number) => {
    const tapped = state.notifications.find(notification => notification.id === String(id));
    if (!tapped) return;
    change({ notifications: state.notifications.filter(other => other !== tapped), isInBackground: false });
    tell('tap', tapped);
  },
  /** Restarts the app by a tap on a shown notification. */
  startFromNotification: (id: string | number) => {
    const openedBy = state.notifications.find(notification => notification.id === String(id));
    if (!openedBy) return;
    change({ notifications: state.notifications.filter(other => other !== openedBy), openedBy });
    window.location.reload();
  },
  pressBack: () => tell('back'),
  pullToRefresh: () => tell('refresh'),
  reset: () => change(asNew),
};

declare global {
  interface Window {
    phone: typeof phone;
  }
}

window.phone = phone;
cutRequests(() => !state.isOnline);
